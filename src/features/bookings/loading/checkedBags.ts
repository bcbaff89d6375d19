import type { BookingPax, CheckedBag } from "../records/BookingPax";
import { getPassengerName } from "../records/getPassengerName";
import { getPaxSegmentDetails } from "../records/getPaxSegmentDetails";
import { changePaxSegmentDetails } from "./changePaxSegmentDetails";

export type CheckedBagsByPassenger = {
  passengerName: string;
  checkedBagsBySegment: { segmentId: string; checkedBags: CheckedBag[] }[];
}[];

export function getCheckedBagsByPassenger(
  passengers: readonly BookingPax[] = [],
): CheckedBagsByPassenger {
  return passengers.flatMap((passenger) => {
    const item = passenger.itemDetails?.[0];
    if (!item?.journeyDetails) return [];
    const checkedBagsBySegment = getPaxSegmentDetails(item).flatMap(
      ({ segmentRef, _checkedBags: checkedBags }) => {
        const segmentId = segmentRef?.segmentId;
        return segmentId && checkedBags?.length ? { segmentId, checkedBags } : [];
      },
    );
    return { passengerName: getPassengerName(passenger), checkedBagsBySegment };
  });
}

const hasBags = (bags: CheckedBagsByPassenger) =>
  bags.some(({ checkedBagsBySegment }) => checkedBagsBySegment.length > 0);

/** Keeps the bags known before when the new answer tells of none at all. */
export function avoidCheckedBagsOverwrite(
  previous: readonly BookingPax[] | undefined,
  current: readonly BookingPax[],
): BookingPax[] {
  const previousBags = getCheckedBagsByPassenger(previous);
  if (!hasBags(previousBags) || hasBags(getCheckedBagsByPassenger(current))) return [...current];
  const changes = previousBags.flatMap(({ passengerName: name, checkedBagsBySegment }) =>
    checkedBagsBySegment.map(({ segmentId, checkedBags }) => ({
      segmentId,
      name,
      values: { _checkedBags: checkedBags },
    })),
  );
  return changePaxSegmentDetails(current, changes, getPassengerName);
}
