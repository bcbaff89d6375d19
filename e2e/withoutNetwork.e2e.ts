import { mkdtempSync, readdirSync, rmSync, writeFileSync } from "node:fs";
import { createServer } from "node:net";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { Page } from "playwright-core";
import { startSandbox } from "../sandbox";
import { servicePaths } from "../sandbox/addresses";
import { writeServiceWorker } from "../tools/service-worker/writeServiceWorker";
import { getBookingLink } from "./getBookingLink";
import { getTrip } from "./getTrip";
import { openApp } from "./harness";

/** A start without a network has long ended then. */
const TIME_TO_FAIL = 2000;

const waitUntilKept = (page: Page) =>
  page.evaluate(() => navigator.serviceWorker.ready.then(() => undefined));

const tap = (page: Page, testID: string) =>
  page.getByTestId(testID).filter({ visible: true }).first().tap();

test("without a network the app opens again, with trips, passes and screens that were never opened", async () => {
  const { page, context } = await openApp({ keepsFiles: true, trips: ["connection"] });
  await waitUntilKept(page);
  await context.setOffline(true);
  await tap(page, "tab_bar_button_book");
  await page.getByRole("button", { name: "Book a flight" }).tap();
  await page.getByRole("heading", { name: "Choose departure" }).waitFor();
  await page.getByText("No connection").waitFor();

  await page.reload();
  await tap(page, "tab_bar_button_travel");
  await page.getByTestId("booking_card_widget_0").getByText("ANC").first().waitFor();
  await tap(page, "tab_bar_button_more");
  await tap(page, "more_screen_boarding_passes");
  await page.getByText("Thea Lindholm").waitFor();
});

test("a link opened without a network adds its trip once there is one, also after a reload", async () => {
  const { page, context } = await openApp({ keepsFiles: true });
  await waitUntilKept(page);
  await context.setOffline(true);
  await page.goto(new URL(getBookingLink(await getTrip("family")), page.url()).href);
  const waiting = page.getByText("Getting your booking...");
  await waiting.waitFor();
  await page.reload();
  await waiting.waitFor();
  await page.waitForTimeout(TIME_TO_FAIL);
  expect(await page.getByRole("alertdialog").count()).toBe(0);

  await context.setOffline(false);
  await page.getByTestId("booking_card_widget_0").waitFor();
  await waiting.waitFor({ state: "detached" });
  expect(await page.getByRole("alertdialog").count()).toBe(0);
});

test("a screen whose files are out of reach says so, can be left, and comes with the network", async () => {
  const { page, context } = await openApp({ trips: ["one-way"] });
  await tap(page, "tab_bar_button_book");
  const search = page.getByRole("button", { name: "Book a flight" });
  await search.waitFor();
  await context.setOffline(true);

  await search.tap();
  await page.getByRole("heading", { name: "Flight search" }).waitFor();
  await page.getByText("No connection").waitFor();
  await page.getByRole("button", { name: "Back" }).tap();
  await page.getByText("No connection").waitFor({ state: "detached" });

  await search.tap();
  await page.getByText("No connection").waitFor();
  await context.setOffline(false);
  await page.getByRole("heading", { name: "Choose departure" }).waitFor();
});

/** An app of one page and one more file, in versions that are published one after the other. */
const createSmallApp = () => {
  const folder = mkdtempSync(join(tmpdir(), "app-"));
  /** `spoil` changes the later file after the version was put together. */
  const publish = async (version: string, spoil?: (file: string) => void) => {
    for (const file of readdirSync(folder)) rmSync(join(folder, file));
    const script = `later-${version.repeat(32)}.js`;
    writeFileSync(
      join(folder, "index.html"),
      `<title>${version}</title><script>navigator.serviceWorker.register("/service-worker.js");
      const open = () => import("/${script}").then((later) => later.version);</script>`,
    );
    writeFileSync(join(folder, script), `export const version = "${version}";`);
    await writeServiceWorker(folder);
    spoil?.(join(folder, script));
  };
  return { folder, publish, remove: () => rmSync(folder, { recursive: true }) };
};

/** The version of the page and that of the file it loads later. */
const readVersions = async (page: Page) => [await page.title(), await page.evaluate("open()")];

/** Ends when the newest version lies ready, or has been given up. */
const fetchNewVersion = (page: Page) =>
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

test("a version is kept whole until its last tab is closed, for nothing but the app's own page", async () => {
  const app = createSmallApp();
  await app.publish("a");
  let server = await startSandbox({ staticFolder: app.folder });
  const port = Number(new URL(server.address).port);
  const { page, context } = await openApp({ keepsFiles: true, path: server.address });
  await waitUntilKept(page);
  const openAnew = async () => {
    await Promise.all(context.pages().map((open) => open.close()));
    const next = await context.newPage();
    await next.goto(server.address);
    return next;
  };

  await app.publish("b");
  await page.reload();
  await fetchNewVersion(page);
  await server.close();
  expect(await readVersions(page)).toEqual(["b", "b"]);
  await page.reload();
  expect(await readVersions(page)).toEqual(["a", "a"]);

  await page.evaluate(() => document.body.append(document.createElement("iframe")));
  const frame = page.frames()[1];
  await expect(frame?.goto(server.address)).rejects.toThrow("ERR_CONNECTION_REFUSED");
  const website = `${server.address}${servicePaths.website}/faq-${"0".repeat(32)}.html`;
  await expect(page.goto(website)).rejects.toThrow("ERR_CONNECTION_REFUSED");
  expect(await readVersions(await openAnew())).toEqual(["b", "b"]);

  server = await startSandbox({ port, staticFolder: app.folder });
  const replace = (file: string) => writeFileSync(file, "<title>Not found</title>");
  for (const [version, spoil] of [["c", rmSync] as const, ["d", replace] as const]) {
    await app.publish(version, spoil);
    const newest = await openAnew();
    expect(await newest.title()).toBe(version);
    await fetchNewVersion(newest);
  }
  await server.close();

  const silentServer = createServer().listen(port);
  expect(await readVersions(await openAnew())).toEqual(["b", "b"]);
  silentServer.close();
  app.remove();
});
