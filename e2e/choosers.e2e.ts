/*
 * Tries out single controls on a page of components, one section per test: sheets, selects,
 * calendars, counters, carousels and tabs. The tests act by touch, mouse or keys and then read the
 * focus, the ARIA attributes or the position of an element, since much of what is checked here
 * can't be seen in the texts. Several wait a fixed time for a movement to end before they measure
 * or go on.
 */
import type { Page } from "playwright-core";
import { type Language, openSection, testBuild } from "./helpers/harness";
import { waitOutDoubleTap } from "./helpers/waitOutDoubleTap";

testBuild("component-page");

const open = async (section: string, language?: Language) =>
  (await openSection(section, language)).page;

const getFocusedName = (page: Page) =>
  page.evaluate(() => document.activeElement?.getAttribute("aria-label"));

test("a sheet keeps the focus inside and closes with Escape, beside it and by the back button", async () => {
  const page = await open("Sheets");
  const opener = page.getByTestId("open-3");
  const sheet = page.getByRole("dialog");

  // Functions, so that each way of closing runs in its own round, after the sheet has been opened
  // and its focus checked.
  for (const close of [
    () => page.keyboard.press("Escape"),
    () => page.touchscreen.tap(200, 40),
    () => page.goBack(),
    () => sheet.getByRole("button", { name: "Done" }).click(),
  ]) {
    await opener.click();
    await sheet.getByText("Currency 3").click();
    for (let presses = 0; presses < 12; presses += 1) {
      await page.keyboard.press("Tab");
      // The body has the focus when no element of the page has it, for instance after Tab has left
      // for the browser, so it doesn't count as outside.
      const isOutside = await page.evaluate(
        () =>
          document.activeElement !== document.body &&
          !document.activeElement?.closest("[role=dialog]"),
      );
      expect(isOutside).toBe(false);
    }
    await close();
    await sheet.waitFor({ state: "detached" });
    expect(await getFocusedName(page)).toBe("Currency: 3");
  }
});

test("a long list is searched by fast typing, without the sheet leaving its place", async () => {
  const page = await open("Selects", "de-DE");
  await page.getByTestId("country").click();
  const field = page.getByTestId("list_select_search_input");
  // Measured after the sheet has come to rest. The typing below goes to whatever has the focus, so
  // the search field must have taken it by itself.
  await page.waitForTimeout(800);
  expect((await page.getByRole("dialog").getByRole("heading").boundingBox())?.y).toBeGreaterThan(
    92,
  );

  await page.keyboard.type("schw");
  expect(await field.inputValue()).toBe("schw");
  await page.keyboard.press("Escape");
  await page.getByRole("dialog").waitFor({ state: "detached" });

  await page.getByTestId("country").click();
  expect(await field.inputValue()).toBe("schw");
  await page.getByRole("dialog").getByText("Schweiz").click();
  expect(await page.getByTestId("country_text_input").inputValue()).toBe("Schweiz");
});

test("whoever has scrolled a long list sees the first rows that a new term finds", async () => {
  const page = await open("Selects", "de-DE");
  await page.getByTestId("country").click();
  const sheet = page.getByRole("dialog");
  await sheet.getByText("Kanada").evaluate((row) => row.scrollIntoView());
  await page.getByTestId("list_select_search_input").fill("an");
  // "an" is part of Kanada and Afghanistan but not of Kenia, so its row disappears once the new
  // term has been applied.
  await sheet.getByText("Kenia").waitFor({ state: "detached" });
  const [field, first] = await Promise.all([
    page.getByTestId("list_select_search_input").boundingBox(),
    sheet.getByText("Afghanistan").boundingBox(),
  ]);
  // The first row must lie below the field, not scrolled away behind it. Without a box for the
  // field the limit is Infinity, which no row exceeds.
  expect(first?.y).toBeGreaterThan(field?.y ?? Infinity);
});

