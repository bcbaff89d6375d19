const project = require("../../jest.config");

/** Measurements of app code in Node: `jest --config tools/bench/jest.config.js`. */
module.exports = {
  ...project,
  rootDir: "../..",
  roots: ["<rootDir>/tools/bench"],
  testMatch: ["**/*.bench.ts"],
};
