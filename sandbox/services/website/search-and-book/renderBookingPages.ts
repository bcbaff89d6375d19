/*
 * Renders what the booking pages show, in two kinds. The frame and the error page are whole
 * documents that go through renderLayout. The cart, the confirmation and the message for a missing
 * cart are fragments, which the script from createBookingScript fetches and places inside the
 * frame's #booking element. Class names, field names and data-booking in these fragments are what
 * that script looks for, so both have to change together.
 */
import { html } from "hono/html";
import type { Cart } from "../../../../src/services/backend/cart/records";
import { addUp } from "../../../fares/money";
import type { TextLanguage } from "../../../texts";
import { type Flight, type Trip, toTripOffer } from "../../../trips";
import { listPaymentOptions } from "../../cart/paymentOptions";
import { renderFlight } from "../check-in/renderCheckIn";
import { checkInStyles } from "../check-in/styles";
import { renderLayout } from "../renderLayout";
import { labels } from "./labels";
import { listJourneys, orderSchema } from "./order";
import { createBookingScript } from "./script";

/** On top of the check-in page's. */
const bookingStyles = `
  section { margin-top: 32px; }
  .hint { color: var(--soft); font-size: 14px; }
  .traveller { padding: 12px 0 20px; border-bottom: 1px solid var(--line); }
  .traveller legend { padding: 16px 0 0; font-weight: 600; }
  .field select { display: block; width: 100%; height: 48px; margin-top: 6px; padding: 0 10px; border: 1px solid var(--soft); border-radius: 12px; background: #fff; font: inherit; font-size: 16px; font-weight: 400; }
  input[type=radio] { flex: none; width: 24px; height: 24px; margin: 0; accent-color: var(--ink); }
  tr:last-child td { border-bottom: 0; font-size: 18px; font-weight: 700; }
  .number { margin: 0 0 24px; font-size: 18px; }
  .number b { display: block; font-size: 32px; letter-spacing: 0.04em; }
  a.main { display: flex; align-items: center; justify-content: center; padding: 8px 18px; color: var(--ink); font-weight: 600; text-align: center; text-decoration: none; }
`;

/**
 * The check-in styles come before the booking ones, which build on them and override them where
 * both set the same property.
 */
const renderPage = (
  language: TextLanguage,
  page: Pick<Parameters<typeof renderLayout>[0], "title" | "main" | "script">,
) =>
  renderLayout({
    language,
    name: "search-and-book",
    ownStyles: checkInStyles + bookingStyles,
    ...page,
  });

/** The frame for all that follows. */
export const renderBooking = (language: TextLanguage, errorPage: string) => {
  const label = labels[language];
  return renderPage(language, {
    title: label.title,
    script: createBookingScript(label, errorPage),
    main: html`<div id="booking" aria-busy="true"><p role="status">${label.preparing}</p></div>`,
  });
};

export const renderErrorPage = (language: TextLanguage) => {
  const label = labels[language];
  return renderPage(language, {
    title: label.handOffFailed,
    main: html`<h1>${label.handOffFailed}</h1><p class="lead">${label.handOffFailedLead}</p>`,
  });
};

/**
 * A fragment without a layout: the script shows it in place of the cart or the form when the
 * answer is 404.
 */
export const renderGone = (language: TextLanguage) => {
  const label = labels[language];
  return html`<h1>${label.gone}</h1><p class="lead">${label.goneLead}</p>`;
};

/**
 * Flattens the journeys, so the flights of the way out and the way back follow each other in one
 * list.
 */
const renderJourneys = (journeys: Flight[][], language: TextLanguage) =>
  journeys.flat().map((flight) => renderFlight(flight, language));

const renderTraveller = (kind: string, number: number, language: TextLanguage) => {
  const label = labels[language];
  // The limits mirror the schema's: at most 29 characters, and the pattern asks for one that isn't
  // blank, which `required` alone doesn't. The backslash is doubled so that one reaches the
  // browser. Only the first traveller's fields offer the browser's saved name, since the others
  // are different people.
  const field = (name: "firstName" | "lastName", autocomplete: string) =>
    html`<label class="field">${label[name]}<input name="${name}" required maxlength="29" pattern=".*\\S.*" autocomplete="${number === 1 ? autocomplete : "off"}"></label>`;
  // The empty first option together with `required` forces a choice of gender.
  return html`<fieldset class="traveller"><legend>${number}. ${kind}</legend>
${field("firstName", "given-name")}
${field("lastName", "family-name")}
<label class="field">${label.gender}<select name="gender" required><option value=""></option><option value="FEMALE">${label.FEMALE}</option><option value="MALE">${label.MALE}</option></select></label>
</fieldset>`;
};

