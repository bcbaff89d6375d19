/*
 * Follows stored bookings through the travel tab: how their cards look, how they are removed, what
 * a refresh does to them, and where a flown trip goes. The tests start with trips handed to
 * openApp, so no booking has to be entered by hand. Service faults are set before the app opens,
 * because its start already asks for the bookings. Cards are addressed by their place in the list,
 * counted from zero.
 */
import type { Page } from "playwright-core";
import { findCutTexts } from "./helpers/findCutTexts";
import { control, type Language, openApp } from "./helpers/harness";
import { waitForRequests } from "./helpers/requests";
import { waitUntilStored } from "./helpers/waitUntilStored";

const BOOKING_SERVICE = "/api/booking";

const getCard = (page: Page, index = 0) => page.getByTestId(`booking_card_widget_${index}`);
const getButton = (page: Page, name: string) => page.getByRole("button", { name, exact: true });

const openTravelTab = (page: Page) => page.getByTestId("tab_bar_button_travel").tap();

test.each<[Language, { width: number; height: number }, string, string]>([
  ["de-DE", { width: 360, height: 640 }, "Rückflug", "Hinflug"],
  ["en-GB", { width: 412, height: 915 }, "Inbound", "Outbound"],
])("%s: cards of stored bookings show the way out and back", async (...given) => {
  const [language, size, inbound, outbound] = given;
  const { page } = await openApp({ language, size, trips: ["far-away", "partner", "family"] });
  await openTravelTab(page);
  // Index 2 is the third card, so all three trips are on the screen before the first is examined.
  await getCard(page, 2).waitFor();

  const card = getCard(page);
  const origin = card.getByTestId("text_flightsummaryitem_originairportcode");
  // The card may also hold airport codes in hidden parts, so the visible ones are filtered before
  // the first is read.
  expect(await origin.filter({ visible: true }).first().textContent()).toBe("FRA");
  await card.getByRole("tab", { name: inbound }).tap();
  await card.getByRole("tab", { name: inbound, selected: true }).waitFor();
  await card.getByRole("tab", { name: outbound, disabled: false }).waitFor();
  expect(await findCutTexts(page)).toEqual([]);

  // Scrolling to this button moves the list, so that a tap on the tab already open has something
  // to undo: it must bring the list back to its top.
  await page.getByTestId("trips_view_add_booking_button").scrollIntoViewIfNeeded();
  await page.getByTestId("tab_bar_button_travel").tap();
  await page.waitForFunction(
    () => document.querySelector("[data-testid=tab_screen_travel]")?.scrollTop === 0,
  );
});

test("a booking leaves the app only after a yes, and then for good", async () => {
  const { page } = await openApp({ language: "de-DE", trips: ["one-way"] });
  await openTravelTab(page);
  const askForRemoval = async () => {
    await getButton(page, "Buchungsoptionen").tap();
    await getButton(page, "Buchung entfernen").tap();
    await page.getByRole("alertdialog", { name: "Sicher löschen?" }).waitFor();
  };

  await askForRemoval();
  await getButton(page, "Abbrechen").tap();
  // Asking again works only if the cancelled removal has left the booking and its options in
  // place.
  await askForRemoval();
  await getButton(page, "Ja").tap();
  await page.getByText("Keine bevorstehenden Flüge").waitFor();

  // "[]" is the exact text of an empty list. A reload before it is written could bring the old
  // booking back and fail the test for the wrong reason.
  await waitUntilStored(page, (texts) => texts["root/bookings/data"] === "[]");
  await page.reload();
  await openTravelTab(page);
  await page.getByText("Keine bevorstehenden Flüge").waitFor();
});

test("a failed refresh leaves the cards as they were", async () => {
  await control("PUT", "faults", [{ path: BOOKING_SERVICE, drop: true }]);
  const { page } = await openApp({ trips: ["one-way"] });
  await openTravelTab(page);
  // Until the refresh has been tried, the card proves nothing about how a failure is handled.
  await waitForRequests(BOOKING_SERVICE);
  await getCard(page).getByText("Las Vegas").waitFor();
  expect(await page.getByRole("alertdialog").count()).toBe(0);
});

test("a refresh that finds a booking cancelled shows it on its card", async () => {
  const { page } = await openApp({ trips: ["cancelled"] });
  await waitForRequests(BOOKING_SERVICE);
  await page.reload();
  await openTravelTab(page);
  await getCard(page).getByText("Booking has been cancelled").waitFor();
});

test("a trip that is long over lies in the flight history, until it is removed there", async () => {
  const { page } = await openApp({ trips: ["flown"] });
  await openTravelTab(page);
  await page.getByText("No upcoming flights").waitFor();

  await page.getByTestId("tab_bar_button_more").tap();
  await page.getByText("Flight History").tap();
  await page.getByText("You have 1 booking").waitFor();
  // The place name can stand on the card several times, so hidden ones are dropped and the last
  // visible one is tapped.
  await getCard(page).getByText("Gran Canaria").filter({ visible: true }).last().tap();
  await getButton(page, "Booking options").tap();
  // The whole list is compared in order, so an additional option for a flown trip would fail here
  // as well.
  expect(await page.getByRole("dialog").getByRole("button").allInnerTexts()).toEqual([
    "Cancel",
    "Remove booking",
  ]);
  await getButton(page, "Remove booking").tap();
  await getButton(page, "Yes").tap();
  // The count must fall from 1 to 0 in the open view, without a reload.
  await page.getByText("You have 0 bookings").waitFor();
});
