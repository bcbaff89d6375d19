/*
 * Renders the manage-booking page. renderManageBooking puts the output of renderBooking into the
 * "booking" element of the layout; after a change the server sends renderBooking alone, and the
 * script replaces the content of that element. Each flight gets its card and a block per
 * passenger, whose buttons name the sheet, flight and place in data attributes. The sheets are
 * part of the same markup, so the seat maps are also up to date after a change.
 */
import { html } from "hono/html";
import { findText, type TextLanguage } from "../../../texts";
import { type Flight, findReservedSeat, getSeat, listExtras, type Trip } from "../../../trips";
import { renderFlight } from "../check-in/renderCheckIn";
import { checkInStyles } from "../check-in/styles";
import { renderLayout } from "../renderLayout";
import { renderText } from "../renderTexts";
import { labels } from "./labels";
import { canChooseSeat, isAhead } from "./offers";
import { getExtraName, renderSheets } from "./renderSheets";
import { createManageBookingScript } from "./script";
import { manageBookingStyles } from "./styles";

/** "2 x Vegan Meal, Surfboard" */
const listBooked = (trip: Trip, place: number, flight: Flight, language: TextLanguage) => {
  const codes = listExtras(trip, place, flight);
  // The set keeps the order of first appearance while the count runs over the full list: VGML,
  // SURF, VGML gives one entry with "2 x " and one without a number.
  return [...new Set(codes)]
    .map((code) => {
      const count = codes.filter((other) => other === code).length;
      return `${count > 1 ? `${count} x ` : ""}${getExtraName(code, language)}`;
    })
    .join(", ");
};

const describeSeat = (trip: Trip, place: number, flight: Flight, language: TextLanguage) => {
  const label = labels[language];
  if (trip.passengers[place]?.salutation === "INF") return label.onLap;
  const isCheckedIn = flight.checkedIn.includes(place);
  // Before the check-in only a reserved seat is named, and there may be none; afterwards it is the
  // seat that getSeat gives, as on the check-in page.
  const seat = isCheckedIn ? getSeat(flight, place) : findReservedSeat(trip, place, flight);
  return seat ? `${label.seat} ${seat}` : label.noSeat;
};

const renderPassenger = (trip: Trip, place: number, flight: Flight, language: TextLanguage) => {
  const label = labels[language];
  const passenger = trip.passengers[place];
  if (!passenger) return "";
  const name = `${passenger.firstName} ${passenger.lastName}`;
  // indexOf compares by identity, so the flight must be the very object from this trip; a copy
  // would give -1. The server finds the flight again by this number.
  const flightIndex = trip.journeys.flat().indexOf(flight);
  // The sheet must be the id of a dialog from renderSheets: "seats-1" belongs to the second flight
  // alone, while "bags" and "meals" are shared, which is why flight and place are given
  // separately.
  const open = (sheet: string, text: string) =>
    html`<button type="button" data-sheet="${sheet}" data-flight="${flightIndex}" data-place="${place}" data-who="${name}, ${flight.origin} – ${flight.destination}" aria-label="${text}, ${name}">${text}</button>`;
  // The choices disappear once the flight has left. Before that an infant is offered meals but
  // neither seat nor bag, and a checked-in passenger keeps bags and meals but loses the seat
  // button.
  return html`<div class="traveller">
<p><b>${name}</b>${flight.checkedIn.includes(place) ? html`<span class="badge">${label.checkedIn}</span>` : ""}</p>
<p>${describeSeat(trip, place, flight, language)}</p>
<p>${listBooked(trip, place, flight, language)}</p>
${
  isAhead(flight)
    ? html`<div class="choices">
${canChooseSeat(trip, place, flight) ? open(`seats-${flightIndex}`, label.seat) : ""}
${passenger.salutation === "INF" ? "" : open("bags", label.bag)}
${open("meals", label.meal)}</div>`
    : ""
}
</div>`;
};

/** All that changes with the booking. */
export const renderBooking = (trip: Trip, language: TextLanguage) => {
  const label = labels[language];
  // Flattened in the same way as for data-flight and the sheet ids, so the numbers agree.
  return html`${trip.journeys.flat().map(
    (flight) => html`<section>
${renderFlight(flight, language)}
${flight.stop ? html`<p class="hint">${label.stop} ${findText(language, `airportCities/${flight.stop.airport}`)}</p>` : ""}
${isAhead(flight) ? "" : html`<p class="hint">${label.flown}</p>`}
${trip.passengers.map((_, place) => renderPassenger(trip, place, flight, language))}
</section>`,
  )}
${renderSheets(trip, language)}`;
};

export const renderManageBooking = (trip: Trip, language: TextLanguage) => {
  const label = labels[language];
  // The page's own styles come second, so they win over the check-in's where selectors weigh the
  // same.
  return renderLayout({
    language,
    name: "manage-booking",
    title: label.title,
    ownStyles: checkInStyles + manageBookingStyles,
    script: createManageBookingScript(label),
    main: html`<h1>${label.title}</h1>
<p class="number">${label.lead} <b>${trip.bookingCode}</b></p>
<div id="booking">${renderBooking(trip, language)}</div>
<p class="toast" role="status"></p>`,
  });
};

export const renderNotFound = (language: TextLanguage) => {
  const label = labels[language];
  // Goes without the script, which expects a "booking" element that this page doesn't have.
  return renderLayout({
    language,
    name: "manage-booking",
    title: label.notFound,
    main: html`<h1>${label.notFound}</h1>
<p class="lead">${label.notFoundLead}</p>
<p>${renderText(label.notFoundHelp, language)}</p>`,
  });
};
