/*
 * Runs the project's tests: without arguments the whole set, with words just the Jest tests whose
 * paths contain one of them. The whole set is a table of named checks, each giving an outcome of
 * ok and output, followed by a second round with the first download and the browser journeys.
 * Checks that need files of their own work in a temporary folder. endWithSum comes after the
 * rounds.
 */
import { cpSync, mkdtempSync, rmSync, symlinkSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, relative } from "node:path";
import { chromium } from "playwright-core";
import { startSandbox } from "../../sandbox";
import { LARGEST_FIRST_DOWNLOAD, measureStart } from "../bench/measureStart";
import { basicChecks } from "../lib/basicChecks";
import { ensureBrowserBuild } from "../lib/browserBuild";
import { ensureChromium } from "../lib/chromium";
import { journeyConfig, runJourneys } from "../lib/journeys";
import { type Outcome, projectRoot, runQuietly } from "../lib/project";
import { type Checks, endWithSum, runChecks } from "../lib/runChecks";
import { timeZoneChecks } from "../lib/timeZoneChecks";

const withTemporaryFolder = async (use: (folder: string) => Promise<Outcome>) => {
  // mkdtempSync adds random characters to the prefix, so two runs at once get different folders.
  const folder = mkdtempSync(join(tmpdir(), "skarvo-"));
  try {
    // Without await, the finally block would remove the folder while the check still works in it.
    return await use(folder);
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
};

/** Generates the native project beside a copy of the settings, since it also rewrites package.json. */
const acceptNativeConfiguration = () =>
  withTemporaryFolder((folder) => {
    for (const name of [
      "package.json",
      "app.config.ts",
      "plugins",
      "settings",
      "assets",
      "tsconfig.json",
    ]) {
      cpSync(join(projectRoot, name), join(folder, name), { recursive: true });
    }
    // Lets the copied settings find their packages. Removing the folder deletes the link, not the
    // packages behind it.
    symlinkSync(join(projectRoot, "node_modules"), join(folder, "node_modules"));
    return runQuietly("expo", ["prebuild", "--platform", "android", "--no-install"], {
      cwd: folder,
    });
  });

const browserVersion = async (): Promise<Outcome> => {
  try {
    // The builds run one after another; the first that fails skips the rest and its error becomes
    // the output.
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
  // Rounded for display only, as the comparison uses bytes: 1,000,400 against a limit of 1,000,000
  // fails, though both read 1000 kB.
  const [size, limit] = [compressedBytes, LARGEST_FIRST_DOWNLOAD].map((bytes) =>
    Math.round(bytes / 1000),
  );
  return {
    ok: compressedBytes <= LARGEST_FIRST_DOWNLOAD,
    output: `Size: ${size} kB (limit ${limit} kB)`,
  };
};

/**
 * Turns a rejection, such as a failed build, into a failed outcome like that of any other check.
 */
const firstDownload = () =>
  measureFirstDownload().catch((error) => ({ ok: false, output: String(error) }));

const checks: Checks = {
  ...basicChecks,
  "unit and component tests": () => runQuietly("jest", ["--maxWorkers=4"], { showsProgress: true }),
  ...timeZoneChecks,
  "Android bundle": () =>
    withTemporaryFolder((folder) =>
      runQuietly("expo", ["export", "--platform", "android", "--output-dir", folder]),
    ),
  "native configuration": acceptNativeConfiguration,
  "browser version": browserVersion,
};

const testAll = async () => {
  await runChecks(checks);
  await runChecks({ "first download": firstDownload, "browser journeys": () => runJourneys() });
};

/** Jest itself would look for the words in the folders above the project, too. */
const findTests = async (words: string[], config: string[] = []) => {
  const { output } = await runQuietly("jest", [...config, "--listTests"]);
  // The path arrives in lower case, so the word "Card" finds "cards.test.tsx".
  const hasWord = (path: string) => words.some((word) => path.includes(word.toLowerCase()));
  return output
    .split("\n")
    .filter((file) => /\.(test|e2e)\.tsx?$/.test(file))
    .filter((file) => hasWord(relative(projectRoot, file).toLowerCase()));
};

/** Only the tests whose paths hold one of the words; a journey wants a browser version of the sources. */
const testMatching = async (words: string[]) => {
  const unitTests = await findTests(words);
  const journeys = await findTests(words, journeyConfig);
  // Ends here with code 1, so that a mistyped word doesn't pass as a run without failures.
  if (unitTests.length + journeys.length === 0) {
    console.error(`No test has ${words.join(" or ")} in its path.`);
    process.exit(1);
  }
  if (unitTests.length > 0) {
    await runChecks({
      "unit and component tests": () => runQuietly("jest", ["--runTestsByPath", ...unitTests]),
    });
  }
  if (journeys.length > 0) {
    await runChecks({ "browser journeys": () => runJourneys(["--runTestsByPath", ...journeys]) });
  }
};

const test = async (words: string[]) => {
  await (words.length > 0 ? testMatching(words) : testAll());
  endWithSum();
};

void test(process.argv.slice(2));
