/*
 * Asks the check-in system about one leg, but only after local checks have found no reason against
 * it. A leg ruled out gives undefined and a debug entry, without any request. A request that
 * fails, or an answer with another status than Ok, is logged and thrown as a booking load error.
 */
import { addDays } from "date-fns/addDays";
import { Api } from "@/common/Api";
import { CHECKIN_SUMMARIES_DAYS } from "@/common/constants";
import { removeTime } from "@/common/dates";
import { HttpStatus } from "@/services/backend/clients/HttpStatus";
import { getApiClient } from "@/services/backend/clients/perCallClients";
import { logDebugInfo } from "@/services/platform/logging";
import { getExpectedDeparture } from "../flight-rules/expectedTimes";
import { toInstant } from "../flight-rules/instants";
import type { BookingApiEnvelope } from "../records/BookingApiEnvelope";
import type { BookingLeg } from "../records/BookingJourney";
import { describeAnswer, toBookingLoadError } from "../records/BookingLoadError";
import { getCarrier } from "../records/getFlightName";
import {
  type ReceivedCheckInSummary,
  readReceivedCheckInSummary,
} from "../records/LegCheckInSummary";
import { addQuery } from "./bookingServiceAddress";
import { iatachiCompliant } from "./iatachiCompliant";
import { logBookingFailure } from "./logBookingFailure";

export type LegOfSummary = Pick<
  BookingLeg,
  | "carrier"
  | "operatingCarrier"
  | "flightNumber"
  | "departure"
  | "estimatedDepartureTime"
  | "origin"
>;

/**
 * Gives the first reason that applies, or undefined when the leg may be loaded. The caller passes
 * the current time in, so both date checks use the same moment.
 */
function findReasonNotToLoad(leg: LegOfSummary, now: Date): string | undefined {
  const { departure } = leg;
  const date = `departure date (${removeTime(departure)})`;
  // Only a later departure is ruled out; one exactly at the limit is still loaded.
  if (toInstant(departure) > addDays(now, CHECKIN_SUMMARIES_DAYS).getTime()) {
    return `${date} is more than ${CHECKIN_SUMMARIES_DAYS} days in advance.`;
  }
  // Here the expected departure counts instead of the scheduled one used above, so the two checks
  // may look at different times of the same leg.
  if (getExpectedDeparture(leg) < now.getTime()) return `${date} is in the past`;
  return iatachiCompliant(getCarrier(leg)) ? undefined : "carrier is not iatachi compliant";
}

/** Gate and terminal of a leg; nothing when the check-in system doesn't report on it yet or at all. */
export async function loadCheckInSummary(
  leg: LegOfSummary,
  now = new Date(),
): Promise<ReceivedCheckInSummary | undefined> {
  const functionName = "loadCheckInSummary";
  const reason = findReasonNotToLoad(leg, now);
  if (reason) {
    // The reason travels in the url field of the debug entry; no address is called.
    const url = `checkin summary not loaded because ${reason}`;
    logDebugInfo({ functionName, additionalInfo: { url } });
    return undefined;
  }

  const url = Api.CHECKIN_SUMMARIES;
  try {
    const client = await getApiClient();
    const { status, data: answer } = await client.get<BookingApiEnvelope<unknown>>(
      addQuery(url, [
        ["marketingCarrier", getCarrier(leg)],
        ["flightNumber", leg.flightNumber],
        ["departureDate", removeTime(leg.departure)],
        ["airportCode", leg.origin],
      ]),
    );
    // Thrown inside the try on purpose: the catch below logs and converts it just like a failed
    // request.
    if (status !== HttpStatus.Ok) throw describeAnswer(status, answer);
    return readReceivedCheckInSummary(answer?.data);
  } catch (error) {
    logBookingFailure(functionName, error, { url });
    throw toBookingLoadError(error);
  }
}
