/*
 * Works out the flight segments in an effect whenever the stored bookings change, so the result
 * follows one drawing later. Callers must tell undefined, not worked out yet, from an empty list,
 * no flights.
 */
import { useEffect, useState } from "react";
import { selectAllBookings } from "@/features/bookings";
import type { BookedFlightSegment } from "@/services/backend/push-notifications/records";
import { useAppSelector } from "@/state/hooks";
import { getBookedFlightSegments } from "./getBookedFlightSegments";

/** Nothing before the first drawing, which has no need of them. */
export const useBookedFlightSegments = (): BookedFlightSegment[] | undefined => {
  const bookings = useAppSelector(selectAllBookings);
  const [segments, setSegments] = useState<BookedFlightSegment[]>();

  useEffect(() => setSegments(getBookedFlightSegments(bookings)), [bookings]);

  return segments;
};
