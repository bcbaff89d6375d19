/**
 * Takes over the app's Metro configuration but answers a request for the app's entry with
 * index.tsx from this folder.
 */
const { join, resolve } = require("node:path");
const config = require("../../metro.config");

const root = resolve(__dirname, "../..");
const appEntry = resolve(root, require(join(root, "package.json")).main);
const pageEntry = join(__dirname, "index.tsx");

/** The app's own configuration, with this page in place of the app. */
module.exports = {
  ...config,
  resolver: {
    ...config.resolver,
    resolveRequest: (context, moduleName, platform) => {
      // The entry may be asked for without its extension: if main is "index.ts", "index" matches
      // too.
      const isAppEntry = [moduleName, `${moduleName}.ts`].some(
        (name) => resolve(root, name) === appEntry,
      );
      return context.resolveRequest(context, isAppEntry ? pageEntry : moduleName, platform);
    },
  },
};
