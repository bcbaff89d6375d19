const { join, resolve } = require("node:path");
const appConfig = require("../../metro.config");

const root = resolve(__dirname, "../..");
const appEntry = resolve(root, require(join(root, "package.json")).main);

const resolvePlainly = (context, moduleName, platform) =>
  context.resolveRequest(context, moduleName, platform);

/** A bundler configuration, the app's own unless told otherwise, with another page in place of the app. */
module.exports = (pageEntry, config = appConfig) => ({
  ...config,
  resolver: {
    ...config.resolver,
    resolveRequest: (context, moduleName, platform) => {
      const isAppEntry = [moduleName, `${moduleName}.ts`].some(
        (name) => resolve(root, name) === appEntry,
      );
      const resolveRequest = config.resolver.resolveRequest ?? resolvePlainly;
      return resolveRequest(context, isAppEntry ? pageEntry : moduleName, platform);
    },
  },
});
