const { join } = require("node:path");

module.exports = require("../../lib/withEntry")(join(__dirname, "index.tsx"));
