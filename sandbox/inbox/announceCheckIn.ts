/*
 * Turns a trip with an open check-in into an inbox message, worded in the given language and
 * linking to the airline's check-in page. Only the first open flight is announced. The message id
 * is made from the booking, and addMessage drops an id it already knows, so this can run on each
 * load of a trip.
 */
import { hostsFor, servicePaths } from "../addresses";
import { findText, type TextLanguage } from "../texts";
import { getOpenFlights, type Trip } from "../trips";
import { addMessage } from "./addMessage";
import type { InboxMessage } from "./InboxMessage";

const texts = {
  de: {
    title: "Der Check-in ist geöffnet",
    describe: (flight: string, city: string) =>
      `Für Ihren Flug ${flight} nach ${city} können Sie jetzt einchecken.`,
    market: "de",
  },
  en: {
    title: "Check-in is open",
    describe: (flight: string, city: string) =>
      `You can now check in for your flight ${flight} to ${city}.`,
    market: "eu",
  },
};

/** Leaves a message about a trip whose check-in is open, the first time somebody loads it. */
export const announceCheckIn = (
  messages: InboxMessage[],
  trip: Trip,
  { language, requestUrl }: { language: TextLanguage; requestUrl: string },
) => {
  const [flight] = getOpenFlights(trip);
  if (!flight) return;
  const { title, describe, market } = texts[language];
  const { bookingCode, recordLocator, passengers } = trip;
  // Escapes the surname, so that a space or "&" in it doesn't break the link.
  const search = new URLSearchParams({
    surname: passengers[0]?.lastName ?? "",
    id: recordLocator,
  });
  const website = hostsFor(requestUrl).airline + servicePaths.website;
  // The id holds the first ten characters of the departure, so flights of one booking get separate
  // messages only if these differ.
  addMessage(messages, {
    id: `check-in-${bookingCode}-${flight.departure.slice(0, 10)}`,
    title,
    body: describe(
      flight.carrier + flight.flightNumber,
      findText(language, `airports/${flight.destination}`),
    ),
    payload: {
      code: "ONLINE_CHECKIN_AVAILABLE",
      bookingReference: bookingCode,
      url: `${website}/${market}/check-in?${search}`,
    },
  });
};
