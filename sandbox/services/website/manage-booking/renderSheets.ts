/*
 * Builds the dialogs in which a seat, a bag or a meal is picked. Each flight still ahead has a
 * seat sheet of its own, while one sheet for bags and one for meals serve all flights and
 * passengers. So a sheet doesn't know whom it is for: the script writes the name into it on
 * opening and takes flight and place from the button that was pressed. It tells the choices apart
 * by data-seat and data-extra.
 */
import { html } from "hono/html";
import { type TextLanguage, textClusters } from "../../../texts";
import {
  type ExtraCode,
  type Flight,
  getSeat,
  isSeatFree,
  listSeatRows,
  type Trip,
} from "../../../trips";
import { labels } from "./labels";
import { bags, isAhead, meals } from "./offers";

type Markup = ReturnType<typeof html>;

/**
 * Tries the two text clusters in turn and falls back to the bare code, so an extra without a text
 * still has a name.
 */
export const getExtraName = (code: ExtraCode, language: TextLanguage) =>
  textClusters[language].SSR[code] ?? textClusters[language].INSURANCE[code] ?? code;

interface Sheet {
  /**
   * Has to equal the data-sheet of the buttons that open it; the heading's id is derived from it
   * too.
   */
  id: string;
  title: string;
  /** Stays in sight while the content scrolls. */
  head?: Markup;
  content: Markup;
}

/** Slides up from the lower edge; the script says for whom. */
const renderSheet = ({ id, title, head, content }: Sheet, language: TextLanguage) =>
  html`<dialog id="${id}" aria-labelledby="${id}-title">
<header><h2 id="${id}-title">${title}</h2><p class="who"></p>${head}
<button type="button" class="close" aria-label="${labels[language].close}">×</button></header>
<p class="notice" role="alert"></p>
${content}
</dialog>`;

/** Seats of the trip's own passengers carry their initials. */
const renderSeat = (trip: Trip, flight: Flight, seat: string) => {
  // Infants are passed over, as they sit on a lap and must not appear as holder of a seat. Without
  // a holder the result is -1, and the names below stay empty.
  const holder = trip.passengers.findIndex(
    ({ salutation }, place) => salutation !== "INF" && getSeat(flight, place) === seat,
  );
  const { firstName = "", lastName = "" } = trip.passengers[holder] ?? {};
  // A seat nobody of this trip holds can be pressed if it is free. One held by a passenger of the
  // trip is disabled as well, but has data-holder instead of data-seat, by which the script
  // highlights the seat of the person choosing.
  return holder < 0
    ? html`<button type="button" data-seat="${seat}" aria-label="${seat}" ${isSeatFree(trip, flight, seat) ? "" : "disabled"}></button>`
    : html`<button type="button" data-holder="${holder}" aria-label="${seat}, ${firstName} ${lastName}" disabled>${firstName.charAt(0)}${lastName.charAt(0)}</button>`;
};

/**
 * The row number is read from the first seat, "14A" giving 14, and stands in the aisle between the
 * first three seats and the rest.
 */
const renderSeatMap = (trip: Trip, flight: Flight) =>
  html`<div class="cabin">${listSeatRows().map((seats) => {
    const drawn = seats.map((seat) => renderSeat(trip, flight, seat));
    const row = Number.parseInt(seats[0] ?? "", 10);
    return html`<div class="seats">${drawn.slice(0, 3)}<span aria-hidden="true">${row}</span>${drawn.slice(3)}</div>`;
  })}</div>`;

const renderLegend = (language: TextLanguage) => {
  const label = labels[language];
  // The empty span holds the place of the row number, so the letters line up with the seats below.
  return html`<p class="legend"><span><i></i>${label.free}</span><span><i class="own"></i>${label.own}</span><span><i class="taken"></i>${label.taken}</span></p>
<p class="seats" aria-hidden="true"><span>A</span><span>B</span><span>C</span><span></span><span>D</span><span>E</span><span>F</span></p>`;
};

/**
 * With an empty detail the && yields the empty string and no small line is drawn, as for the
 * meals.
 */
const renderOffers = (codes: readonly ExtraCode[], language: TextLanguage, detail = "") =>
  html`<div class="offers">${codes.map(
    (code) =>
      html`<button type="button" data-extra="${code}"><span>${getExtraName(code, language)}${detail && html`<small>${detail}</small>`}</span></button>`,
  )}</div>`;

export const renderSheets = (trip: Trip, language: TextLanguage) => {
  const label = labels[language];
  // Flights that have left give an empty list, but the index still counts them: if flight 0 is
  // gone, the next sheet is "seats-1", as its button expects.
  const sheets: Sheet[] = [
    ...trip.journeys.flat().flatMap((flight, index) =>
      isAhead(flight)
        ? {
            id: `seats-${index}`,
            title: label.seatTitle,
            head: renderLegend(language),
            content: renderSeatMap(trip, flight),
          }
        : [],
    ),
    { id: "bags", title: label.bagTitle, content: renderOffers(bags, language, label.weight) },
    { id: "meals", title: label.mealTitle, content: renderOffers(meals, language) },
  ];
  return sheets.map((sheet) => renderSheet(sheet, language));
};
