/** As for a browser: it gets parts of the journeys, and errors keep the lines that led to them. */
const caller = { name: "metro", bundler: "metro", platform: "web" };

module.exports = {
  rootDir: __dirname,
  globalSetup: "<rootDir>/helpers/buildOnce.ts",
  testEnvironment: "<rootDir>/helpers/environment.ts",
  reporters: ["default", ["../tools/jest/progressReporter.js", { name: "browser journeys" }]],
  testMatch: ["<rootDir>/**/*.e2e.ts"],
  moduleNameMapper: { "^@/(.*)$": "<rootDir>/../src/$1" },
  transform: {
    "\\.[jt]sx?$": ["babel-jest", { caller, configFile: require.resolve("../babel.config.js") }],
  },
};
