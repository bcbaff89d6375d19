/*
 * Fills the form that adds a booking, with the name, the booking code and then the date, which
 * goes through the date field's own calendar. The parts are found by test IDs with the prefix from
 * ofForm.
 */
import type { Page } from "playwright-core";
import { chooseInCalendar } from "./chooseInCalendar";

export const ofForm = (element: string) => `add-booking>booking-retrieval_${element}`;

/** What the passenger can reach: the wizard's other pages are there as well. */
export const getShown = (page: Page) => ({
  button: (name: string) =>
    page.getByRole("button", { name, exact: true }).filter({ visible: true }),
  field: (testID: string) => page.getByTestId(testID).filter({ visible: true }),
});

export const chooseDate = async (page: Page, testID: string, date: string) => {
  await getShown(page).field(testID).tap();
  // The calendar's test ID is that of its field followed by _modal.
  await chooseInCalendar(page.getByTestId(`${testID}_modal`), date);
};

export const fillForm = async (
  page: Page,
  trip: { lastName: string; bookingCode: string; departureDate: string },
) => {
  await page.getByTestId(ofForm("input_lastname_field")).fill(trip.lastName);
  await page.getByTestId(ofForm("input_bookingref_field")).fill(trip.bookingCode);
  await chooseDate(page, ofForm("datepicker_departuredate"), trip.departureDate);
};
