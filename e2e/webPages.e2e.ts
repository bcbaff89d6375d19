/*
 * Checks what the app lets two embedded web pages have and do: its own page, served from
 * localhost, and a foreign one, served from 127.0.0.1. within narrows everything to one of the two
 * by test ID: the page in the frame, the text showing what the app heard from it, and the buttons
 * around it. readGifts looks from inside a frame for the globals that the app provides. Since
 * messages and frames arrive asynchronously, the tests wait for a visible sign before they read a
 * state once.
 */
import type { Page } from "playwright-core";
import { control, type Language, openSection, testBuild } from "./helpers/harness";
import { getRequests } from "./helpers/requests";

testBuild("component-page");

const openPages = async (language?: Language) => (await openSection("WebPages", language)).page;

const within = (page: Page, name: "own" | "foreign") => {
  const body = page.getByTestId(name);
  return {
    content: body.frameLocator("iframe"),
    heard: page.getByTestId(`${name}_heard`),
    button: (label: string) => body.getByRole("button", { name: label, exact: true }),
  };
};

/** What the app has given to a page. */
const readGifts = (frame: ReturnType<Page["frames"]>[number] | undefined) =>
  frame?.evaluate(() => {
    const global = window as unknown as Record<string, unknown>;
    const names = ["UC_UI_USER_SESSION_DATA", "ReactNativeWebView", "returnData"];
    // Returns the names that are defined, so a page with everything yields three entries and one
    // with nothing an empty list.
    return names.filter((name) => global[name] !== undefined);
  });

test("a page of the airline's gets consent and scripts, is heard and has its bar", async () => {
  const page = await openPages();
  const { content, heard, button } = within(page, "own");
  await content.getByRole("link", { name: "Baggage and animals" }).click();
  await content.getByRole("heading", { name: "Hand baggage" }).waitFor();
  expect(await content.getByText("We use cookies").isVisible()).toBe(false);
  await content.getByRole("button", { name: "Yes" }).click();
  // The message reaches the app some time after the press, hence the waiting. The comparison is
  // exact, so the order of the keys counts, too.
  await page.waitForFunction(
    (text) => document.querySelector('[data-testid="own_heard"]')?.textContent === text,
    JSON.stringify({ page: "baggage", helpful: true }),
  );

  await button("Back").click();
  await content.getByRole("heading", { name: "Where next?" }).waitFor();
  await button("Forward").click();
  await content.getByRole("heading", { name: "Hand baggage" }).waitFor();
  await button("Reload page").click();
  await content.getByText("Was this page helpful?").waitFor();
  expect(await heard.textContent()).toContain("baggage");
  // The tab shares its history with its frames. Moving back and forward and reloading must not add
  // entries of their own.
  expect(await page.evaluate(() => history.length)).toBe(2);
});

test("a foreign page gets neither credential nor script nor hearing", async () => {
  await control("PATCH", "config", { basic_auth_user: "app", basic_auth_password: "secret" });
  const page = await openPages();
  await within(page, "own").content.getByRole("heading", { name: "Where next?" }).waitFor();
  // Both frames must exist before they are looked up by host below.
  await page.waitForFunction(() => document.querySelectorAll("iframe").length === 2);

  const frameOf = (host: string) =>
    page.frames().find((frame) => frame.parentFrame() && new URL(frame.url()).hostname === host);
  // If no frame has the host, readGifts gives undefined instead of a promise, and resolves fails.
  // A missing frame therefore can't pass for one without gifts.
  await expect(readGifts(frameOf("localhost"))).resolves.toHaveLength(3);
  await expect(readGifts(frameOf("127.0.0.1"))).resolves.toEqual([]);

  const requests = await getRequests("/website");
  const credentialsFor = (host: string) =>
    requests
      .filter(({ headers }) => headers.host?.startsWith(host))
      .map(({ headers }) => headers.authorization);
  expect(credentialsFor("localhost")).toContain(`Basic ${btoa("app:secret")}`);
  // The set folds many requests into their distinct values. It equals the set with undefined only
  // if at least one request went to the foreign host and none carried credentials; with no request
  // at all it would be empty and the check would fail.
  expect(new Set(credentialsFor("127.0.0.1"))).toEqual(new Set([undefined]));

  await frameOf("127.0.0.1")?.evaluate(() => parent.postMessage("foreign", "*"));
  await frameOf("localhost")?.evaluate(() => {
    const inner = document.createElement("iframe");
    // A srcdoc document normally takes its origin from the page around it, so the origin alone
    // wouldn't tell this sender from the page itself. It also addresses top directly. Waiting for
    // load makes sure that its script has run.
    inner.srcdoc = "<script>top.postMessage('from a frame inside the page', '*')</script>";
    const isLoaded = new Promise((resolve) => inner.addEventListener("load", resolve));
    document.body.append(inner);
    return isLoaded.then(() => undefined);
  });
  expect(await within(page, "own").heard.textContent()).toBe("");
  // A message from the page itself gets through, which shows that the app was listening while the
  // two before went unheard.
  await frameOf("localhost")?.evaluate(() => parent.postMessage("own", "*"));
  await page.waitForFunction(
    () => document.querySelector('[data-testid="own_heard"]')?.textContent === "own",
  );
  expect(await within(page, "foreign").heard.textContent()).toBe("");
});

test("a foreign page that a link leads to gets nothing either, and one can come back", async () => {
  const page = await openPages();
  const { content, button } = within(page, "own");
  const link = content.getByRole("link", { name: "Baggage and animals" });
  await link.evaluate((element: HTMLAnchorElement) => {
    // The same server answers under both names, so the page has the same content and just its host
    // makes it foreign. That is why the cookie question, absent on the own page, is visible here.
    element.href = element.href.replace("localhost", "127.0.0.1");
  });
  await link.click();
  await content.getByRole("heading", { name: "Hand baggage" }).waitFor();
  expect(await content.getByText("We use cookies").isVisible()).toBe(true);

  await button("Back").click();
  await content.getByRole("heading", { name: "Where next?" }).waitFor();
  expect(await content.getByText("We use cookies").isVisible()).toBe(false);
});

test("a page that can't be reached offers another try", async () => {
  const page = await openPages("de-DE");
  const { content, button } = within(page, "own");
  await content.getByRole("heading", { name: "Wohin als Nächstes?" }).waitFor();

  await control("PUT", "faults", [{ path: "/website", drop: true }]);
  await button("Seite neu laden").click();
  const retry = page.getByTestId("own").getByRole("button", { name: "Erneut versuchen" });
  await retry.waitFor();
  // The fault must be gone before the retry is pressed, or the second attempt would be dropped as
  // well.
  await control("PUT", "faults", []);
  await retry.click();
  await retry.waitFor({ state: "detached" });
  await content.getByRole("heading", { name: "Wohin als Nächstes?" }).waitFor();
});
