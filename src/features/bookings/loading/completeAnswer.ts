import { isRecord } from "@/common/isRecord";
import { listOf } from "@/common/schemas";
import { type BookingDetails, readBookingDetails } from "../records/BookingDetails";
import { type BookingJourney, readJourney } from "../records/BookingJourney";
import { readPax } from "../records/BookingPax";
import { type BookingRetrieval, readReference } from "../records/BookingRetrieval";
import { getFlightJourneys } from "../records/getFlightJourneys";
import { isBookingPresent } from "../records/isBookingPresent";

const readPaxes = listOf(readPax);

/** The gates of an older journey are no news. */
const withTimeOfReceipt = (
  journey: BookingJourney,
  { _receivedAt }: BookingDetails,
): BookingJourney => ({
  ...journey,
  segments: journey.segments.map((segment) => ({
    ...segment,
    legs: segment.legs.map((leg) => ({ _receivedAt, ...leg })),
  })),
});

/**
 * An answer of which a part can't be read still tells what has changed in the others. Each journey that
 * can't be read stays as it is known, in its place, and so do the passengers.
 */
export function completeAnswer(
  received: unknown,
  stored: BookingRetrieval,
): BookingDetails | undefined {
  const { bookingDetails: known } = stored;
  if (!known || !isRecord(received) || !Array.isArray(received.items)) return undefined;
  if (!isBookingPresent(stored, readReference(received))) return undefined;

  const [flights, ...otherItems] = received.items;
  const journeys: unknown = isRecord(flights) ? flights.flightJourneys : undefined;
  if (!Array.isArray(journeys)) return undefined;

  const knownJourneys = getFlightJourneys(known);
  const readable = journeys.map((journey) => readJourney(journey));
  // A new one was never shown, and the others keep their places without it.
  if (readable.length > knownJourneys.length && !readable.at(-1)) readable.pop();
  // Otherwise no place tells which journey it is.
  const inSamePlaces = readable.length === knownJourneys.length ? knownJourneys : [];
  const kept = inSamePlaces.map((journey) => withTimeOfReceipt(journey, known));
  const flightJourneys = readable.map((journey, index) => journey ?? kept[index]);
  return readBookingDetails({
    ...received,
    _receivedAt: new Date().toISOString(),
    items: [{ ...flights, flightJourneys }, ...otherItems],
    paxes: readPaxes(received.paxes)?.length ? received.paxes : known.paxes,
  });
}
