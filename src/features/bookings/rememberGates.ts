/*
 * Puts on each boarding pass the latest gate that the stored bookings and check-in summaries give
 * for its flight. A memoised selector does the matching and runs again only when the passes, the
 * booking records or the summaries change. Untouched passes keep their identity, and so does the
 * whole state when no pass changed, so callers can compare by reference.
 */
import { createSelector } from "@reduxjs/toolkit";
import type { BoardingPassState } from "@/features/boarding-passes";
import { findBooking } from "./bookingSelectors";
import type { BookingsState } from "./bookingsSlice";
import { findFlightOfPass } from "./flight-rules/findFlightOfPass";
import { getLatestGate } from "./flight-rules/getLatestGate";
import { getLegID } from "./flight-rules/getLegID";

const withKnownGates = createSelector(
  [
    ({ boardingPasses }: BoardingPassState) => boardingPasses,
    (_, { data }: BookingsState) => data,
    (_, { legCheckInSummaries }: BookingsState) => legCheckInSummaries,
  ],
  (passes, records, summaries) => {
    const remembered = passes.map((passenger) => {
      const { bookingReference, pass, knownGate, outdatedGate } = passenger;
      const record = bookingReference ? findBooking(records, bookingReference) : undefined;
      const booking = record?.bookingDetails;
      const flight = findFlightOfPass(pass, booking);
      const summary = summaries.find(({ _legID }) => _legID === getLegID(flight));
      const gate = getLatestGate({ leg: flight?.legs[0], booking, summary });
      // Without a gate from the services the pass stays as it is, so the last known gate is kept.
      if (!gate || gate === knownGate) return passenger;
      // With A10 printed and B20 as the latest gate, knownGate becomes B20 and outdatedGate A10. A
      // pass without a printed gate keeps its outdatedGate.
      const isPrinted = !pass.gate || gate === pass.gate;
      return { ...passenger, knownGate: gate, outdatedGate: isPrinted ? outdatedGate : pass.gate };
    });
    // map builds a new array even when no pass changed; giving back the old one lets rememberGates
    // see that nothing happened.
    return remembered.some((passenger, index) => passenger !== passes[index]) ? remembered : passes;
  },
);

/** The printed gate of a pass stays outdated when, later on, no service names one any more. */
export const rememberGates = (
  passes: BoardingPassState,
  bookings: BookingsState,
): BoardingPassState => {
  const boardingPasses = withKnownGates(passes, bookings);
  return boardingPasses === passes.boardingPasses ? passes : { ...passes, boardingPasses };
};
