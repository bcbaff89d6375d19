import { createHash } from "node:crypto";
import { globSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { build } from "esbuild";
import { hashedName } from "../../sandbox/addresses";

const NAME = "service-worker.js";
const notForBrowsers = [NAME, "metadata.json"];

/**
 * Files under a hashed name never change; the others are told apart by their content. Browsers take no
 * other content for a file, such as an error page or the next version's.
 */
const listFiles = (folder: string) =>
  globSync("**/*.*", { cwd: folder })
    .filter((file) => !notForBrowsers.includes(file))
    .sort()
    .map((file) => {
      const digest = createHash("sha256")
        .update(readFileSync(join(folder, file)))
        .digest("base64");
      return {
        url: `/${file}`,
        revision: hashedName.test(file) ? null : digest,
        integrity: `sha256-${digest}`,
      };
    });

/** Adds to a browser build the script that keeps the build's files in the browser. */
export const writeServiceWorker = (folder: string) =>
  build({
    entryPoints: [join(__dirname, "serviceWorker.ts")],
    outfile: join(folder, NAME),
    bundle: true,
    minify: true,
    define: {
      APP_FILES: JSON.stringify(listFiles(folder)),
      "process.env.NODE_ENV": JSON.stringify("production"),
    },
  });
