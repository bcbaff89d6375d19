import type { Page } from "playwright-core";
import { servicePaths } from "../sandbox/addresses";
import { waitForFiles } from "../tools/lib/waitForFiles";
import { ofForm } from "./helpers/bookingForm";
import { dragByFinger } from "./helpers/dragByFinger";
import { findCutTexts } from "./helpers/findCutTexts";
import { control, type Language, openApp } from "./helpers/harness";
import { holdAnswers } from "./helpers/holdAnswers";
import { waitForRequests } from "./helpers/requests";
import { returnToApp } from "./helpers/returnToApp";
import { waitOutDoubleTap } from "./helpers/waitOutDoubleTap";
import { waitUntilStored } from "./helpers/waitUntilStored";

/** As long as an uncovered bin takes to come to rest. */
const TIME_TO_OPEN = 600;
const INBOX = "/api/notifications/v0/";

const large = { width: 412, height: 915 };
const small = { width: 360, height: 640 };

const texts = {
  "de-DE": {
    accept: "Akzeptieren",
    question: "Benachrichtigungen",
    enable: "Benachrichtigungen erlauben",
    saved: "Benachrichtigungseinstellungen gespeichert",
    refused: "Benachrichtigungen sind für diese App ausgeschaltet",
    welcome: "Willkommen!",
    count: (count: number) =>
      count === 1 ? "Sie haben eine Nachricht" : `Sie haben ${count} Nachrichten`,
    message: "Mitteilung",
    link: "Weiter",
    yes: "OK",
    back: "Zurück",
  },
  "en-GB": {
    accept: "Accept",
    question: "Notifications",
    enable: "Enable notifications",
    saved: "Notification settings saved",
    refused: "Notifications are turned off for this app",
    welcome: "It's you!",
    count: (count: number) => (count === 1 ? "You have one message" : `You have ${count} messages`),
    message: "Message",
    link: "Continue",
    yes: "Yes",
    back: "Back",
  },
};

/** The covered bins lie beyond the side; their icons have no letters. */
const findCutWords = async (page: Page) =>
  (await findCutTexts(page)).filter((text) => /\p{L}/u.test(text ?? ""));

const getTab = (page: Page) => page.getByTestId("tab_bar_button_inbox");
const getList = (page: Page) => page.getByTestId("tab_screen_inbox");
const getButton = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true });
/** Its name begins with the time, that of its bin with what the bin does. */
const getCard = (page: Page, title: string) =>
  getList(page).getByRole("button", { name: new RegExp(`^\\d.*${title}`) });

const push = (title: string, more = {}) =>
  control("POST", "push", { title, body: `${title} in full`, ...more });

const waitForStoredInbox = (page: Page, text: string) =>
  waitUntilStored(page, (stored) => stored["root/inbox/entries"]?.includes(text) ?? false);

const waitForRow = (page: Page, title: string, state: "visible" | "detached") =>
  getCard(page, title).waitFor({ state });

test.each<[Language, typeof large, number, boolean]>([
  ["de-DE", large, 200, true],
  ["de-DE", small, 500, false],
  ["en-GB", large, 404, false],
  ["en-GB", small, 200, true],
])(
  "%s, %j: a first start asks once and welcomes, also when the inbox answers %i; allowed: %s",
  async (language, size, status, isAllowed) => {
    const { accept, question, enable, saved, refused, welcome, count } = texts[language];
    await control("PUT", "faults", status === 200 ? [] : [{ path: INBOX, status }]);
    const { page, context } = await openApp({
      isFirstStart: true,
      asksForMessages: true,
      language,
      size,
    });
    // A browser without a window refuses by itself.
    if (isAllowed) await context.grantPermissions(["notifications"]);
    await getButton(page, accept).click();
    await getButton(page, enable).waitFor();
    expect(await findCutWords(page)).toEqual([]);
    await getButton(page, enable).click();
    await page.getByText(isAllowed ? saved : refused).waitFor();

    const seeWelcome = async () => {
      await getTab(page).getByText("1", { exact: true }).waitFor();
      await getTab(page).click();
      await getList(page).getByText(count(1)).waitFor();
      await waitForRow(page, welcome, "visible");
    };
    await seeWelcome();
    await waitForStoredInbox(page, `"id":-1`);
    await waitUntilStored(page, (stored) => stored.root?.includes(`"asked":true`) ?? false);
    await page.reload();
    await seeWelcome();
    expect(await page.getByRole("heading", { name: question }).count()).toBe(0);
  },
);

