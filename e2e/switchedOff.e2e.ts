/*
 * Switches five features off in the configuration, then walks through the screens that lead to
 * them and expects the matching message at each. Buttons go through expectMessage, which leaves
 * the screen free for the next check, while the entry for baggage reports is checked by its text
 * alone. The configuration has to be patched before the first app opens. The walk runs once in
 * German on a small screen and once in English on a larger one.
 */
import type { Page } from "playwright-core";
import { interfaceTexts as german } from "../src/i18n/resources/de/interfaceTexts";
import { interfaceTexts as english } from "../src/i18n/resources/en/interfaceTexts";
import { findCutTexts } from "./helpers/findCutTexts";
import { control, type Language, openApp } from "./helpers/harness";
import { openDetails } from "./helpers/openDetails";
import { openSummary } from "./helpers/openSummary";
import { tapDeliberately, waitOutDoubleTap } from "./helpers/waitOutDoubleTap";

/** Several passengers, one after the other. */

const openPassengers = (page: Page) =>
  page.getByRole("tab", { name: /^(Passagiere|Passengers)$/ }).tap();

test.each<[Language, { width: number; height: number }]>([
  ["de-DE", { width: 360, height: 640 }],
  ["en-GB", { width: 412, height: 915 }],
])("%s: whatever leads to a feature that is switched off says so", async (language, size) => {
  const { general } = language === "de-DE" ? german : english;
  const names = ["mmb", "oci", "flight_search", "apis", "report_baggage"];
  const switches = Object.fromEntries(names.map((name) => [name, false]));
  // The switches travel as a JSON text inside the configuration, such as
  // {"mmb":false,"oci":false}, not as a nested object.
  await control("PATCH", "config", { feature_switches: JSON.stringify(switches) });

  const expectMessage = async (page: Page, label: string, message: string) => {
    // A label can occur more than once in the page, also in hidden parts, so the first visible
    // button is taken.
    await tapDeliberately(
      page.getByRole("button", { name: label, exact: true }).filter({ visible: true }).first(),
    );
    const alert = page.getByRole("alertdialog", { name: general.alert });
    await alert.getByText(message, { exact: true }).waitFor();
    expect(await findCutTexts(page, "[role=alertdialog]")).toEqual([]);
    await waitOutDoubleTap(page);
    await alert.getByRole("button").tap();
    // The next call looks for an alert of the same name and could otherwise find this one while it
    // is closing.
    await alert.waitFor({ state: "detached" });
  };

  // Expected texts come from the app's own resources, so new wording doesn't break the test, but a
  // renamed key does.
  const noCheckIn = general["unhandled_navigate_booking-detail>legacy-online-checkin"];
  const { page: booking } = await openDetails("no-pass", { language, size });
  const noChange = general["unhandled_navigate_booking-detail>flight-details"];
  await expectMessage(booking, general.manage_booking, noChange);
  await expectMessage(booking, general.msg_checkin, noCheckIn);
  await openPassengers(booking);
  await expectMessage(booking, general.msg_checkin, noCheckIn);
  await booking.getByTestId("tab_bar_button_home").tap();
  // The home tab must give the same answer as the booking's details and its passengers.
  await expectMessage(booking, general.msg_checkin, noCheckIn);

  const noPassengerData = general["unhandled_navigate_apis>entry"];
  // Two different buttons, each with a trip of its own, have to end in the same message.
  for (const [trip, label] of [
    ["far-away", general.add_apis],
    ["sister-airline", general.enter_contact_data],
  ] as const) {
    const { page } = await openDetails(trip, { language, size });
    await openPassengers(page);
    await expectMessage(page, label, noPassengerData);
    await page.getByTestId("tab_bar_button_home").tap();
    await expectMessage(page, label, noPassengerData);
  }

  const { page: more } = await openApp({ language, size });
  await more.getByTestId("tab_bar_button_more").tap();
  await more.getByTestId("more_screen_baggage_report").tap();
  await more.getByText(general["unhandled_navigate_baggage-report"]).waitFor();

  const { page: summary } = await openSummary({ language, size });
  const noPurchase = general["unhandled_navigate_flight-search-and-book>legacy-book-webview"];
  await expectMessage(summary, general.continue, noPurchase);
});
