import { runQuietly } from "./project";
import type { Checks } from "./runChecks";

/** What takes seconds and needs no build. */
export const basicChecks: Checks = {
  types: () => runQuietly("tsc", ["--noEmit", "-p", "."]),
  lint: () => runQuietly("biome", ["check", "--error-on-warnings", "."]),
};
