/*
 * Drives the form for adding a booking by hand and follows each trip until the app shows it. One
 * test runs into refused and failing searches before one succeeds, one adds a trip already flown,
 * and one has the passenger describe a trip from a tour operator. The tests open an app page of
 * their own, reach the form through openForm and fill it with data from getTrip. Failures are
 * arranged beforehand with control, and what was sent is read back with getRequests, so the
 * request record has to be cleared right before the press that counts.
 */
import type { Locator, Page } from "playwright-core";
import { chooseDate, fillForm, getShown, ofForm } from "./helpers/bookingForm";
import { chooseFromList } from "./helpers/chooseFromList";
import { describeFocusedField } from "./helpers/focusedField";
import { getTrip } from "./helpers/getTrip";
import { control, openApp } from "./helpers/harness";
import { holdAnswers } from "./helpers/holdAnswers";
import { getRequests } from "./helpers/requests";
import { waitOutDoubleTap } from "./helpers/waitOutDoubleTap";

/**
 * A press that follows the last one too closely counts as its second half. Without the wait the
 * search might not start, and the test would wait for a message that doesn't come.
 */
const pressAgain = async (button: Locator) => {
  await waitOutDoubleTap(button.page());
  await button.tap();
};

/**
 * Counts on no trip having been added yet, because the button belongs to the empty trips view.
 */
const openForm = async (page: Page) => {
  await page.getByTestId("tab_bar_button_travel").tap();
  await page.getByTestId("trips_view_empty_booking_add_booking_manually_button").tap();
};

test("a booking is found by its code, whatever went wrong before", async () => {
  const { page } = await openApp({ language: "de-DE", size: { width: 360, height: 640 } });
  const trip = await getTrip("partner");
  const search = page.getByTestId(ofForm("button_findflight"));
  await openForm(page);

  await search.tap();
  await page.getByText("Bitte geben Sie mindestens 1 Zeichen ein.").waitFor();
  await page.getByText(/hat zu wenige Zeichen/).waitFor();
  await page.getByText("Bitte wählen Sie das Abflugdatum aus.").waitFor();
  // A refused search moves the focus to the first field with an error, and the message is part of
  // what is read out there. Once both texts are filled in, the same press has to lead to the date.
  expect(await describeFocusedField(page)).toBe(
    "Texteingabe für Nachname: Bitte geben Sie mindestens 1 Zeichen ein.",
  );

  await page.getByTestId(ofForm("input_lastname_field")).fill(trip.lastName);
  await page.getByTestId(ofForm("input_bookingref_field")).fill(trip.bookingCode);
  await pressAgain(search);
  expect(await describeFocusedField(page)).toMatch(/Abflugdatum: Bitte wählen Sie/);

  await fillForm(page, { ...trip, lastName: "Unbekannt" });
  await pressAgain(search);
  await page.getByText(/^Wir können Ihre Buchung leider nicht finden/).waitFor();

  await control("PUT", "faults", [{ path: "/api/booking", drop: true }]);
  await page.getByTestId(ofForm("input_lastname_field")).fill(trip.lastName);
  // The blanks around the code are meant to be dropped: the field is expected to show the bare
  // code after the failed search, and the last request has to carry it that way, too.
  await page.getByTestId(ofForm("input_bookingref_field")).fill(` ${trip.bookingCode} `);
  await pressAgain(search);
  await page.getByText(/^Wir können Ihre Buchung gerade nicht abrufen/).waitFor();
  const fields = ["input_lastname_field", "input_bookingref_field"].map((field) =>
    page.getByTestId(ofForm(field)).inputValue(),
  );
  expect(await Promise.all(fields)).toEqual([trip.lastName, trip.bookingCode]);

  // Holding the answer back keeps the first search under way while the second tap of the double
  // tap arrives. The single reference expected at the end proves that just one request went out.
  const release = await holdAnswers("/api/booking");
  await waitOutDoubleTap(page);
  await control("DELETE", "requests");
  await search.dblclick();
  await release();
  await page.getByText("Buchung hinzugefügt").waitFor();
  await page.getByTestId("booking_card_widget_0").getByText(trip.bookingCode).first().waitFor();
  const requests = await getRequests("/api/booking");
  expect(requests.map(({ query }) => query.bookingReference)).toEqual([trip.bookingCode]);
});

