/*
 * Lists the checked bags of each passenger by segment, as found in the passenger's segment
 * details.
 */
import type { BookingPax, CheckedBag } from "../records/BookingPax";
import { getPassengerName } from "../records/getPassengerName";
import { getPaxSegmentDetails } from "../records/getPaxSegmentDetails";

export type CheckedBagsByPassenger = {
  passengerName: string;
  checkedBagsBySegment: { segmentId: string; checkedBags: CheckedBag[] }[];
}[];

export function getCheckedBagsByPassenger(
  passengers: readonly BookingPax[] = [],
): CheckedBagsByPassenger {
  return passengers.flatMap((passenger) => {
    // Only the first item is read; a passenger without journey details there is left out
    // altogether.
    const item = passenger.itemDetails?.[0];
    if (!item?.journeyDetails) return [];
    const checkedBagsBySegment = getPaxSegmentDetails(item).flatMap(
      ({ segmentRef, _checkedBags: checkedBags }) => {
        const segmentId = segmentRef?.segmentId;
        // Segments without an id or without bags drop out, so a passenger who has none stays in
        // the result with an empty list.
        return segmentId && checkedBags?.length ? { segmentId, checkedBags } : [];
      },
    );
    return { passengerName: getPassengerName(passenger), checkedBagsBySegment };
  });
}
