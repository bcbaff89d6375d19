const { join, resolve } = require("node:path");
const { getDefaultConfig } = require("expo/metro-config");
const withEntry = require("../../lib/withEntry");

const root = resolve(__dirname, "../../..");

/** Without the app's own settings, so that the measure stays the same however the app is tuned. */
module.exports = withEntry(join(__dirname, "index.tsx"), getDefaultConfig(root));
