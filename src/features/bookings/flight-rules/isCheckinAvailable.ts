/*
 * Matches the check-in service's answer to the segments of a booking. The answer is first
 * flattened into pairs of passenger and leg, then each segment collects the pairs that name its
 * route and carrier. Whether it can be checked in follows from the journey's own mark and those of
 * its pairs. Marks have three states throughout, and undefined must not be turned into false: it
 * means that the service hasn't settled the matter.
 */
import { logError } from "@/services/platform/logging";
import type { BookingJourney, BookingLeg, BookingSegment } from "../records/BookingJourney";
import type { BookingRetrieval } from "../records/BookingRetrieval";
import { getFlightJourneys } from "../records/getFlightJourneys";
import { getCarrier } from "../records/getFlightName";
import type { OciCheckInStatus, OciStatusPassenger } from "../records/OciCheckInStatus";

/** Undefined where the service leaves it open. */
type Mark = boolean | undefined;

/**
 * One passenger on one leg, as told by the service.
 */
interface PassengerLegPair {
  /** Empty, like the others, when the service doesn't tell which leg it is. */
  origin: string;
  destination: string;
  carrier: string;
  canCheckin: Mark;
  pax: Pick<OciStatusPassenger, "firstName" | "lastName"> & { isCheckedIn: Mark };
}

interface SegmentAvailability {
  segmentIndex: number;
  journeyIndex: number;
  canCheckin: Mark;
  passengers: PassengerLegPair["pax"][];
}

/** Whether one of the marks is set; one that is left open could be. */
export const isAnySet = (marks: readonly Mark[]): Mark =>
  marks.includes(true) || (marks.includes(undefined) ? undefined : false);

/**
 * Cuts the id by position: "FRAMUCQV" gives origin FRA, destination MUC and carrier QV. Marks that
 * are null become undefined, so that a single value stands for open.
 */
export const mapPassengerLegPairsWithCheckinStatus = (
  passengers: readonly OciStatusPassenger[],
): PassengerLegPair[] =>
  passengers.flatMap(({ firstName, lastName, legs }) =>
    legs.map(({ id, ...marks }) => {
      // Without an id the marks can't be assigned to a leg, so they are dropped and stay open.
      const { checkinAllowed, checkedIn }: Partial<typeof marks> = id ? marks : {};
      return {
        origin: id?.slice(0, 3) ?? "",
        destination: id?.slice(3, 6) ?? "",
        carrier: id?.slice(6, 8) ?? "",
        canCheckin: checkinAllowed ?? undefined,
        pax: { firstName, lastName, isCheckedIn: checkedIn ?? undefined },
      };
    }),
  );

/** The check-in service tells a flight with a stop as one or leg by leg. */
export const listToldFlights = (segment: BookingSegment): BookingLeg[] => [
  segment,
  ...segment.legs,
];

/**
 * A pair without an origin could belong to any segment, so it goes to each of them. Its open mark
 * then keeps isAnySet from answering false.
 */
const findPairs = (pairs: PassengerLegPair[], segment: BookingSegment) => {
  const flights = listToldFlights(segment);
  return pairs.filter(
    ({ origin, destination, carrier }) =>
      !origin ||
      flights.some(
        (flight) =>
          origin === flight.origin &&
          destination === flight.destination &&
          carrier === getCarrier(flight),
      ),
  );
};

/**
 * True or false when the service names this journey by route and day. Otherwise false only if each
 * told segment is fully named, because one with a gap might be this journey.
 */
function isCheckinApplicable(
  journey: BookingJourney,
  segments: OciCheckInStatus["segments"],
): Mark {
  if (!segments) return undefined;
  const own = segments.find(
    ({ origin, destination, date }) =>
      origin === journey.origin &&
      destination === journey.destination &&
      date &&
      journey.departure.startsWith(date),
  );
  if (own) return own.checkinApplicable ?? undefined;
  const areAllNamed = segments.every((one) => one.origin && one.destination && one.date);
  return areAllNamed ? false : undefined;
}

/** For each segment of the booking: whether it can be checked in, and who is. */
export function isCheckinAvailable(
  { bookingDetails }: BookingRetrieval,
  status: OciCheckInStatus | undefined,
): SegmentAvailability[] {
  // An empty list means that nothing is known about any segment, as it does after an error below.
  if (!status?.passengers?.length) return [];
  try {
    const pairs = mapPassengerLegPairsWithCheckinStatus(status.passengers);
    return getFlightJourneys(bookingDetails).flatMap((journey, journeyIndex) => {
      // Settled once per journey, as the service's segments are compared with the whole journey
      // and not with its single flights.
      const isApplicable = isCheckinApplicable(journey, status.segments);
      return journey.segments.map((segment, segmentIndex) => {
        // The same pairs supply both the mark and the passengers, so a passenger told leg by leg
        // appears once for each matching leg.
        const ownPairs = findPairs(pairs, segment);
        return {
          segmentIndex,
          journeyIndex,
          canCheckin: isApplicable && isAnySet(ownPairs.map(({ canCheckin }) => canCheckin)),
          passengers: ownPairs.map(({ pax }) => pax),
        };
      });
    });
  } catch (error) {
    // Only the number of passengers goes into the log, not their names.
    const additionalInfo = { paxLength: bookingDetails?.paxes.length };
    logError({ functionName: "isCheckinAvailable", error, additionalInfo });
    return [];
  }
}
