import { mkdtempSync, readdirSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { Page } from "playwright-core";
import { startSandbox } from "../../sandbox";
import { writeServiceWorker } from "../../tools/service-worker/writeServiceWorker";
import { openApp } from "./harness";

export const waitUntilKept = (page: Page) =>
  page.evaluate(() => navigator.serviceWorker.ready.then(() => undefined));

let removeApp = async () => {};
afterEach(() => removeApp());

interface Version {
  /** Gets the later file when the version has been put together. */
  spoil?: (file: string) => void;
  /** With many, the version takes long to come. */
  pictures?: number;
}

/** An app of one page and one more file, opened in version "a" by a browser that keeps it. */
export const openSmallApp = async () => {
  const folder = mkdtempSync(join(tmpdir(), "app-"));

  const publish = async (version: string, { spoil, pictures = 0 }: Version = {}) => {
    for (const file of readdirSync(folder)) rmSync(join(folder, file));
    const script = `later-${version.repeat(32)}.js`;
    writeFileSync(
      join(folder, "index.html"),
      `<title>${version}</title><script>navigator.serviceWorker.register("/service-worker.js");
      const open = () => import("/${script}").then((later) => later.version);</script>`,
    );
    writeFileSync(join(folder, script), `export const version = "${version}";`);
    for (let picture = 0; picture < pictures; picture += 1) {
      writeFileSync(join(folder, `picture-${picture}.svg`), version);
    }
    await writeServiceWorker(folder);
    spoil?.(join(folder, script));
  };

  await publish("a");
  let server = await startSandbox({ staticFolder: folder });
  const { address } = server;
  removeApp = async () => {
    await server.close();
    rmSync(folder, { recursive: true });
  };
  const port = Number(new URL(address).port);
  const { page, context } = await openApp({ keepsFiles: true, path: address });
  await waitUntilKept(page);

  return {
    address,
    port,
    page,
    context,
    publish,
    stopServer: () => server.close(),
    startServer: async () => {
      server = await startSandbox({ port, staticFolder: folder });
    },
    openTab: async () => {
      const tab = await context.newPage();
      await tab.goto(address);
      return tab;
    },
    closeTabs: () => Promise.all(context.pages().map((tab) => tab.close())),
  };
};

/** The version of the page and that of the file it loads later. */
export const readVersions = async (page: Page) => [
  await page.title(),
  await page.evaluate("open()"),
];

/** Ends when the newest version lies ready, or has been given up. */
export const fetchNewVersion = (page: Page) =>
  page.evaluate(() =>
    navigator.serviceWorker.ready
      .then((registration) => registration.update().then(() => registration))
      .then(
        ({ installing }) =>
          new Promise<void>((resolve) => {
            if (!installing) return resolve();
            installing.onstatechange = () => resolve();
          }),
      ),
  );
