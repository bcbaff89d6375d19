// First step of every npm script: installs the packages when they are missing or out of date, then
// runs tools/commands/<name>.ts. Plain JavaScript without imports from packages, since there may be none yet.
import { spawn, spawnSync } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, readFileSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";

const root = join(dirname(fileURLToPath(import.meta.url)), "..");
const installedMark = join(root, "node_modules", ".installed");

const options = { cwd: root, stdio: "inherit", shell: process.platform === "win32" };

const lockHash = createHash("sha256")
  .update(readFileSync(join(root, "package-lock.json")))
  .digest("hex");

if (!existsSync(installedMark) || readFileSync(installedMark, "utf8") !== lockHash) {
  console.log("Installing packages …");
  const { status } = spawnSync(
    "npm",
    ["install", "--no-audit", "--no-fund", "--loglevel=error"],
    options,
  );
  if (status !== 0) process.exit(status ?? 1);
  writeFileSync(installedMark, lockHash);
}

const [command, ...args] = process.argv.slice(2);
const child = spawn("tsx", [join("tools", "commands", `${command}.ts`), ...args], options);
for (const signal of ["SIGINT", "SIGTERM"]) process.on(signal, () => child.kill(signal));
child.on("exit", (code, signal) => process.exit(code ?? (signal ? 1 : 0)));
