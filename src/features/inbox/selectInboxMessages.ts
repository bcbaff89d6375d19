import { createSelector } from "@reduxjs/toolkit";
import type { RootState } from "@/state/RootState";

const newestFirst = (a: { timestamp: string }, b: { timestamp: string }) => {
  if (a.timestamp === b.timestamp) return 0;
  return a.timestamp < b.timestamp ? 1 : -1;
};

/** The messages that aren't hidden, newest first; the same list until an entry changes. */
export const selectInboxMessages = createSelector(
  [({ inbox }: RootState) => inbox.entries],
  (entries) => entries.filter(({ deleted }) => !deleted).sort(newestFirst),
);