test("who leaves the app while it asks about messages is asked again, until there is an answer", async () => {
  const { accept, enable } = texts["en-GB"];
  const { page } = await openApp({ isFirstStart: true, asksForMessages: true });
  await getButton(page, accept).click();
  for (const _start of ["second", "third"]) {
    await getButton(page, enable).waitFor();
    await page.reload();
  }

  await getButton(page, enable).waitFor();
  await page.goBack();
  await getButton(page, enable).waitFor({ state: "detached" });
  await waitUntilStored(page, (stored) => stored.root?.includes(`"asked":true`) ?? false);
  await control("DELETE", "requests");
  await page.reload();
  await waitForRequests(INBOX);
  expect(await getButton(page, enable).count()).toBe(0);
});

test("the question about messages waits until a screen in use is closed", async () => {
  const release = await holdAnswers("/remote-config");
  const { page } = await openApp({ asksForMessages: true });
  await page.getByTestId("tab_bar_button_travel").tap();
  await page.getByTestId("trips_view_empty_booking_add_booking_manually_button").tap();
  const form = page.getByTestId(ofForm("button_findflight"));
  await form.waitFor();
  await release();
  await waitForRequests(INBOX);

  await page.goBack();
  await form.waitFor({ state: "detached" });
  await getButton(page, texts["en-GB"].enable).waitFor();
});

test.each<[Language, typeof large]>([
  ["de-DE", small],
  ["en-GB", large],
])(
  "%s, %j: a push shows at once, or as soon as the inbox can be loaded",
  async (language, size) => {
    const { count, message } = texts[language];
    const { page } = await openApp({ language, size });
    await page.getByTestId("tab_bar_button_travel").click();
    await getTab(page).getByText("1", { exact: true }).waitFor();
    await waitForRequests(servicePaths.pushStream);

    await push("Gate B42");
    await getTab(page).getByText("2", { exact: true }).waitFor();
    await getTab(page).click();
    await waitForRow(page, "Gate B42", "visible");
    expect(await findCutWords(page)).toEqual([]);

    await control("PUT", "faults", [{ path: INBOX, status: 500 }]);
    await push("Gate B43");
    await waitForRequests(INBOX, 3);
    await waitForStoredInbox(page, "Gate B42");
    await page.reload();
    await getTab(page).click();
    await getList(page).getByText(count(2)).waitFor();
    await control("PUT", "faults", []);
    await page.mouse.move(200, 250);
    await page.mouse.down();
    await page.mouse.move(200, 500, { steps: 10 });
    await page.mouse.up();
    await waitForRow(page, "Gate B43", "visible");
    expect(await page.getByRole("heading", { name: message }).count()).toBe(0);
    await getList(page).getByText(count(3)).waitFor();
  },
);

test("messages that nobody announced come with the network and on return to the app", async () => {
  await control("PUT", "faults", [{ path: servicePaths.pushStream, drop: true }]);
  const { page, context } = await openApp();
  await waitForRequests(INBOX);
  await getTab(page).tap();
  await waitForRow(page, "It's you!", "visible");

  await context.setOffline(true);
  await push("Gate change");
  await context.setOffline(false);
  await waitForRow(page, "Gate change", "visible");
  await push("Boarding");
  await returnToApp(page);
  await waitForRow(page, "Boarding", "visible");
});

test("a finger that begins on a message scrolls the list", async () => {
  const { page } = await openApp({ size: small });
  await waitForRequests(servicePaths.pushStream);
  for (const title of ["First", "Second", "Third", "Fourth", "Fifth"]) await push(title);
  await getTab(page).tap();
  await getCard(page, "Fourth").waitFor();
  const { y } = (await getCard(page, "Fourth").boundingBox()) ?? { y: 0 };
  await dragByFinger(page, { x: 180, y: y + 20 }, { x: 180, y: y - 180 });
  await page.waitForFunction(
    (given) => given.card && given.card.getBoundingClientRect().top < given.top,
    { card: await getCard(page, "Fourth").elementHandle(), top: y },
    { timeout: 5000 },
  );
});

test("messages open without a network, also when the tab was never opened before", async () => {
  const { page, context } = await openApp();
  await waitForFiles(page, ["InboxScreen", "InboxMessageModal"]);
  await context.setOffline(true);
  await getTab(page).tap();
  await getCard(page, texts["en-GB"].welcome).tap();
  await page.getByRole("heading", { name: texts["en-GB"].welcome }).waitFor();
});

const dragByMouse = async (page: Page, x: number, y: number) => {
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x - 120, y, { steps: 10 });
  await page.mouse.up();
};

