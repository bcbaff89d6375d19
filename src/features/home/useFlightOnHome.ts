/*
 * Picks the flight for the home screen from the store, and remembers the one shown last so that it
 * can outlast a change of the selection.
 */
import { useEffect, useRef } from "react";
import {
  type BookingDetails,
  type BookingLeg,
  getFlightJourneys,
  isFlightCancelled,
  isLanded,
  selectAllBookings,
} from "@/features/bookings";
import { selectCurrentLeg, selectUpcomingBooking } from "@/features/bookings/shared";
import { getAppState } from "@/services/platform/appState";
import { useAppSelector } from "@/state/hooks";

export interface BookedFlight {
  booking: BookingDetails;
  leg: BookingLeg;
}

/**
 * Only the last leg of a journey's last segment counts, so a stopover isn't taken for the
 * destination. Legs are compared by identity.
 */
const hasReachedDestination = ({ booking, leg }: BookedFlight) =>
  isLanded(leg) &&
  !isFlightCancelled(leg) &&
  getFlightJourneys(booking).some(({ segments }) => segments.at(-1)?.legs.at(-1) === leg);

/**
 * The next flight. Whoever comes back to the app at the destination still finds the last one, until the
 * refresh that the return has started is over.
 */
export const useFlightOnHome = (): BookedFlight | undefined => {
  const booking = useAppSelector(selectUpcomingBooking);
  const leg = useAppSelector(selectCurrentLeg);
  const records = useAppSelector(selectAllBookings);
  const isRefreshing = useAppSelector(({ bookings }) => bookings.isFetchingAll);
  const shown = useRef<BookedFlight>(undefined);

  const last = shown.current;
  // The kept flight goes once its booking is removed or its details are replaced by a new object,
  // as the comparison is by identity.
  const isLastKept =
    last !== undefined &&
    (isRefreshing || getAppState() !== "active") &&
    hasReachedDestination(last) &&
    records.some(({ bookingDetails }) => bookingDetails === last.booking);
  const next = booking && leg && { booking, leg };
  const flight = isLastKept ? last : next;

  // Runs after every render, so the next one finds here what was really shown.
  useEffect(() => {
    shown.current = flight;
  });
  return flight;
};
