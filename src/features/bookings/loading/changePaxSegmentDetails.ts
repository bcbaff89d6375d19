import { createNextState } from "@reduxjs/toolkit";
import type { BookingPax, PaxSegmentDetail } from "../records/BookingPax";
import { isSameName } from "../records/getPassengerName";

export interface PaxSegmentChange {
  segmentId: string;
  /** Whom it concerns, told by the joined names. */
  name: string;
  values: Pick<PaxSegmentDetail, "_seat" | "_checkedBags">;
}

interface SegmentIndexes {
  itemIndex: number;
  journeyIndex: number;
  segmentIndex: number;
}

/** Empty for a text without such an id. */
export function parseSegmentIdToIndexes(
  segmentId: string,
): SegmentIndexes | Partial<SegmentIndexes> {
  const match = /I(\d+)J(\d+)S(\d+)/.exec(segmentId);
  if (!match) return {};
  const [itemIndex, journeyIndex, segmentIndex] = match.slice(1).map(Number);
  return { itemIndex, journeyIndex, segmentIndex };
}

/**
 * A new list in which the passengers' details of single segments are changed. Changes that find no
 * passenger or no segment are left out.
 */
export const changePaxSegmentDetails = (
  passengers: readonly BookingPax[],
  changes: readonly PaxSegmentChange[],
  getName: (passenger: BookingPax) => string,
): BookingPax[] =>
  createNextState(passengers as BookingPax[], (draft) => {
    for (const { segmentId, name, values } of changes) {
      const {
        itemIndex = -1,
        journeyIndex = -1,
        segmentIndex = -1,
      } = parseSegmentIdToIndexes(segmentId);
      for (const passenger of draft.filter((one) => isSameName(getName(one), name))) {
        const item = passenger.itemDetails?.[itemIndex];
        const detail = item?.journeyDetails?.[journeyIndex]?.segmentDetails?.[segmentIndex];
        if (detail) Object.assign(detail, values);
      }
    }
  });
