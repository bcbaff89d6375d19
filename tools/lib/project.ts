import { spawn } from "node:child_process";
import { join } from "node:path";

export const projectRoot = join(__dirname, "..", "..");

export type AppEnvironment = "live" | "staging";

/** The environment that APP_ENV names; anything else than the two counts as live. */
export const appEnvironment = (): AppEnvironment => {
  const wanted = process.env.APP_ENV || "live";
  if (wanted === "staging") return wanted;
  if (wanted !== "live") console.warn(`Unknown APP_ENV "${wanted}": using the live environment.`);
  return "live";
};

export interface Outcome {
  ok: boolean;
  output: string;
}

interface Options {
  cwd?: string;
  env?: Record<string, string>;
  /** What the program prints as its ordinary output is then shown at once. */
  showsProgress?: boolean;
}

/** Runs a program of the project and keeps what it prints. */
export const runQuietly = (
  command: string,
  args: string[],
  { cwd = projectRoot, env = {}, showsProgress = false }: Options = {},
): Promise<Outcome> =>
  new Promise((resolve) => {
    const chunks: Buffer[] = [];
    const child = spawn(command, args, { cwd, env: { ...process.env, ...env }, stdio: "pipe" });
    child.stdin.end();
    if (showsProgress) child.stdout.pipe(process.stdout, { end: false });
    else child.stdout.on("data", (chunk: Buffer) => chunks.push(chunk));
    child.stderr.on("data", (chunk: Buffer) => chunks.push(chunk));
    child.on("error", (error) => resolve({ ok: false, output: String(error) }));
    child.on("close", (code) =>
      resolve({ ok: code === 0, output: Buffer.concat(chunks).toString() }),
    );
  });
