/*
 * Builds the HTML of the check-in page on the server. renderCheckIn picks the open flights of a
 * trip and hands them to renderSteps, which puts together the flight cards, the passenger rows
 * and, where they apply, the passport and goods sections. The ids, names and classes in this
 * markup are what the script from createCheckInScript looks up in the browser, so the two have to
 * change together. renderBookingSearch draws the form that asks for a booking instead, and
 * renderFlight also serves the manage-booking page.
 */
import { UTCDate } from "@date-fns/utc";
import { format } from "date-fns";
import { de } from "date-fns/locale/de";
import { enGB } from "date-fns/locale/en-GB";
import { html } from "hono/html";
import { stations } from "../../../network";
import { findText, type TextLanguage } from "../../../texts";
import { type Flight, getOpenFlights, getSeat, type Trip } from "../../../trips";
import { renderLayout } from "../renderLayout";
import { labels } from "./labels";
import { createCheckInScript } from "./script";
import { checkInStyles } from "./styles";

/**
 * German puts a full stop after the day: "Freitag, 3. Mai" against "Friday, 3 May".
 */
const dateFormats = {
  de: { pattern: "EEEE, d. MMMM", locale: de },
  en: { pattern: "EEEE, d MMMM", locale: enGB },
};

const formatDay = (time: string, language: TextLanguage) => {
  // Drops the clock time and reads the date as midnight UTC, so the server's time zone can't shift
  // the day: "2024-05-03T23:40" becomes "2024-05-03T00:00Z" and prints as 3 May.
  const { pattern, locale } = dateFormats[language];
  return format(new UTCDate(`${time.slice(0, 10)}T00:00Z`), pattern, { locale });
};

export const renderFlight = (flight: Flight, language: TextLanguage) => {
  // Cuts the clock time out of the ISO string as it is written, without converting zones:
  // "2024-05-03T18:25" gives "18:25".
  const end = (airport: string, time: string) =>
    html`<div><strong>${time.slice(11, 16)}</strong><small>${airport}</small>${findText(language, `airportCities/${airport}`)}</div>`;
  return html`<div class="flight">
<p><span>${formatDay(flight.departure, language)}</span><span>${flight.carrier} ${flight.flightNumber}</span></p>
<div class="route">${end(flight.origin, flight.departure)}
<svg width="36" height="12" viewBox="0 0 36 12" aria-hidden="true"><path d="M1 6h33M29 1l5 5-5 5" fill="none" stroke="currentColor" stroke-width="1.5"/></svg>
${end(flight.destination, flight.arrival)}</div>
</div>`;
};

const renderPassengers = ({ passengers }: Trip, flights: Flight[], language: TextLanguage) => {
  const label = labels[language];
  return passengers.map(({ firstName, lastName, salutation }, index) => {
    // Any salutation other than these two counts as an adult.
    const kind = salutation === "CHD" || salutation === "INF" ? label[salutation] : label.adult;
    // The set folds equal seats, so 14A on both flights reads "14A", while 14A and 15C read "14A,
    // 15C".
    const seats = [...new Set(flights.map((flight) => getSeat(flight, index)))].join(", ");
    const name = `${firstName} ${lastName}`;
    // Somebody checked in on one of two flights still gets a checkbox; the badge needs all of
    // them. The checkbox value is the index in trip.passengers, which the script sends back as a
    // number.
    return flights.every(({ checkedIn }) => checkedIn.includes(index))
      ? html`<div class="row"><span><b>${name}</b><small>${label.seat} ${seats}</small></span><span class="badge">${label.checkedIn}</span></div>`
      : html`<label class="row"><input type="checkbox" name="passenger" value="${index}" checked><span><b>${name}</b><small>${kind}</small></span></label>`;
  });
};

/**
 * A destination that isn't among the stations counts as outside the USA. The origin plays no part.
 */
const leadsToUsa = ({ destination }: Flight) =>
  stations.find(({ id }) => id === destination)?.country === "US";

const renderCamera = (language: TextLanguage) => {
  const label = labels[language];
  // The button starts hidden and the status empty, because the script fills both in when the app
  // reports itself.
  return html`<section id="camera"><h2>${label.passport}</h2>
<p>${label.passportLead}</p>
<p role="status"></p>
<button type="button" hidden>${label.useCamera}</button></section>`;
};

const renderGoods = (language: TextLanguage) => {
  const label = labels[language];
  // While this box is on the page and not ticked, the script refuses to send the form.
  return html`<section><h2>${label.goods}</h2>
<p>${label.goodsLead}</p>
<label class="row"><input type="checkbox" name="no-goods"><span>${label.noGoods}</span></label></section>`;
};

const renderSteps = (trip: Trip, flights: Flight[], language: TextLanguage) => {
  const label = labels[language];
  // When everybody is checked in on every open flight, there are no checkboxes and no goods
  // question, and the form just leads to the passes.
  const isAnybodyLeft = trip.passengers.some((_, index) =>
    flights.some(({ checkedIn }) => !checkedIn.includes(index)),
  );
  // Both states are delivered at once: the script hides "steps" and shows "done" after a
  // successful answer, without loading another page.
  return html`<div id="steps">
<h1>${label.title}</h1>
${flights.map((flight) => renderFlight(flight, language))}
<form id="check-in">
<fieldset><h2>${label.who}</h2>${renderPassengers(trip, flights, language)}</fieldset>
${flights.some(leadsToUsa) ? renderCamera(language) : ""}
${isAnybodyLeft ? renderGoods(language) : ""}
<p class="notice" role="alert"></p>
<button class="main">${label.toPasses}</button>
</form>
</div>
<div id="done" class="done" role="status" hidden>
<svg width="72" height="72" viewBox="0 0 72 72" aria-hidden="true"><circle cx="36" cy="36" r="36" fill="#f8ac00"/><path d="M22 37l10 10 19-21" fill="none" stroke="#111" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/></svg>
<h1>${label.done}</h1>
<p>${label.doneLead}</p>
<p id="no-pass">${label.noPass}</p>
</div>`;
};

/** The booking's check-in, with everybody chosen who isn't checked in yet. */
export const renderCheckIn = (trip: Trip, language: TextLanguage) => {
  const label = labels[language];
  const flights = getOpenFlights(trip);
  // The script goes along even when there are no flights and so no form, which is why it tests for
  // the form and the camera section before using them.
  return renderLayout({
    language,
    name: "check-in",
    title: label.title,
    ownStyles: checkInStyles,
    script: createCheckInScript(label),
    main:
      flights.length > 0
        ? renderSteps(trip, flights, language)
        : html`<h1>${label.title}</h1><p class="lead">${trip.isCheckInClosed ? label.closed : label.notOpen}</p>`,
  });
};

/** Asks for a booking, after a first try that found none with a word about it. */
export const renderBookingSearch = (language: TextLanguage, wanted: Record<string, string>) => {
  const label = labels[language];
  // One filled value is enough to count as an earlier try. Both are put back into the fields, so
  // that a typing error can be corrected.
  const { id = "", surname = "" } = wanted;
  return renderLayout({
    language,
    name: "check-in",
    title: label.title,
    ownStyles: checkInStyles,
    main: html`<h1>${label.title}</h1>
<p class="lead">${label.findLead}</p>
${id || surname ? html`<p class="notice" role="alert">${label.notFound}</p>` : ""}
<form>
<label class="field">${label.bookingCode}<input name="id" value="${id}" required autocapitalize="characters" autocomplete="off"></label>
<label class="field">${label.lastName}<input name="surname" value="${surname}" required autocomplete="family-name"></label>
<button class="main">${label.find}</button>
</form>`,
  });
};
