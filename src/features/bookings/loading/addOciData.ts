/*
 * Copies seats and bags from a check-in status into a booking's passengers. Passengers are matched
 * by joined name, flights by a text key of route, flight name and date, and that key leads to the
 * segment whose place in the passenger's details is filled. The result is a changed copy, and the
 * given booking stays as it is. When the status tells of no passengers, or something throws, the
 * booking's own list comes back.
 */
import { createNextState } from "@reduxjs/toolkit";
import { NUMERIC_DATE_FORMAT } from "@/common/dateFormats";
import { getFormattedDateWithoutTimezone } from "@/common/dates";
import { logError } from "@/services/platform/logging";
import { listToldFlights } from "../flight-rules/isCheckinAvailable";
import type { BookingLeg } from "../records/BookingJourney";
import type { BookingPax } from "../records/BookingPax";
import type { BookingRetrieval } from "../records/BookingRetrieval";
import { getFlightSegments } from "../records/getFlightJourneys";
import { getFlightName } from "../records/getFlightName";
import { getPassengerName, takeByName } from "../records/getPassengerName";
import type { OciCheckInStatus } from "../records/OciCheckInStatus";
import { findPaxSegmentDetail } from "./findPaxSegmentDetail";

/** The check-in service's id of a flight. */
const getStatusKey = (flight: BookingLeg) =>
  flight.origin +
  flight.destination +
  getFlightName(flight) +
  getFormattedDateWithoutTimezone(flight.departure, NUMERIC_DATE_FORMAT);

/** The check-in system divides first and middle names its own way. */
const getJoinedName = ({ firstName, lastName }: Pick<BookingPax, "firstName" | "lastName">) =>
  (firstName ?? "") + (lastName ?? "");

/** The booking's passengers with the seats and bags of those who are checked in. */
export function addOciData(
  { bookingDetails }: BookingRetrieval,
  status: OciCheckInStatus | undefined,
): BookingPax[] {
  const passengers = bookingDetails?.paxes ?? [];
  if (!status?.passengers?.length) return passengers;
  // takeByName gets a copy, so the status keeps its full list; enhanceBookingWithAdditionalParams
  // reads the same status again afterwards.
  const told = [...status.passengers];
  try {
    // A segment can be told under several flights; each of their keys then leads to that one
    // segment.
    const segments = new Map(
      getFlightSegments(bookingDetails).flatMap((segment) =>
        listToldFlights(segment).map((flight) => [getStatusKey(flight), segment]),
      ),
    );
    return createNextState(passengers, (draft) => {
      for (const passenger of draft) {
        const own = takeByName(told, getJoinedName(passenger), getJoinedName);
        for (const { id, checkedIn, paxLegDetail } of own?.legs ?? []) {
          // A leg that isn't checked in, has no id or has an id outside the map gives undefined
          // and is skipped below.
          const segment = checkedIn && id ? segments.get(id) : undefined;
          const detail = segment && findPaxSegmentDetail(passenger, segment);
          if (!own || !detail) continue;
          const { seatCode, checkedBags } = paxLegDetail ?? {};
          // Seat and bags are set only when told, so a missing seat or an empty bag list doesn't
          // wipe what the detail already holds.
          if (seatCode) detail._seat = { passengerName: getPassengerName(own), seat: seatCode };
          if (checkedBags?.length) detail._checkedBags = checkedBags;
        }
      }
    });
  } catch (error) {
    logError({ functionName: "addOciData", error });
    return passengers;
  }
}
