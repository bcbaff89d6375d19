/*
 * Selects a booking with its passengers, keeping the same selector until the reference changes.
 */
import { useMemo } from "react";
import { selectBookingAndPassengersByRef } from "@/features/bookings/shared";
import { useAppSelector } from "@/state/hooks";

export const useBookingAndPassengers = (bookingRef: string) =>
  useAppSelector(useMemo(() => selectBookingAndPassengersByRef(bookingRef), [bookingRef]));