test("a trip that is long over is found in the flight history", async () => {
  const { page } = await openApp();
  await openForm(page);
  await fillForm(page, await getTrip("flown"));
  await page.getByTestId(ofForm("button_findflight")).tap();
  await page.getByText("You have 1 booking").waitFor();
  // The flown trip counts as a booking, yet the travel tab must still report no upcoming flights.
  await page.goBack();
  await page.getByText("Flight History").waitFor();
  await page.getByTestId("tab_bar_button_travel").tap();
  await page.getByText("No upcoming flights").waitFor();
});

test("a tour operator's passenger describes the trip, and it is added", async () => {
  const { page } = await openApp({ size: { width: 360, height: 640 } });
  const { button, field } = getShown(page);
  const trip = await getTrip("tour-operator");
  await openForm(page);
  await fillForm(page, trip);
  await chooseFromList(page, "Tour operator (Optional)", "solen", "Solenta Reisen");

  const search = page.getByTestId(ofForm("button_findflight"));
  // Even with the connection dropped the search leads on to the next step, and the message is
  // found on the form after going back. This fault has no limit of times, so it is taken away
  // before the next search.
  await control("PUT", "faults", [{ path: "/api/booking", drop: true }]);
  await search.tap();
  await button("Continue").waitFor();
  await page.goBack();
  await page.getByText(/^We can’t get your booking just now/).waitFor();
  await control("PUT", "faults", []);
  await pressAgain(search);

  await button("Continue").tap();
  expect(await field("text-input-error").count()).toBe(3);
  expect(await describeFocusedField(page)).toMatch(/Departure airport city: Please enter$/);
  await chooseFromList(page, "Departure airport city", "fra", "Frankfurt (FRA)");
  await chooseFromList(page, "Arrival airport city", "rho", "Rhodes (RHO)");
  // What an input holds is not text of the page, so getByText can't find it. The flight has to
  // appear by itself once both airports are chosen.
  await page.waitForFunction(() =>
    [...document.querySelectorAll("input")].some(({ value }) => value === "05:55 QV1688"),
  );
  await button("Continue").tap();
  await page.locator(":focus").getByRole("heading", { name: "Return data" }).waitFor();

  const dayOfReturn = new Date(trip.departureDate);
  // setDate carries over the end of a month: five days after 28 June is 3 July.
  dayOfReturn.setDate(dayOfReturn.getDate() + 5);
  await chooseDate(page, "return_date", dayOfReturn.toISOString().slice(0, 10));
  await page.waitForFunction(() =>
    [...document.querySelectorAll("input")].some(({ value }) => value === "11:10 QV1689"),
  );
  await button("Continue").tap();

  await pressAgain(button("Continue"));
  expect(await describeFocusedField(page)).toBe("Salutation: Please enter");
  for (const [firstName, next] of [
    ["Björn", "Add another passenger"],
    ["Ylva", "Continue"],
  ] as const) {
    await page.getByRole("combobox").filter({ visible: true }).first().selectOption("Mr");
    await field("firstname_field").fill(firstName);
    await field("lastname_field").fill(trip.lastName);
    // A double tap must neither add an empty passenger nor set off the checks of the next form.
    await button(next).dblclick();
    expect(await field("text-input-error").count()).toBe(0);
  }

  await control("PUT", "faults", [{ path: "/api/serviceBooking", status: 500, times: 1 }]);
  await button("Yes").tap();
  await page.getByRole("dialog", { name: "Ups, something went wrong." }).waitFor();
  await button("OK").tap();
  await control("DELETE", "requests");
  await pressAgain(button("Yes"));

  await page.getByTestId("booking_card_widget_0").getByText(trip.bookingCode).first().waitFor();
  expect(await page.getByTestId(ofForm("button_findflight")).count()).toBe(0);
  const [request] = await getRequests("/api/serviceBooking");
  // Further properties are ignored, but the lists must have exactly these lengths. The flight
  // shown as "QV1688" is sent as "1688".
  expect(request?.body).toMatchObject({
    flights: [{ flightNumber: "1688" }, { flightNumber: "1689" }],
    pax: [{ firstName: "Björn" }, { firstName: "Ylva" }],
  });
});
