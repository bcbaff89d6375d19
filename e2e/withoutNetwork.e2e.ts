/*
 * Checks what still works when the network, the server or a single file is missing. The first
 * tests use the real app and switch the browser offline. The later ones use a small app whose
 * versions a, b and c are published one by one while its server is stopped, replaced or given
 * spoiled files; readVersions then tells which version a tab runs. What should be available later
 * must be kept before the connection is cut, so the waiting calls before each cut are part of the
 * test.
 */
import { readFileSync, rmSync, writeFileSync } from "node:fs";
import { createServer } from "node:http";
import type { Page } from "playwright-core";
import { servicePaths } from "../sandbox/addresses";
import { getBookingLink } from "./helpers/getBookingLink";
import { getTrip } from "./helpers/getTrip";
import { control, openApp } from "./helpers/harness";
import { fetchNewVersion, openSmallApp, readVersions, waitUntilKept } from "./helpers/openSmallApp";

/** A start without a network has long ended then. */
const TIME_TO_FAIL = 2000;

const tap = (page: Page, testID: string) =>
  page.getByTestId(testID).filter({ visible: true }).first().tap();

test("without a network the app opens again, with trips, passes and screens that were never opened", async () => {
  const { page, context } = await openApp({ keepsFiles: true, trips: ["connection"] });
  // Cutting the network earlier could leave the app without the files it needs for the reload.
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

test("a forced update known from before waits for the network, and blocks when it is back", async () => {
  const { page, context } = await openApp({ keepsFiles: true });
  await waitUntilKept(page);
  await control("PATCH", "config", { update_force_version: "99.0.0" });
  // This start still has a network, so the app learns of the demand. The next one is offline, with
  // the demand already known.
  await page.reload();
  const demand = page.getByRole("heading", { name: "Update required" });
  await demand.waitFor();
  await context.setOffline(true);
  await page.reload();
  await page.getByTestId("tab_bar_button_home").waitFor();
  // An absence proves something only after enough time for the heading to appear.
  await page.waitForTimeout(TIME_TO_FAIL);
  expect(await demand.count()).toBe(0);

  await context.setOffline(false);
  // Nothing is reloaded or pressed here: the return of the network alone must bring the demand
  // back.
  await demand.waitFor();
});

test("a link opened without a network adds its trip once there is one, also after a reload", async () => {
  const { page, context } = await openApp({ keepsFiles: true });
  await waitUntilKept(page);
  await context.setOffline(true);
  await page.goto(new URL(getBookingLink(await getTrip("family")), page.url()).href);
  const waiting = page.getByText("Getting your booking...");
  await waiting.waitFor();
  // The link was opened before this reload, so the waiting text can return only if the app
  // remembers the unfinished booking.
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

  // The second visit stays on the screen, which must load by itself once the network is back.
  await search.tap();
  await page.getByText("No connection").waitFor();
  await context.setOffline(false);
  await page.getByRole("heading", { name: "Choose departure" }).waitFor();
});

test("a screen whose file has left the server comes with the newest version", async () => {
  const { page } = await openApp();
  await page.getByTestId("tab_bar_button_more").waitFor();
  // Here the server does answer, but with 404 for scripts, unlike the offline cases above.
  await page.route(/\.js$/, (route) => route.fulfill({ status: 404 }));
  await tap(page, "tab_bar_button_more");
  await page.getByRole("heading", { name: "Something went wrong" }).waitFor();
  await page.unroute(/\.js$/);
  // Listening starts before the tap, or a quick load event could be missed. The event itself shows
  // that trying again loads the whole page anew.
  const loaded = page.waitForEvent("load");
  await page.getByRole("button", { name: "Try again" }).tap();
  await loaded;
  await tap(page, "tab_bar_button_more");
  await page.getByTestId("more_screen_boarding_passes").waitFor();
});

test("without an answer the newest version that was kept whole opens, for nothing but the app's own page", async () => {
  const app = await openSmallApp();
  const { address, page } = app;
  const openAnew = async () => {
    // A new service worker normally waits while tabs still use the one before, so closing them
    // lets the newer version take over.
    await app.closeTabs();
    return app.openTab();
  };

  await app.publish("b");
  const tab = await app.openTab();
  await fetchNewVersion(tab);
  await app.stopServer();
  for (const _ of "twice") {
    expect(await readVersions(tab)).toEqual(["b", "b"]);
    await tab.reload();
  }
  // The first tab was never reloaded, so it goes on with a, both in what it has loaded and in what
  // it fetches now, although b is kept.
  expect(await readVersions(page)).toEqual(["a", "a"]);

  await page.evaluate(() => document.body.append(document.createElement("iframe")));
  // Frame 0 is the page itself, 1 the frame just added. Loading the app's address in it must fail
  // as it would without anything kept.
  const frame = page.frames()[1];
  await expect(frame?.goto(address)).rejects.toThrow("ERR_CONNECTION_REFUSED");
  // An address below the website's path belongs to another page, so the app must not be opened in
  // its place.
  const website = `${address}${servicePaths.website}/faq-${"0".repeat(32)}.html`;
  await expect(page.goto(website)).rejects.toThrow("ERR_CONNECTION_REFUSED");
  expect(await readVersions(await openAnew())).toEqual(["b", "b"]);

  await app.startServer();
  // rmSync receives the file and deletes it, so c never becomes whole. With the server running, c
  // still opens, as its title shows, but without one b has to.
  await app.publish("c", { spoil: rmSync });
  const newest = await openAnew();
  expect(await newest.title()).toBe("c");
  await fetchNewVersion(newest);
  await app.stopServer();
  // This server accepts connections and never replies. No error arrives as with a stopped server,
  // so the app has to open without waiting for the answer. The port is free because the real
  // server was stopped first.
  const silentServer = createServer(() => {}).listen(app.port);
  expect(await readVersions(await openAnew())).toEqual(["b", "b"]);
  // close() alone would wait for the connections that are still hanging.
  silentServer.closeAllConnections();
  silentServer.close();
});

test("a server that fails counts as none, unless nothing has been kept", async () => {
  const { page, port, stopServer } = await openSmallApp();
  await stopServer();
  // An answer does come, but its status 503 must not replace the version that was kept.
  const sickServer = createServer((_, response) => response.writeHead(503).end("Sick"));
  sickServer.listen(port);
  await page.reload();
  expect(await readVersions(page)).toEqual(["a", "a"]);

  // With every cache deleted there is nothing to fall back on, so the server's own 503 must come
  // through.
  await page.evaluate(() =>
    caches.keys().then((names) => Promise.all(names.map((name) => caches.delete(name)))),
  );
  expect((await page.reload())?.status()).toBe(503);
  sickServer.closeAllConnections();
  sickServer.close();
});

test("a version whose file once came broken is kept as soon as the file is whole", async () => {
  const app = await openSmallApp();
  let mend = () => {};
  await app.publish("b", {
    spoil: (file) => {
      const content = readFileSync(file);
      // The original content is held here until mend is called. publish must have run before that,
      // since mend does nothing until this callback has replaced it.
      mend = () => writeFileSync(file, content);
      // The file is there but holds a page instead of its content, so b mustn't count as whole.
      writeFileSync(file, "<title>Not found</title>");
    },
  });
  await fetchNewVersion(app.page);
  await app.stopServer();
  await app.page.reload();
  expect(await readVersions(app.page)).toEqual(["a", "a"]);

  await app.startServer();
  mend();
  await fetchNewVersion(app.page);
  await app.stopServer();
  await app.page.reload();
  expect(await readVersions(app.page)).toEqual(["b", "b"]);
});

test("a version that is still coming keeps its files when the one before takes over", async () => {
  const app = await openSmallApp();
  await app.publish("b");
  await fetchNewVersion(app.page);
  // The many pictures prolong the download, so that c is still being fetched when the tabs close
  // and b takes over.
  await app.publish("c", { pictures: 500 });
  await app.page.evaluate(() =>
    navigator.serviceWorker.ready.then((registration) => registration.update()).then(() => {}),
  );
  await app.closeTabs();
  const newest = app.context.serviceWorkers().at(-1);
  // Runs inside the service worker and looks every 20 ms until no version is installing or
  // waiting. If b had cleared away files of c when taking over, c couldn't open without the server
  // afterwards.
  await newest?.evaluate(`new Promise((resolve) => {
    const look = () =>
      registration.installing || registration.waiting ? setTimeout(look, 20) : resolve();
    look();
  })`);
  await app.stopServer();
  expect(await readVersions(await app.openTab())).toEqual(["c", "c"]);
});

test("a version takes over in a full browser, too, and makes room there", async () => {
  const app = await openSmallApp();
  const { address, context, page } = app;
  await app.publish("b");
  await fetchNewVersion(page);
  const browser = await context.newCDPSession(page);
  // The quota of one byte is set after b has been fetched, so b is already stored, but nothing
  // further fits.
  await browser.send("Storage.overrideQuotaForOrigin", { origin: address, quotaSize: 1 });
  // Leaves the app without closing the tab, so that no page of the app holds back the new version.
  await page.goto("about:blank");
  const newest = context.serviceWorkers().at(-1);
  // The name of the file from version a is put together in the test, before the text goes to the
  // worker. Its disappearance from the caches is the sign that b has taken over and made room.
  await newest?.evaluate(`new Promise((resolve) => {
    const look = async () => {
      const versionBefore = await caches.match("/later-${"a".repeat(32)}.js");
      versionBefore ? setTimeout(look, 20) : resolve();
    };
    look();
  })`);
  await app.stopServer();
  expect(await readVersions(await app.openTab())).toEqual(["b", "b"]);
});