const dragLeftByFinger = (page: Page, x: number, y: number) =>
  dragByFinger(page, { x, y }, { x: x - 120, y });

/** Drags a card to the left and presses the bin that this uncovers. */
const hideByDragging = async (page: Page, title: string, drag: typeof dragByMouse) => {
  await getCard(page, title).scrollIntoViewIfNeeded();
  const card = await getCard(page, title).boundingBox();
  if (!card) throw new Error(`"${title}" isn't on the screen.`);
  const [end, middle] = [card.x + card.width, card.y + card.height / 2];
  await drag(page, end - 100, middle);
  await page.waitForTimeout(TIME_TO_OPEN);
  await page.touchscreen.tap(end - 20, middle);
  await waitForRow(page, title, "detached");
};

/** A card's bin comes before the card. */
const hideByKeys = async (page: Page, title: string) => {
  await getCard(page, title).focus();
  await page.keyboard.press("Shift+Tab");
  await page.waitForTimeout(TIME_TO_OPEN);
  await page.keyboard.press("Enter");
  await waitForRow(page, title, "detached");
};

test.each<[Language, typeof large, boolean]>([
  ["de-DE", small, false],
  ["en-GB", large, true],
])(
  "%s, %j: messages are read, followed and hidden; service failing: %s",
  async (language, size, isFailing) => {
    const { count, message, link, yes, back } = texts[language];
    for (const title of ["By mouse", "By finger", "By keys"]) await push(title);
    const { page, context } = await openApp({ language, size });
    await getTab(page).click();
    const url = new URL(servicePaths.outsidePages, page.url()).href;
    await waitForRequests(servicePaths.pushStream);
    await push("Read me", { url });
    await getList(page).getByText(count(4)).waitFor();
    await control(
      "PUT",
      "faults",
      isFailing ? [{ path: INBOX, method: "PATCH", status: 500 }] : [],
    );

    await getCard(page, "Read me").first().tap();
    await page.getByRole("heading", { name: message }).waitFor();
    await page.getByText("Read me in full").last().waitFor();
    expect(await findCutWords(page)).toEqual([]);
    const opened = context.waitForEvent("page");
    await getButton(page, link).last().tap();
    await page.getByRole("alertdialog").getByRole("button", { name: yes }).tap();
    expect((await opened).url()).toBe(url);
    await page.bringToFront();
    await waitOutDoubleTap(page);
    await getButton(page, back).last().tap();
    await getTab(page)
      .getByText(isFailing ? "4" : "3", { exact: true })
      .waitFor();

    await hideByDragging(page, "By mouse", dragByMouse);
    await hideByDragging(page, "By finger", dragLeftByFinger);
    await hideByKeys(page, "By keys");
    await getList(page).getByText(count(1)).waitFor();
    await waitUntilStored(
      page,
      (stored) => stored["root/inbox/entries"]?.match(/"deleted":true/g)?.length === 3,
    );
    await control("DELETE", "requests");
    await page.reload();
    await waitForRequests(INBOX);
    await getTab(page).click();
    await getList(page).getByText(count(1)).waitFor();
    expect(await getTab(page).getByText("1", { exact: true }).count()).toBe(isFailing ? 1 : 0);
  },
);

test.each<[Language, typeof large, string, Language]>([
  ["de-DE", large, "Englisch (Europa)", "en-GB"],
  ["en-GB", small, "German (Austria)", "de-DE"],
])(
  "%s, %j: the welcome message follows the language, others stay",
  async (language, size, choice, next) => {
    const { page } = await openApp({ language, size });
    await getTab(page).getByText("1", { exact: true }).waitFor();
    await waitForRequests(servicePaths.pushStream);
    await push("Gate B42", { url: page.url() });
    await getTab(page).click();
    await waitForRow(page, texts[language].welcome, "visible");
    await waitForRow(page, "Gate B42", "visible");

    await control("PUT", "faults", [{ path: INBOX, status: 500 }]);
    await page.getByTestId("tab_bar_button_more").click();
    await page.getByTestId("more_screen_language").click();
    await page.getByRole("radio", { name: choice }).click();
    await getButton(page, texts[next].back).click();
    const seeTexts = async () => {
      await getTab(page).click();
      await waitForRow(page, texts[next].welcome, "visible");
      await getList(page).getByText(texts[next].count(2)).waitFor();
      await getButton(page, texts[language].link).waitFor();
    };
    await seeTexts();
    await page.reload();
    await seeTexts();
  },
);
