import { createHash } from "node:crypto";
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { writeServiceWorker } from "../service-worker/writeServiceWorker";
import { type AppEnvironment, projectRoot, runQuietly } from "./project";

const sources = [
  "src",
  "settings",
  "public",
  "assets",
  "app.config.ts",
  "babel.config.js",
  "metro.config.js",
  "package.json",
  "package-lock.json",
];

const addToHash = (hash: ReturnType<typeof createHash>, path: string) => {
  if (!existsSync(path)) return;
  if (statSync(path).isDirectory()) {
    for (const name of readdirSync(path).sort()) addToHash(hash, join(path, name));
  } else if (!/\.test\.tsx?$/.test(path)) {
    hash.update(path.slice(projectRoot.length)).update(readFileSync(path));
  }
};

/** Pages for developers, each with its own entry and bundler configuration. */
const pages = {
  "component-page": "tools/component-page",
  "empty-page": "tools/bench/empty-page",
};

type Page = keyof typeof pages;

/** The app in one of its environments, or a page for developers. */
export type BrowserBuild = AppEnvironment | Page;

const isPage = (build: BrowserBuild): build is Page => build in pages;

const hashSources = (build: BrowserBuild) => {
  const hash = createHash("sha256");
  const ownSources = isPage(build)
    ? [pages[build]]
    : [join("tools", "service-worker"), join("sandbox", "addresses.ts")];
  const builders = ["browserBuild.ts", "withEntry.js"].map((name) => join("tools", "lib", name));
  for (const source of [...sources, ...builders, ...ownSources]) {
    addToHash(hash, join(projectRoot, source));
  }
  return hash.digest("hex");
};

/**
 * Leaves out of the download what nothing uses. The bundler's maker calls both unstable: the journeys
 * run on exactly this build.
 */
const treeShaking = {
  EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: "1",
  EXPO_UNSTABLE_TREE_SHAKING: "1",
};

const getBuildSettings = (build: BrowserBuild): Record<string, string> =>
  isPage(build)
    ? { EXPO_OVERRIDE_METRO_CONFIG: join(projectRoot, pages[build], "metro.config.js") }
    : { APP_ENV: build };

export const getBuildFolder = (build: BrowserBuild) => join(projectRoot, "dist", build);

/** The folder with the browser version of the current sources, built anew only when they changed. */
export const ensureBrowserBuild = async (build: BrowserBuild) => {
  const folder = getBuildFolder(build);
  const markFile = join(folder, ".sources");
  const mark = hashSources(build);
  if (existsSync(markFile) && readFileSync(markFile, "utf8") === mark) return folder;

  console.log(`Building the browser version (${build}) …`);
  rmSync(folder, { recursive: true, force: true });
  const { ok, output } = await runQuietly(
    "expo",
    ["export", "--platform", "web", "--output-dir", folder],
    { env: { ...getBuildSettings(build), ...treeShaking, EXPO_NO_TELEMETRY: "1" } },
  );
  if (!ok) throw new Error(`The browser version could not be built:\n${output}`);
  if (!isPage(build)) await writeServiceWorker(folder);
  writeFileSync(markFile, mark);
  return folder;
};
