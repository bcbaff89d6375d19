import { spawn } from "node:child_process";
import { join } from "node:path";
import { startSandbox } from "../../sandbox";
import { announceTrips } from "../lib/announce";
import { projectRoot } from "../lib/project";

const findAdb = () => {
  const sdk = process.env.ANDROID_HOME || process.env.ANDROID_SDK_ROOT;
  return sdk ? join(sdk, "platform-tools", "adb") : "adb";
};

/**
 * The phone then reaches this machine's port under its own "localhost". An emulator comes up only while
 * the app is being built, so this waits for it.
 */
const connectPhone = (port: number) => {
  const steps = ["wait-for-device", "reverse", `tcp:${port}`, `tcp:${port}`];
  const warn = (reason: string) =>
    console.error(
      `The phone can't reach the sandbox: "adb ${steps.join(" ")}" failed (${reason}).`,
    );
  const adb = spawn(findAdb(), steps, { stdio: ["ignore", "ignore", "inherit"] });
  adb.on("error", ({ message }) => warn(message));
  adb.on("exit", (code) => {
    if (code) warn(`code ${code}`);
  });
  process.on("exit", () => adb.kill());
};

/** Runs the app on a phone or emulator of this machine, with the sandbox behind it. */
const runOnPhone = async () => {
  const [platform = "android"] = process.argv.slice(2);
  const port = Number(process.env.PORT ?? 8080);
  await startSandbox({ port });
  if (platform === "android") connectPhone(port);
  announceTrips();
  const app = spawn("expo", [`run:${platform}`], {
    cwd: projectRoot,
    stdio: "inherit",
    env: { ...process.env, SERVICES_HOST: `http://localhost:${port}` },
  });
  app.on("exit", (code) => process.exit(code ?? 1));
};

void runOnPhone();