test("a day is chosen by keys and by touch, within its limits", async () => {
  const page = await open("Selects", "de-DE");
  const value = page.getByTestId("range_text_input");
  const dialog = page.getByTestId("range_modal");

  await page.getByTestId("range").focus();
  await page.keyboard.press("Enter");
  await dialog.waitFor();
  for (const key of ["PageDown", "ArrowDown", "ArrowDown", "ArrowRight"])
    await page.keyboard.press(key);
  expect(await getFocusedName(page)).toBe("Samstag, 9. Januar 2027");
  await waitOutDoubleTap(page);
  await dialog.getByRole("button", { name: "OK" }).click();
  expect(await value.inputValue()).toBe("09/01/2027");

  await value.click();
  await dialog.getByRole("button", { name: "Dezember 2026" }).tap();
  // The earliest day is 10 December: the 9th is disabled, the 10th can be tapped. The comma in the
  // pattern keeps the 19th and 29th from matching.
  expect(await dialog.getByRole("button", { name: /, 9\. Dezember/ }).isDisabled()).toBe(true);
  await dialog.getByRole("button", { name: /, 10\. Dezember/ }).tap();
  // Escape drops the day just tapped, so the field keeps the one confirmed with OK.
  await page.keyboard.press("Escape");
  await dialog.waitFor({ state: "detached" });
  expect(await value.inputValue()).toBe("09/01/2027");
});

test("a chosen year leads to a month with days to choose, and a step at its limit keeps the focus", async () => {
  const page = await open("Selects");
  await page.getByTestId("range").click();
  const dialog = page.getByTestId("range_modal");

  await dialog.getByRole("combobox").nth(1).selectOption("2027");
  // Months count from 0, so this is January 2027. The button one month back is accordingly called
  // December 2026.
  expect(await dialog.getByRole("combobox").first().inputValue()).toBe("0");

  await dialog.getByRole("button", { name: "December 2026" }).press("Enter");
  // The press leads to December, the first month with days to choose, and renames the same button
  // to November 2026. It has nowhere further to go but must still hold the focus.
  expect(await getFocusedName(page)).toBe("November 2026");
});

test("the calendar is as high for four weeks as for six", async () => {
  const page = await open("Selects");
  await page.getByTestId("day").click();
  const dialog = page.getByTestId("day_modal");
  const [month, year] = [dialog.getByRole("combobox").first(), dialog.getByRole("combobox").nth(1)];
  await year.selectOption("2027");

  const places = [];
  // In 2027 February begins on a Monday and fills exactly four weeks. May begins on a Saturday
  // and, with weeks from Monday, reaches into six. If the button below the days stays in place,
  // the height is the same.
  for (const name of ["February", "May"]) {
    await month.selectOption(name);
    places.push(await dialog.getByRole("button", { name: "OK" }).boundingBox());
  }
  expect(places[0]).toEqual(places[1]);
});

test("a double tap on a field leaves its calendar open, wherever the field stands", async () => {
  const page = await open("Selects");
  const field = page.getByTestId("leap_text_input");
  const dialog = page.getByTestId("leap_modal");
  // A slow phone hears of the second tap only when the calendar stands.
  const browser = await page.context().newCDPSession(page);
  await browser.send("Emulation.setCPUThrottlingRate", { rate: 8 });
  for (const block of ["start", "center", "end"] as const) {
    await field.evaluate((element, place) => element.scrollIntoView({ block: place }), block);
    const { x, y } = (await field.boundingBox()) ?? { x: 0, y: 0 };
    // Not one after the other: the answer to the first may take longer than a double tap.
    await Promise.all([1, 2].map(() => page.touchscreen.tap(x + 40, y + 5)));
    await waitOutDoubleTap(page);
    // The date shows two things: the calendar is still open, and the second tap hasn't chosen
    // another day in it.
    expect(await dialog.getByRole("heading").textContent()).toContain("29 Feb 1984");
    await page.touchscreen.tap(5, 5);
    await dialog.waitFor({ state: "detached" });
  }
});

