import { createHash } from "node:crypto";
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { type AppEnvironment, projectRoot, runQuietly } from "./project";

const sources = [
  "src",
  "settings",
  "public",
  "app.config.ts",
  "babel.config.js",
  "metro.config.js",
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

const hashSources = () => {
  const hash = createHash("sha256");
  for (const source of sources) addToHash(hash, join(projectRoot, source));
  return hash.digest("hex");
};

/** The folder with the browser version of the current sources, built anew only when they changed. */
export const ensureBrowserBuild = async (environment: AppEnvironment) => {
  const folder = join(projectRoot, "dist", environment);
  const markFile = join(folder, ".sources");
  const mark = hashSources();
  if (existsSync(markFile) && readFileSync(markFile, "utf8") === mark) return folder;

  console.log(`Building the browser version (${environment}) …`);
  rmSync(folder, { recursive: true, force: true });
  const { ok, output } = await runQuietly(
    "expo",
    ["export", "--platform", "web", "--output-dir", folder],
    { env: { APP_ENV: environment, EXPO_NO_TELEMETRY: "1" } },
  );
  if (!ok) throw new Error(`The browser version could not be built:\n${output}`);
  writeFileSync(markFile, mark);
  return folder;
};
