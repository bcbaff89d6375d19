/** Packages published as untranspiled modules. */
const untranspiled = [
  "((jest-)?react-native(-.*)?|@react-native(-community)?)",
  "expo(nent)?",
  "@expo(nent)?/.*",
  "@react-navigation/.*",
  "@gorhom/.*",
  "standard-navigation",
  "react-redux",
  "@reduxjs/toolkit",
  "immer",
  "hono",
  "@noble/.*",
  "@hono/.*",
  "idb-keyval",
  "intl-messageformat",
  "@formatjs/.*",
  "mrz",
];

/** A zone whose clocks change, so that faults with summer time show. */
process.env.TZ ??= "Europe/Berlin";

module.exports = {
  preset: "jest-expo/android",
  roots: ["<rootDir>/src", "<rootDir>/sandbox", "<rootDir>/tools"],
  // Several checks share the machine; a slow test isn't a failed one.
  testTimeout: 30_000,
  testMatch: ["**/*.test.ts?(x)"],
  reporters: [
    "default",
    ["<rootDir>/tools/jest/progressReporter.js", { name: "unit and component tests" }],
  ],
  setupFiles: ["react-native-gesture-handler/jestSetup", "<rootDir>/tools/jest/setup.ts"],
  moduleNameMapper: { "^@/(.*)$": "<rootDir>/src/$1" },
  transformIgnorePatterns: [`/node_modules/(?!(.pnpm|${untranspiled.join("|")}))`],
};
