import { spawn, spawnSync } from "node:child_process";
import { startSandbox } from "../../sandbox";
import { announceTrips } from "../lib/announce";
import { projectRoot } from "../lib/project";

/** Runs the app on a phone or emulator of this machine, with the sandbox behind it. */
const runOnPhone = async () => {
  const [platform = "android"] = process.argv.slice(2);
  const port = Number(process.env.PORT ?? 8080);
  await startSandbox({ port });
  if (platform === "android") {
    // The phone then reaches this machine's port under its own "localhost".
    spawnSync("adb", ["reverse", `tcp:${port}`, `tcp:${port}`], { stdio: "inherit" });
  }
  announceTrips();
  const app = spawn("expo", [`run:${platform}`], {
    cwd: projectRoot,
    stdio: "inherit",
    env: { ...process.env, SERVICES_HOST: `http://localhost:${port}` },
  });
  app.on("exit", (code) => process.exit(code ?? 1));
};

void runOnPhone();
