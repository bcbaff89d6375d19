import type { Outcome } from "./project";

export type Checks = Record<string, () => Promise<Outcome>>;

let passed = 0;
let failed = 0;

/** Runs checks side by side and prints how each went, with all that a failed one has said. */
export const runChecks = (checks: Checks) =>
  Promise.all(
    Object.entries(checks).map(async ([name, check]) => {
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

/** Ends the command with the sum of all checks that ran. */
export const endWithSum = () => {
  console.log(`${passed} passed, ${failed} failed`);
  process.exit(failed === 0 ? 0 : 1);
};
