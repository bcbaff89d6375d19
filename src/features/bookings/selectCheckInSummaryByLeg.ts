/*
 * Builds a selector for one leg's stored check-in summary, or undefined; each call returns a new
 * selector with its own cache.
 */
import { createSelector } from "@reduxjs/toolkit";
import type { RootState } from "@/state/RootState";
import { getLegID } from "./flight-rules/getLegID";

export const selectCheckInSummaryByLeg = (leg: Parameters<typeof getLegID>[0] | undefined) => {
  const legID = getLegID(leg);
  return createSelector([(state: RootState) => state.bookings.legCheckInSummaries], (summaries) =>
    summaries.find(({ _legID }) => _legID === legID),
  );
};