/**
 * Taken from the schema, so the form offers exactly the cards that the server accepts, in the same
 * order; the first is preselected.
 */
const cards = orderSchema.shape.card.options;

const renderCard = (card: (typeof cards)[number], language: TextLanguage) => {
  const label = labels[language];
  // A card added to the schema needs two texts in the labels, one under its own name and one
  // ending in Hint, such as slow and slowHint.
  return html`<label class="row"><input type="radio" name="card" value="${card}" ${card === cards[0] ? "checked" : ""}><span><b>${label[card]}</b><small>${label[`${card}Hint`]}</small></span></label>`;
};

const renderPrices = (cart: Cart, language: TextLanguage) => {
  const label = labels[language];
  const { format } = new Intl.NumberFormat(language, {
    style: "currency",
    currency: cart.currencyId,
  });
  // The fee is that of the first payment option. With no option, or one without a fee, the row
  // shows 0.00.
  const [{ fee = "0.00" } = {}] = listPaymentOptions(cart);
  const row = (name: string, amount: string) =>
    html`<tr><td>${name}</td><td>${format(Number(amount))}</td></tr>`;
  // The cart's total leaves out the card fee: a total of 200.00 and a fee of 5.00 give the rows
  // 200.00, 5.00 and 205.00.
  return html`<table>
${row(label.flights, cart.totalAmount)}
${row(label.cardFee, fee)}
${row(label.total, addUp([cart.totalAmount, fee]))}
</table>`;
};

export const renderCart = (cart: Cart, language: TextLanguage) => {
  const label = labels[language];
  // The fieldsets follow the order of the cart's pax, and the script reads them in that order,
  // which is how createTrip finds each traveller's type. The empty notice is there from the start,
  // so the script can write a failure into it without replacing the form.
  return html`<h1>${label.title}</h1>
${renderJourneys(listJourneys(cart), language)}
<form>
<section><h2>${label.who}</h2><p class="hint">${label.whoLead}</p>
${cart.pax?.map(({ paxTypeId = "ADULT" }, place) => renderTraveller(label[paxTypeId], place + 1, language))}</section>
<section><h2>${label.pay}</h2><p class="hint">${label.payLead}</p>
${cards.map((card) => renderCard(card, language))}
${renderPrices(cart, language)}</section>
<p class="notice" role="alert"></p>
<button class="main">${label.payNow}</button>
</form>`;
};

/** Phones open the app by its scheme; a browser finds it at the start page. */
const createAppLink = (
  { bookingCode: bookingRef, lastName, departureDate: deptDate }: ReturnType<typeof toTripOffer>,
  isPhone: boolean,
) => {
  // In a browser the whole link is encoded once more, so its own question mark and ampersands stay
  // inside the one `link` parameter of the start page.
  const link = `skarvo://addBooking?${new URLSearchParams({ bookingRef, lastName, deptDate })}`;
  return isPhone ? link : `/?link=${encodeURIComponent(link)}`;
};

export const renderConfirmation = (trip: Trip, language: TextLanguage, isPhone: boolean) => {
  const label = labels[language];
  const offer = toTripOffer(trip);
  const { bookingCode: bookingReference, lastName, departureDate } = offer;
  // The html helper escapes the quotes of the JSON, which keeps the attribute intact; the browser
  // undoes that when the script reads dataset.booking. The app gets this text unchanged, so its
  // key is bookingReference, while the link says bookingRef.
  return html`<h1>${label.done}</h1>
<p class="number">${label.doneLead} <b>${bookingReference}</b></p>
${renderJourneys(trip.journeys, language)}
<p class="hint">${label.doneHint}</p>
<a class="main" href="${createAppLink(offer, isPhone)}" data-booking="${JSON.stringify({ lastName, bookingReference, departureDate })}">${label.showTrip}</a>`;
};
