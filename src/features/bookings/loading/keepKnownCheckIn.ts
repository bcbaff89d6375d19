import { isCheckInOpen } from "../flight-rules/checkInWindow";
import { getExpectedSegmentDeparture } from "../flight-rules/expectedTimes";
import { getLegID } from "../flight-rules/getLegID";
import type { BookingDetails } from "../records/BookingDetails";
import type { BookingSegment } from "../records/BookingJourney";
import { getFlightSegments } from "../records/getFlightJourneys";
import { getPassengerName, takeByName } from "../records/getPassengerName";
import { findPaxSegmentDetail } from "./findPaxSegmentDetail";

const hasCheckIn = (flight: BookingSegment, { paxes }: BookingDetails) =>
  typeof (flight._canCheckIn ?? flight._checkedIn) === "boolean" ||
  paxes.some((passenger) => {
    const { _seat, _checkedBags } = findPaxSegmentDetail(passenger, flight) ?? {};
    return _seat || _checkedBags;
  });

/**
 * Adds what the check-in service has told before and doesn't tell now: it may fail, know only a part or
 * no longer speak of a flight that has left. It holds for the same flight only, wherever that stands in
 * the booking.
 */
export function keepKnownCheckIn(
  booking: BookingDetails,
  known: BookingDetails | undefined,
  now = new Date(),
): void {
  if (!known) return;
  const flights = getFlightSegments(known).filter((flight) => hasCheckIn(flight, known));
  if (flights.length === 0) return;
  const knownFlights = new Map(flights.map((flight) => [getLegID(flight), flight]));
  const knownPassengers = [...known.paxes];
  const passengers = booking.paxes.map((passenger) => ({
    passenger,
    before: takeByName(knownPassengers, getPassengerName(passenger), getPassengerName),
  }));
  const isOpen = isCheckInOpen(booking, now);

  for (const flight of getFlightSegments(booking)) {
    const same = knownFlights.get(getLegID(flight));
    if (!same) continue;
    if (isOpen && getExpectedSegmentDeparture(flight) >= now.getTime()) {
      flight._canCheckIn ??= same._canCheckIn;
      flight._checkedIn ??= same._checkedIn;
    }

    const details = passengers.flatMap(({ passenger, before }) => {
      const detail = findPaxSegmentDetail(passenger, flight);
      return detail ? { detail, before: before && findPaxSegmentDetail(before, same) } : [];
    });
    // Without a check-in nobody has the seat that it gave.
    const areSeatsTold = flight._checkedIn === false || details.some(({ detail }) => detail._seat);
    const areBagsTold = details.some(({ detail }) => detail._checkedBags?.length);
    for (const { detail, before } of details) {
      if (!areSeatsTold && before?._seat) detail._seat = before._seat;
      if (!areBagsTold && before?._checkedBags) detail._checkedBags = before._checkedBags;
    }
  }
}
