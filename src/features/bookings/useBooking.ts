/*
 * Reads one booking from the store by its reference, treating null like undefined. Each component
 * that calls the hook makes its own selector once, so that components with different references
 * don't share one.
 */
import { useMemo } from "react";
import { useAppSelector } from "@/state/hooks";
import { makeSelectBookingByRef } from "./bookingSelectors";

export function useBooking(reference: string | null | undefined) {
  const select = useMemo(makeSelectBookingByRef, []);
  return useAppSelector((state) => select(state, reference ?? undefined));
}
