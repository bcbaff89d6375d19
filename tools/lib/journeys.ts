import { availableParallelism, totalmem } from "node:os";
import { ensureChromium } from "./chromium";
import { runQuietly } from "./project";

export const journeyConfig = ["--config", "e2e/jest.config.js"];

/** A journey's browser, sandbox and test keep most of a core busy and take some two gigabytes. */
const countWorkers = () =>
  Math.max(1, Math.floor(Math.min(availableParallelism() * 0.75, totalmem() / 2.5e9)));

/** All browser journeys, or those that the arguments choose. */
export const runJourneys = (args: string[] = []) =>
  runQuietly("jest", [...journeyConfig, `--maxWorkers=${countWorkers()}`, ...args], {
    env: { CHROMIUM: ensureChromium() },
  });
