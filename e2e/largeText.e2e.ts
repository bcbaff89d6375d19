import { dragByFinger } from "./helpers/dragByFinger";
import { findCutTexts } from "./helpers/findCutTexts";
import { findSqueezedTexts } from "./helpers/findSqueezedTexts";
import { openApp } from "./helpers/harness";
import { createSearchedState, repeatSearch } from "./helpers/repeatSearch";
import { waitOutDoubleTap } from "./helpers/waitOutDoubleTap";

const view = { language: "de-DE", size: { width: 360, height: 640 }, textScale: 1.3 } as const;

test("larger text finds room in buttons and cells, and breaks no word", async () => {
  const { page } = await openApp({ ...view, trips: ["checked-in", "family"] });
  const expectRoom = async () => expect(await findSqueezedTexts(page)).toEqual([]);
  const openTab = (name: string) => page.getByRole("tab", { name }).tap();

  await page.getByTestId("home").getByText("Gate", { exact: false }).first().waitFor();
  await expectRoom();
  await openTab("Reisen");
  await page.getByTestId("booking_card_widget_0").getByRole("button").first().tap();
  await page.getByTestId("booking_overview_details").waitFor();
  await expectRoom();
  await openTab("Buchen");
  await page.getByTestId("search_widget_form").waitFor();
  await expectRoom();
  await openTab("Mehr");
  await page.getByRole("menuitem", { name: /Datenschutzeinstellungen/ }).tap();
  const privacy = page.getByRole("dialog");
  await privacy.getByRole("switch").first().waitFor();
  expect(await findCutTexts(page, "[role=dialog]")).toEqual([]);
  await privacy.getByRole("button", { name: "Schließen" }).tap();
  await page.setViewportSize({ width: 320, height: 640 });
  await page.getByTestId("more_screen_boarding_passes").tap();
  await page.getByText("Reiseklasse").first().waitFor();
  await expectRoom();
});

test("a sheet that larger text makes too long for the screen scrolls to its button", async () => {
  const { page } = await openApp({ ...view, trips: ["checked-in"] });
  await page.getByRole("tab", { name: "Mehr" }).tap();
  await page.getByTestId("more_screen_boarding_passes").tap();
  // The top card may still move until the covered one is drawn, too.
  await page.getByText("Weitere Informationen").nth(1).tap();
  const done = page.getByRole("dialog").getByRole("button", { name: "Fertig" });
  await waitOutDoubleTap(page);
  await dragByFinger(page, { x: 180, y: 500 }, { x: 180, y: 200 });
  await page.waitForFunction(
    (button) => button && button.getBoundingClientRect().bottom <= innerHeight,
    await done.elementHandle(),
  );
});

test("larger text breaks no word of what a fare includes", async () => {
  const { page } = await openApp({ ...view, state: createSearchedState() });
  await repeatSearch(page);
  await page.getByTestId("flight_card_widget_0_cta").tap();
  await page.getByTestId("tariff_widget_type_economy_lm_details").tap();
  await page.getByRole("dialog").getByText("Ausgeschlossen").first().waitFor();
  expect(await findSqueezedTexts(page)).toEqual([]);
});
