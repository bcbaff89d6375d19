import { existsSync, mkdtempSync, readFileSync, rmSync } from "node:fs";
import { availableParallelism, tmpdir, totalmem } from "node:os";
import { join } from "node:path";
import { ensureChromium } from "./chromium";
import { type Outcome, projectRoot, runQuietly } from "./project";

export const journeyConfig = ["--config", "e2e/jest.config.js"];

/** A busy machine fails a few. When the app is broken, a second attempt of each would only take hours. */
const MOST_TO_REPEAT = 20;

/** A journey's browser, sandbox and test keep most of a core busy and take some two gigabytes. */
const countWorkers = () =>
  Math.max(1, Math.floor(Math.min(availableParallelism() * 0.75, totalmem() / 2.5e9)));

/** What Jest writes about a run. */
interface Report {
  numPassedTests: number;
  /** Test files that broke off, whatever their tests say. */
  numRuntimeErrorTestSuites: number;
  testResults: {
    name: string;
    assertionResults: { fullName: string; status: string; failureMessages: string[] }[];
  }[];
}

const run = async (args: string[]): Promise<Outcome & { report?: Report }> => {
  const folder = mkdtempSync(join(tmpdir(), "journeys-"));
  const file = join(folder, "report.json");
  const outcome = await runQuietly(
    "jest",
    [...journeyConfig, "--json", `--outputFile=${file}`, ...args],
    { env: { CHROMIUM: ensureChromium() }, showsProgress: true },
  );
  const report = existsSync(file) ? JSON.parse(readFileSync(file, "utf8")) : undefined;
  rmSync(folder, { recursive: true });
  return { ...outcome, report };
};

const listJourneys = ({ testResults }: Report, wanted: "passed" | "failed") =>
  testResults.flatMap(({ name: file, assertionResults }) =>
    assertionResults
      .filter(({ status }) => status === wanted)
      .map(({ fullName, failureMessages }) => ({ file, fullName, failureMessages })),
  );

/**
 * All browser journeys, or those that the arguments choose. Those that fail run once more at the end, by
 * themselves: beside other work a journey may fail without a fault of the app.
 */
export const runJourneys = async (args: string[] = []): Promise<Outcome> => {
  rmSync(join(projectRoot, "dist", "failed"), { recursive: true, force: true });
  const first = await run([`--maxWorkers=${countWorkers()}`, ...args]);
  if (first.ok || !first.report || first.report.numRuntimeErrorTestSuites > 0) return first;
  const failed = listJourneys(first.report, "failed");
  if (failed.length === 0 || failed.length > MOST_TO_REPEAT) return first;

  console.log("These journeys have failed and run once more, by themselves:");
  for (const { fullName, failureMessages } of failed) {
    console.log([`\n● ${fullName}`, ...failureMessages].join("\n"));
  }
  const second = await run([
    "--runInBand",
    `--testNamePattern=^(${failed.map(({ fullName }) => RegExp.escape(fullName)).join("|")})$`,
    "--runTestsByPath",
    ...new Set(failed.map(({ file }) => file)),
  ]);
  const passed = second.report ? listJourneys(second.report, "passed").length : 0;
  if (!second.ok || passed < failed.length) return { ...second, ok: false };
  const sum = first.report.numPassedTests + failed.length;
  return {
    ok: true,
    output: `Tests: ${sum} passed, ${failed.length} of them at the second attempt`,
  };
};
