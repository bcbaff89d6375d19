import { cpSync, mkdtempSync, rmSync, symlinkSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { chromium } from "playwright-core";
import { startSandbox } from "../../sandbox";
import { LARGEST_FIRST_DOWNLOAD, measureStart } from "../bench/measureStart";
import { ensureBrowserBuild } from "../lib/browserBuild";
import { ensureChromium } from "../lib/chromium";
import { type Outcome, projectRoot, runQuietly } from "../lib/project";
import { timeZoneChecks } from "../lib/timeZoneChecks";

const withTemporaryFolder = async (use: (folder: string) => Promise<Outcome>) => {
  const folder = mkdtempSync(join(tmpdir(), "skarvo-"));
  try {
    return await use(folder);
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
};

/** Generates the native project beside a copy of the settings, since it also rewrites package.json. */
const acceptNativeConfiguration = () =>
  withTemporaryFolder((folder) => {
    for (const name of ["package.json", "app.config.ts", "settings", "assets", "tsconfig.json"]) {
      cpSync(join(projectRoot, name), join(folder, name), { recursive: true });
    }
    symlinkSync(join(projectRoot, "node_modules"), join(folder, "node_modules"));
    return runQuietly("expo", ["prebuild", "--platform", "android", "--no-install"], {
      cwd: folder,
    });
  });

const browserVersion = async (): Promise<Outcome> => {
  try {
    await ensureBrowserBuild("live");
    await ensureBrowserBuild("staging");
    await ensureBrowserBuild("component-page");
    return { ok: true, output: "" };
  } catch (error) {
    return { ok: false, output: String(error) };
  }
};

const measureFirstDownload = async (): Promise<Outcome> => {
  const app = await startSandbox({ staticFolder: await ensureBrowserBuild("live") });
  const browser = await chromium.launch({ executablePath: ensureChromium() });
  const { compressedBytes } = await measureStart(browser, app);
  await Promise.all([browser.close(), app.close()]);
  const [size, limit] = [compressedBytes, LARGEST_FIRST_DOWNLOAD].map((bytes) =>
    Math.round(bytes / 1000),
  );
  return {
    ok: compressedBytes <= LARGEST_FIRST_DOWNLOAD,
    output: `Size: ${size} kB (limit ${limit} kB)`,
  };
};

const firstDownload = () =>
  measureFirstDownload().catch((error) => ({ ok: false, output: String(error) }));

const checks: Record<string, () => Promise<Outcome>> = {
  types: () => runQuietly("tsc", ["--noEmit", "-p", "."]),
  lint: () => runQuietly("biome", ["check", "--error-on-warnings", "."]),
  "unit and component tests": () => runQuietly("jest", ["--maxWorkers=4"]),
  ...timeZoneChecks,
  "Android bundle": () =>
    withTemporaryFolder((folder) =>
      runQuietly("expo", ["export", "--platform", "android", "--output-dir", folder]),
    ),
  "native configuration": acceptNativeConfiguration,
  "browser version": browserVersion,
};

const checksOfBrowserVersion: Record<string, () => Promise<Outcome>> = {
  "first download": firstDownload,
  "browser journeys": () =>
    runQuietly("jest", ["--config", "e2e/jest.config.js", "--maxWorkers=3"], {
      env: { CHROMIUM: ensureChromium() },
    }),
};

let failed = 0;
let passed = 0;

const runTogether = (group: Record<string, () => Promise<Outcome>>) =>
  Promise.all(
    Object.entries(group).map(async ([name, check]) => {
      const start = Date.now();
      const { ok, output } = await check();
      const seconds = ((Date.now() - start) / 1000).toFixed(0);
      if (ok) passed += 1;
      else failed += 1;
      const summary = output.match(/^(Tests|Size): .*$/m)?.[0] ?? "";
      console.log(`${ok ? "ok    " : "FAILED"} ${name} (${seconds} s) ${summary}`);
      if (!ok) console.log(output);
    }),
  );

const test = async () => {
  await runTogether(checks);
  await runTogether(checksOfBrowserVersion);
  console.log(`${passed} passed, ${failed} failed`);
  process.exit(failed === 0 ? 0 : 1);
};

void test();
