import { ofForm } from "./helpers/bookingForm";
import { checkInTexts } from "./helpers/checkInSteps";
import { type Language, openApp } from "./helpers/harness";
import { openCheckIn } from "./helpers/openCheckIn";
import { waitOutDoubleTap } from "./helpers/waitOutDoubleTap";
import { waitUntil } from "./helpers/waitUntil";

test.each<[Language, string[]]>([
  ["de-DE", ["Home", "Reisen", "Buchen", "Postfach", "Mehr"]],
  ["en-GB", ["Home", "Travel", "Book", "Inbox", "More"]],
])("%s: the browser's back button returns from any tab to the first", async (language, tabs) => {
  const { page } = await openApp({ language });
  await page.getByRole("tablist").waitFor();
  const texts = await page.getByRole("tab").allInnerTexts();
  // The number of unread messages stands above the inbox's name.
  expect(texts.map((text) => text.split("\n").at(-1))).toEqual(tabs);

  for (const name of tabs.slice(1)) {
    await page.getByRole("tab", { name }).tap();
    await page.getByRole("tab", { name, selected: true }).waitFor();
  }
  await page.evaluate(() => history.back());
  await page.getByRole("tab", { name: tabs[0], selected: true }).waitFor();
});

test("the back button closes what lies over a tab; pressed again, the tab goes to its top", async () => {
  const { page } = await openApp({ size: { width: 360, height: 500 } });
  const isOpen = (name: string) => page.getByRole("tab", { name, selected: true }).waitFor();

  await page.getByRole("tab", { name: "Travel" }).tap();
  const openModal = async (opener: string) => {
    await page.getByRole("button", { name: opener, exact: true }).tap();
    await page.getByRole("heading", { name: "Add booking" }).waitFor();
  };
  await openModal("Add");
  await page.goBack();
  await isOpen("Travel");
  await openModal("Add booking manually");
  await page.getByRole("button", { name: "Back" }).last().tap();
  await isOpen("Travel");

  await page.getByRole("tab", { name: "More" }).tap();
  await page.getByTestId("more_screen_consent").tap();
  await page.getByRole("dialog").getByRole("switch").first().waitFor();
  await page.goBack();
  await page.getByRole("dialog").waitFor({ state: "detached" });
  await isOpen("More");

  const menu = page.getByTestId("tab_screen_more");
  const getOffset = () => menu.evaluate(({ scrollTop }) => scrollTop);
  expect(await getOffset()).toBeGreaterThan(0);
  await page.getByRole("tab", { name: "More" }).tap();
  await waitUntil(async () => (await getOffset()) === 0);
});

test("a new screen's heading takes the focus, and going back returns it to the control that led on", async () => {
  const { page } = await openCheckIn("infant");
  const { confirmations, continue: goOn } = checkInTexts["en-GB"];
  const whenFocused = (role: "heading" | "button" | "textbox", name: string) =>
    page.getByRole(role, { name, exact: true }).and(page.locator(":focus")).waitFor();
  const pressFocused = async () => {
    await waitOutDoubleTap(page);
    await page.keyboard.press("Enter");
  };

  await whenFocused("heading", "Personal data");
  await page.getByRole("button", { name: goOn, exact: true }).focus();
  await pressFocused();
  await whenFocused("heading", confirmations[0] ?? "");
  await page.goBack();
  await whenFocused("button", goOn);
  await page.goBack();
  await whenFocused("button", "Check-in");
});

test("a field that a new screen opens with keeps the focus; a tab's button does, too", async () => {
  const { page } = await openApp();
  const book = page.getByRole("tab", { name: "Book" });
  await book.tap();
  await book.and(page.locator(":focus")).waitFor();
  await page.getByRole("button", { name: "Book a flight", exact: true }).tap();
  await page.getByTestId("departure_search_input").and(page.locator(":focus")).waitFor();
  await waitOutDoubleTap(page);
  expect(
    await page.getByTestId("departure_search_input").evaluate((field) => field.matches(":focus")),
  ).toBe(true);
});

test("whoever touches sees no ring around the control that a text field gives the focus back to", async () => {
  const { page } = await openApp({ trips: ["infant"] });
  await page.getByTestId("tab_bar_button_travel").tap();
  const add = page.getByTestId("trips_view_add_booking_button");
  await add.tap();
  const name = page.getByTestId(ofForm("input_lastname_field"));
  await name.tap();
  await page.keyboard.type("Nyman");
  await page.goBack();
  await add.and(page.locator(":focus")).waitFor();
  expect(await add.evaluate((button) => button.matches(":focus-visible"))).toBe(false);
});
