module.exports = {
  rootDir: __dirname,
  testEnvironment: "node",
  testMatch: ["<rootDir>/**/*.e2e.ts"],
  testTimeout: 60_000,
  moduleNameMapper: { "^@/(.*)$": "<rootDir>/../src/$1" },
  transform: {
    "\\.[jt]sx?$": ["babel-jest", { configFile: require.resolve("../babel.config.js") }],
  },
};
