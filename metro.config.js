const { join } = require("node:path");
const { getConfig } = require("expo/config");
const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

/** The bundle holds the app's configuration; kept results of another environment must not get in. */
config.cacheVersion = [config.cacheVersion, JSON.stringify(getConfig(__dirname).exp)].join();

const zodFolder = join("node_modules", "zod");

/** Nobody sees the schema library's own messages, so their translations stay out of the download. */
const isTranslationOfSchemaMessages = ({ originModulePath }, moduleName) =>
  moduleName === "../locales/index.js" && originModulePath.includes(zodFolder);

config.resolver.resolveRequest = (context, moduleName, platform) =>
  isTranslationOfSchemaMessages(context, moduleName)
    ? { type: "empty" }
    : context.resolveRequest(context, moduleName, platform);

module.exports = config;
