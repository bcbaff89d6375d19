import type { BookingDetails } from "../records/BookingDetails";
import type { BookingLeg } from "../records/BookingJourney";
import type { LegCheckInSummary } from "../records/LegCheckInSummary";
import { toInstant } from "./instants";
import { isCheckInSummaryFresh } from "./isCheckInSummaryDue";

interface GateSources {
  leg: Pick<BookingLeg, "legDOTStatus" | "_receivedAt"> | undefined;
  booking: Pick<BookingDetails, "_receivedAt"> | undefined;
  summary: Pick<LegCheckInSummary, "flightLegInformation" | "_lastUpdated"> | undefined;
}

/**
 * The check-in system knows a gate first. What it said a while ago gives way to a booking that came
 * after it; no answer without a gate hides the other's.
 */
export function getLatestGate(
  { leg, booking, summary }: GateSources,
  now = new Date(),
): string | null | undefined {
  const ofBooking = leg?.legDOTStatus?.gate;
  const ofSummary = summary?.flightLegInformation.gate;
  const receivedAt = leg?._receivedAt ?? booking?._receivedAt;
  const isBookingNewer = toInstant(receivedAt) > toInstant(summary?._lastUpdated);
  return isBookingNewer && !isCheckInSummaryFresh(summary, now)
    ? ofBooking || ofSummary
    : ofSummary || ofBooking;
}
