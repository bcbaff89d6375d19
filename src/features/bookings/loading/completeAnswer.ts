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
  const knownJourneys = getFlightJourneys(known);
  // Otherwise no place tells which journey it is.
  if (!Array.isArray(journeys) || journeys.length !== knownJourneys.length) return undefined;

  const flightJourneys = knownJourneys.map(
    (journey, index) => readJourney(journeys[index]) ?? withTimeOfReceipt(journey, known),
  );
  return readBookingDetails({
    ...received,
    _receivedAt: new Date().toISOString(),
    items: [{ ...flights, flightJourneys }, ...otherItems],
    paxes: readPaxes(received.paxes)?.length ? received.paxes : known.paxes,
  });
}
