const { join } = require("node:path");
const { getConfig } = require("expo/config");
const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

/** The bundle holds the app's configuration; kept results of another environment must not get in. */
config.cacheVersion = [config.cacheVersion, JSON.stringify(getConfig(__dirname).exp)].join();

const zodFolder = join("node_modules", "zod");

/**
 * What the schema library brings along and nobody uses: translations of its own messages, which nobody
 * sees, the reader of foreign schemas and the compiler.
 */
const unusedSchemaModules = ["../locales/index.js", "./from-json-schema.js", "./compile.js"];

const isUnused = ({ originModulePath }, moduleName) =>
  unusedSchemaModules.includes(moduleName) && originModulePath.includes(zodFolder);

config.resolver.resolveRequest = (context, moduleName, platform) =>
  isUnused(context, moduleName)
    ? { type: "empty" }
    : context.resolveRequest(context, moduleName, platform);

/**
 * In the browser, runs the app once the script itself has ended. Chromium notes for every error, also a
 * caught one, at which line the running scripts are, and would read the whole script again to count.
 */
config.serializer.getRunModuleStatement = (moduleId, globalPrefix) => {
  const run = `${globalPrefix}__r(${JSON.stringify(moduleId)})`;
  // The reloading of changed modules needs to know the script that runs.
  return `__DEV__ || !globalThis.document ? ${run} : queueMicrotask(() => ${run});`;
};

module.exports = config;
