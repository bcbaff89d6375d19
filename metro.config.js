const { getConfig } = require("expo/config");
const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

/** The bundle holds the app's configuration; kept results of another environment must not get in. */
config.cacheVersion = [config.cacheVersion, JSON.stringify(getConfig(__dirname).exp)].join();

module.exports = config;
