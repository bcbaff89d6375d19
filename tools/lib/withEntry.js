const { join, resolve } = require("node:path");
const config = require("../../metro.config");

const root = resolve(__dirname, "../..");
const appEntry = resolve(root, require(join(root, "package.json")).main);

/** The app's own bundler configuration, with another page in place of the app. */
module.exports = (pageEntry) => ({
  ...config,
  resolver: {
    ...config.resolver,
    resolveRequest: (context, moduleName, platform) => {
      const isAppEntry = [moduleName, `${moduleName}.ts`].some(
        (name) => resolve(root, name) === appEntry,
      );
      return config.resolver.resolveRequest(context, isAppEntry ? pageEntry : moduleName, platform);
    },
  },
});
