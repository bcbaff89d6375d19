import {
  findFlightOfPass,
  isSegmentCancelled,
  makeSelectBookingByRef,
} from "@/features/bookings/shared";
import type { RootState } from "@/state/RootState";
import type { BoardingPassStorePassenger } from "../BoardingPassStorePassenger";
import { getArrivalInstant } from "./getArrivalInstant";

/**
 * The pass that is needed next: of the flights that haven't landed, the first one that its booking still
 * holds. Without any, a flight that was cancelled or that its booking has lost, then the one that has
 * landed last.
 */
export function findNextPass(
  state: RootState,
  passes: readonly BoardingPassStorePassenger[],
  now = Date.now(),
): BoardingPassStorePassenger | undefined {
  const selectBooking = makeSelectBookingByRef();
  const [next] = passes
    .map((passenger) => {
      const { pass, bookingReference } = passenger;
      const booking = selectBooking(state, bookingReference ?? undefined)?.bookingDetails;
      const arrival = getArrivalInstant(pass, booking) || 0;
      const flight = findFlightOfPass(pass, booking);
      const isLost = booking && (booking.isCancelled || !flight || isSegmentCancelled(flight));
      return {
        passenger,
        rank: arrival > now ? Number(Boolean(isLost)) : 2,
        distance: Math.abs(arrival - now),
      };
    })
    .sort((a, b) => a.rank - b.rank || a.distance - b.distance);
  return next?.passenger;
}
