/*
 * Follows the ways out of a booking's details: to the website's page inside the app, to pages
 * opened beside the app, and back to the list. Each test starts from `openDetails` with a named
 * trip and moves on by the buttons' labels. Content in the embedded page is reached through
 * `getPage`, and what opens outside goes through `leaveApp`, which confirms the question first.
 * The last test measures whether the end of a screen stays clear of the phone's bars.
 */
import type { Page } from "playwright-core";
import { findCutTexts } from "./helpers/findCutTexts";
import type { Language, Passenger } from "./helpers/harness";
import { openDetails } from "./helpers/openDetails";

const DAY = 24 * 3_600_000;

const getButton = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
const getPage = (page: Page) => page.frameLocator("iframe");

test.each<[Language, { width: number; height: number }, Record<string, string>]>([
  [
    "de-DE",
    { width: 360, height: 640 },
    {
      manage: "Meine Buchung verwalten",
      edit: "Meine Buchung anpassen",
      seat: "Sitz",
      saved: "Gespeichert",
    },
  ],
  [
    "en-GB",
    { width: 412, height: 915 },
    { manage: "Manage my booking", edit: "Edit my booking", seat: "Seat", saved: "Saved" },
  ],
])("%s: what is changed on the website's page shows among the extras", async (...given) => {
  // Both rows supply all four texts; the defaults only give each one a plain string type.
  const [language, size, { manage = "", edit = "", seat = "", saved = "" }] = given;
  const { page } = await openDetails("united-states", { language, size });
  await getButton(page, manage).first().tap();
  await page.getByText("Lorenz Achterberg", { exact: true }).waitFor();
  expect(await findCutTexts(page)).toEqual([]);

  await getButton(page, edit).tap();
  const website = getPage(page);
  await website
    .getByRole("button", { name: `${seat}, Lorenz Achterberg` })
    .first()
    .tap();
  // Looked up at each use, so the label has to be read before the tap: a seat that is taken
  // afterwards may no longer match, and the locator would point to another one.
  const freeSeat = website.locator("[open] [data-seat]:enabled").last();
  const newSeat = (await freeSeat.getAttribute("aria-label")) ?? "";
  await freeSeat.tap();
  // Going back before the website has confirmed the change could leave the old seat in the app.
  await website.getByText(saved).waitFor();
  await page.goBack();
  // The seat's label from the website must appear word for word on the app's own screen.
  await page.getByText(newSeat, { exact: true }).waitFor();
});

/** What lies outside the app opens beside it, once the question has got its yes. */
const leaveApp = async ({ page, context }: Passenger, question: string) => {
  await page.getByRole("alertdialog", { name: question }).waitFor();
  // Nothing may have opened before the yes.
  expect(context.pages()).toHaveLength(1);
  // Listening starts before the tap, because a page that opens at once would otherwise be missed.
  const opened = context.waitForEvent("page");
  await getButton(page, "Yes").tap();
  const outside = await opened;
  // A new page can start out blank, so its address is read only after it has reached the website.
  await outside.waitForURL(/website/);
  return new URL(outside.url());
};

test("the newspapers open for the booking's passengers, after a yes", async () => {
  const passenger = await openDetails("family");
  await getButton(passenger.page, "Magazines and Newspapers").tap();
  await getButton(passenger.page, "Overview").tap();
  const { searchParams } = await leaveApp(passenger, "Alert");
  // The comparison covers number and order too: one more parameter, or the same three rearranged,
  // fails.
  expect([...searchParams.keys()]).toEqual(["b", "n", "d"]);
  expect(searchParams.get("n")).toBe("Bergström");
});

test("a partner's flight explains itself and leads to the website, after a yes", async () => {
  const passenger = await openDetails("partner");
  await getButton(passenger.page, "Manage my booking").first().tap();
  await getButton(passenger.page, "More info").tap();
  await passenger.page.getByRole("link", { name: /partner-airlines\.jsp$/ }).tap();
  await leaveApp(passenger, "This opens a web browser.");
});

test("a booking that goes to the history while it is changed leaves the passenger at the list", async () => {
  const { page } = await openDetails("one-way");
  await getButton(page, "Manage my booking").first().tap();
  await getButton(page, "Edit my booking").tap();
  await getPage(page).getByRole("heading").first().waitFor();
  // Moves the clock 14 × 86,400,000 ms ahead, past the flight, without firing the timers in
  // between. The app therefore finds the booking outdated only when the passenger comes back from
  // the website's page.
  await page.clock.setSystemTime(Date.now() + 14 * DAY);
  await page.goBack();
  await page.getByText("No upcoming flights").waitFor();
});

test("the newest aircraft presents itself and leads to its page", async () => {
  const { page } = await openDetails("one-way", { language: "de-DE" });
  await getButton(page, "Sie fliegen mit unserem neuesten Flugzeug").tap();
  await page.getByTestId("cabin_gallery").waitFor();
  expect(await findCutTexts(page)).toEqual([]);
  await getButton(page, "Mehr über das Flugzeug erfahren").tap();
  await getPage(page).getByRole("heading", { name: /A330/ }).first().waitFor();
});

/** Runs in the page. */
const scrollToEnd = (element: Element) => {
  // Any ancestor may be the one that scrolls, so each gets the same large value, which the browser
  // limits to the box's real end.
  for (let box: Element | null = element; box; box = box.parentElement) box.scrollTop = 10_000;
};

// Each row names the buttons that lead to the screen, in order, and then the element expected at
// its very end.
test.each<[trip: string, way: string[], role: "button" | "link", last: RegExp]>([
  ["one-way", ["You're flying on our newest plane"], "button", /^Learn more about the plane$/],
  ["partner", ["Manage my booking", "More info"], "link", /partner-airlines\.jsp$/],
])("%s, %j: the phone's own bars cover nothing at the end", async (trip, way, role, name) => {
  const size = { width: 360, height: 640 };
  const insets = { top: 32, bottom: 48 };
  const { page, context } = await openDetails(trip, { size });
  // Safe areas can't be set through the page itself, so the browser's debugging protocol, which
  // Chromium offers, has to pretend them.
  const session = await context.newCDPSession(page);
  await session.send("Emulation.setSafeAreaInsetsOverride", { insets });
  for (const label of way) await getButton(page, label).first().tap();

  const last = page.getByRole(role, { name });
  await last.evaluate(scrollToEnd);
  // An element without a box counts as lying at the lower edge: 640 + 0 is more than 592, so the
  // check fails instead of passing unnoticed.
  const { y, height } = (await last.boundingBox()) ?? { y: size.height, height: 0 };
  // The limit is 640 − 48 = 592: a button that ends at 600 would lie partly under the lower bar.
  expect(y + height).toBeLessThanOrEqual(size.height - insets.bottom);
});
