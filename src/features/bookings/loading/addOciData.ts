import { DCS_OPEN_HOURS } from "@/common/constants";
import { NUMERIC_DATE_FORMAT } from "@/common/dateFormats";
import { getFormattedDateWithoutTimezone } from "@/common/dates";
import { logError } from "@/services/platform/logging";
import { getLegsFromBooking } from "../flight-rules/getLegsFromBooking";
import { toInstant, wholeHoursUntil } from "../flight-rules/instants";
import { getNextLeg } from "../flight-rules/nextDeparture";
import type { BookingSegment } from "../records/BookingJourney";
import type { BookingPax } from "../records/BookingPax";
import type { BookingRetrieval } from "../records/BookingRetrieval";
import { getFlightSegments } from "../records/getFlightJourneys";
import { getFlightName } from "../records/getFlightName";
import { getPassengerName } from "../records/getPassengerName";
import type { OciCheckInStatus, OciStatusPassenger } from "../records/OciCheckInStatus";
import { changePaxSegmentDetails, type PaxSegmentChange } from "./changePaxSegmentDetails";

/** The check-in service's id of a leg. */
const getStatusKey = (segment: BookingSegment) =>
  segment.origin +
  segment.destination +
  getFlightName(segment) +
  getFormattedDateWithoutTimezone(segment.departure, NUMERIC_DATE_FORMAT);

/** The check-in system divides first and middle names its own way. */
const getJoinedName = ({ firstName, lastName }: Pick<BookingPax, "firstName" | "lastName">) =>
  (firstName ?? "") + (lastName ?? "");

function getChanges(
  passengers: readonly OciStatusPassenger[],
  segmentIds: ReadonlyMap<string, BookingSegment["segmentId"]>,
): PaxSegmentChange[] {
  return passengers.flatMap((passenger) =>
    passenger.legs.flatMap(({ id, checkedIn, paxLegDetail }) => {
      const segmentId = id && segmentIds.get(id);
      if (!checkedIn || !segmentId) return [];
      const _seat = {
        passengerName: getPassengerName(passenger),
        seat: paxLegDetail?.seatCode ?? "",
      };
      const values = { _seat, _checkedBags: paxLegDetail?.checkedBags };
      return { segmentId, name: getJoinedName(passenger), values };
    }),
  );
}

/** The booking's passengers with the seats and bags of those who are checked in. */
export function addOciData(
  { bookingDetails }: BookingRetrieval,
  status: OciCheckInStatus | undefined,
  now = new Date(),
): BookingPax[] {
  const passengers = bookingDetails?.paxes ?? [];
  if (!bookingDetails || !status?.passengers?.length) return passengers;
  try {
    const nextLeg = getNextLeg(getLegsFromBooking(bookingDetails), now);
    if (!nextLeg || wholeHoursUntil(toInstant(nextLeg.departure), now) >= DCS_OPEN_HOURS) {
      return passengers;
    }
    const segments = getFlightSegments(bookingDetails);
    const segmentIds = new Map(segments.map((one) => [getStatusKey(one), one.segmentId]));
    const changes = getChanges(status.passengers, segmentIds);
    return changePaxSegmentDetails(passengers, changes, getJoinedName);
  } catch (error) {
    logError({ functionName: "addOciData", error });
    return passengers;
  }
}
