/*
 * Follows one passenger through the app on an origin that isn't a secure context, as another
 * device in the network sees it. On a single page a trip is added by hand and checked in, and then
 * a one-way flight is bought whose search is already in the stored state. The order matters for
 * the trip list, where the bought flight joins the trip added first.
 */
import { fillForm, getShown, ofForm } from "./helpers/bookingForm";
import { checkInTexts, confirmSteps, press } from "./helpers/checkInSteps";
import { getTrip } from "./helpers/getTrip";
import { openApp } from "./helpers/harness";
import { chooseFlight } from "./helpers/openSummary";
import { payOnBookingPages } from "./helpers/payOnBookingPages";
import { createSearchedState } from "./helpers/repeatSearch";
import { tapDeliberately } from "./helpers/waitOutDoubleTap";

const texts = checkInTexts["en-GB"];

test("another device in the network adds a trip, checks in and buys a flight", async () => {
  const { page } = await openApp({
    isOtherDevice: true,
    state: createSearchedState("FRA-PMI", "ONE_WAY"),
  });
  // Guards the premise: in a secure context, such as localhost, the browser offers more APIs, and
  // the steps below would prove nothing about a plain network address.
  expect(await page.evaluate(() => isSecureContext)).toBe(false);

  await page.getByTestId("tab_bar_button_travel").tap();
  await page.getByTestId("trips_view_empty_booking_add_booking_manually_button").tap();
  await fillForm(page, await getTrip("infant"));
  await tapDeliberately(page.getByTestId(ofForm("button_findflight")));
  const card = page.getByTestId("booking_card_widget_0");
  await card.getByRole("button").first().tap();

  const booking = page.getByTestId("booking_overview_details");
  await booking.getByRole("button", { name: "Check-in", exact: true }).first().tap();
  await page.getByRole("heading", { name: "Solveig Nyman" }).last().waitFor();
  await press(page, texts.continue);
  await confirmSteps(page, "en-GB");
  await page.getByRole("heading", { name: texts.success }).waitFor();
  await press(page, texts.passes);
  await page.getByRole("heading", { name: "Solveig Nyman" }).last().waitFor();
  await press(page, texts.close);
  await press(page, texts.done);
  await booking.getByRole("button", { name: texts.overview }).waitFor();
  await page.goBack();

  await chooseFlight(page);
  await tapDeliberately(getShown(page).button("Continue"));
  // The booking pages run in an iframe, so the helper gets a frame locator in place of the page.
  await payOnBookingPages(page.frameLocator("iframe"), "accepted");
  // The trip added by hand is card 0, so the bought flight is expected as card 1.
  await page.getByTestId("booking_card_widget_1").getByText("PMI").first().waitFor();
});
