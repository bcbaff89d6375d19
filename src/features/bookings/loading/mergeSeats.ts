/*
 * Puts together the seats of one segment by walking through the booking's passengers and matching
 * reserved seats by name.
 */
import type { Seat } from "../records/BookingPax";
import type { BookingRetrieval } from "../records/BookingRetrieval";
import { getPassengerName, takeByName } from "../records/getPassengerName";

/** In booking order, each passenger's reserved seat or else the one given at check-in. */
export function mergeSeats(
  reservedSeats: readonly Seat[],
  { bookingDetails }: BookingRetrieval,
  journeyIndex: number,
  segmentIndex: number,
): Seat[] {
  // takeByName gets a copy, so the caller's list can't be changed by it.
  const reserved = [...reservedSeats];
  return (bookingDetails?.paxes ?? []).flatMap((passenger) => {
    const reservedSeat = takeByName(
      reserved,
      getPassengerName(passenger),
      ({ passengerName }) => passengerName,
    );
    if (reservedSeat) return reservedSeat;
    const item = passenger.itemDetails?.[0];
    const seat = item?.journeyDetails?.[journeyIndex]?.segmentDetails?.[segmentIndex]?._seat;
    // The empty array vanishes in flatMap, so passengers without a seat leave no gap in the
    // result.
    return seat?.seat ? seat : [];
  });
}
