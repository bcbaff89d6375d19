/*
 * Finds a Chromium or installs one, then searches again. The `CHROMIUM` variable wins over the
 * PATH, and the PATH over Playwright's own download.
 */
import { execFileSync, spawnSync } from "node:child_process";
import { existsSync } from "node:fs";
import { delimiter, join } from "node:path";
import { chromium } from "playwright-core";

const names = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable"];

const findOnPath = () => {
  for (const folder of (process.env.PATH ?? "").split(delimiter)) {
    for (const name of names) if (existsSync(join(folder, name))) return join(folder, name);
  }
  return undefined;
};

const findChromium = () => {
  // Taken as it is, without a look whether the file exists.
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  // Playwright names this path even when nothing has been downloaded, hence the check below.
  const downloaded = chromium.executablePath();
  return findOnPath() ?? (existsSync(downloaded) ? downloaded : undefined);
};

/** The path of a Chromium on this machine; installs one when there is none. */
export const ensureChromium = () => {
  const found = findChromium();
  if (found) return found;
  console.log("Installing Chromium …");
  // `getuid` is missing on Windows, where the optional call gives undefined and Playwright
  // installs instead.
  const canUsePackages = process.getuid?.() === 0 && existsSync("/usr/bin/apt-get");
  if (canUsePackages) {
    // Unlike `execFileSync`, this doesn't throw on failure, so the installation is tried even
    // after a failed update.
    spawnSync("apt-get", ["update", "-qq"], { stdio: "inherit" });
    execFileSync("apt-get", ["install", "-y", "-qq", "chromium"], {
      stdio: ["ignore", "ignore", "inherit"],
    });
  } else {
    execFileSync("playwright-core", ["install", "chromium"], { stdio: "inherit" });
  }
  const installed = findChromium();
  if (!installed) throw new Error("Chromium could not be installed; set CHROMIUM to its path.");
  return installed;
};
