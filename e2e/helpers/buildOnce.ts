import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { type BrowserBuild, ensureBrowserBuild } from "../../tools/lib/browserBuild";

interface Run {
  testPathPatterns: {
    toExecutor: (options: { rootDir: string }) => { isMatch: (path: string) => boolean };
  };
}

/** The browser versions that the chosen journeys ask for: files that run side by side can't build them. */
export default async ({ testPathPatterns }: Run, { rootDir }: { rootDir: string }) => {
  const chosen = testPathPatterns.toExecutor({ rootDir });
  const builds = readdirSync(rootDir)
    .map((name) => join(rootDir, name))
    .filter((file) => file.endsWith(".e2e.ts") && chosen.isMatch(file))
    .map((file) => readFileSync(file, "utf8").match(/^testBuild\("(.+)"\)/m)?.[1] ?? "live");
  for (const build of new Set(builds)) await ensureBrowserBuild(build as BrowserBuild);
};