test("screen readers hear values once, with hint and error, and dialogs by their heading", async () => {
  const page = await open("Selects");
  const error = "Please check your details before submitting.";
  const checkDescription = async (testID: string, description: string) => {
    // The attribute lists ids separated by spaces, and the texts are joined in that order. A hint
    // and an error give "hint|error", so a text read twice or in the wrong order fails, as does a
    // field without the attribute.
    const texts = await page.getByTestId(testID).evaluate((field) =>
      field
        .getAttribute("aria-describedby")
        ?.split(" ")
        .map((id) => document.getElementById(id)?.textContent),
    );
    expect(texts?.join("|")).toBe(description);
  };
  await checkDescription("leap", `Please select |${error}`);
  await checkDescription("germany", error);
  expect(await page.getByRole("textbox").count()).toBe(0);

  await page.getByTestId("leap").click();
  await page.getByRole("dialog", { name: "Wed, 29 Feb 1984" }).waitFor();
  await page.keyboard.press("Escape");
  await page.getByTestId("country").click();
  await page.getByRole("dialog", { name: "Country" }).waitFor();
  expect(await page.getByRole("slider").count()).toBe(0);
});

test("screen readers pass over pictures that only decorate", async () => {
  const page = await open("Pictures");
  await page.locator("img").first().waitFor();
  // Matches pictures without an alt attribute as well as those with a text in it.
  expect(await page.locator("img:not([alt=''])").count()).toBe(0);

  const drawings = await open("Illustrations");
  await drawings.locator("svg").first().waitFor();
  expect(await drawings.getByRole("img").count()).toBe(0);
});

test("a counter at its limit keeps the keyboard's focus", async () => {
  const page = await open("Choices");
  const minus = page.getByRole("button", { name: /: fewer$/ }).first();
  await minus.focus();
  await page.keyboard.press("Enter");
  await page.keyboard.press("Enter");
  // The limit is marked with aria-disabled because a button with the real disabled attribute can't
  // keep the focus.
  expect(await minus.getAttribute("aria-disabled")).toBe("true");
  expect(await getFocusedName(page)).toMatch(/: fewer$/);

  await page.keyboard.press("Tab");
  await page.keyboard.press("Enter");
  expect(await minus.getAttribute("aria-disabled")).toBeNull();
});

test("a mouse drags a carousel without pressing its cards", async () => {
  const page = await open("Carousels");
  const getShown = () => page.getByRole("group").first().getAttribute("aria-label");
  // A negative distance pulls the cards to the left and brings the next one, a positive one the
  // card before. The ten steps produce moves in between, as a hand would, and the pause lets the
  // carousel settle.
  const drag = async (distance: number) => {
    const { x, y } = (await page.getByRole("group").first().boundingBox()) ?? { x: 0, y: 0 };
    await page.mouse.move(x + 180, y + 20);
    await page.mouse.down();
    await page.mouse.move(x + 180 + distance, y + 20, { steps: 10 });
    await page.mouse.up();
    await page.waitForTimeout(800);
  };

  await drag(-150);
  expect(await getShown()).toBe("Item 2 of 4");
  await page.getByRole("button", { name: "Item 4 of 4" }).click();
  await page.waitForTimeout(800);
  expect(await getShown()).toBe("Item 4 of 4");
  await drag(150);
  expect(await getShown()).toBe("Item 3 of 4");
  // The number counts presses, so eight buttons at 0 mean that no drag was taken for one.
  expect(await page.getByText("Read more (0)").count()).toBe(8);
});

test("tabs are moved along and chosen by keys, and turn the card", async () => {
  const page = await open("Tabs");
  const shownTab = page.getByRole("tab", { name: "departure" }).nth(1);
  await shownTab.focus();
  await page.keyboard.press("ArrowRight");
  await page.keyboard.press("Space");
  await page.waitForTimeout(1000);
  expect(await shownTab.getAttribute("aria-selected")).toBe("false");
  // A press on the turned card has to arrive: its counter goes from 0 to 1.
  await page.getByRole("button", { name: "Close (0)" }).first().click();
  await page.getByRole("button", { name: "Close (1)" }).first().waitFor();
});
