/*
 * Requests a booking's boarding passes from the check-in service, identified by the first
 * passenger's last name, the booking reference and the flight date. The result keeps two cases
 * apart: an empty list when there is nothing to show, undefined when the request failed.
 */
import { type BoardingPassPassenger, readBoardingPassPassengers } from "@/features/boarding-passes";
import { getOciClient } from "@/services/backend/clients/perCallClients";
import { logError } from "@/services/platform/logging";
import type { BookingRetrieval } from "../records/BookingRetrieval";
import { getBookingAlphaNumericRef } from "../records/getBookingAlphaNumericRef";

const URL = "boardingPass/skarvoAppBoardingPassesData";

interface BoardingPassAnswer {
  checkinData?: unknown;
  errorMessage?: string;
}

/** Nothing when the service fails. */
export async function getBoardingPasses({
  bookingDetails,
  flightDate,
}: BookingRetrieval): Promise<BoardingPassPassenger[] | undefined> {
  // Without details or a flight date no request is made, and this doesn't count as a failure.
  if (!bookingDetails || !flightDate) return [];
  const functionName = "getBoardingPasses";
  try {
    const client = await getOciClient();
    const { data: answer } = await client.post<BoardingPassAnswer>(URL, {
      name: bookingDetails.paxes[0]?.lastName,
      bookingReference: getBookingAlphaNumericRef(bookingDetails),
      departureDate: flightDate,
    });
    // The service can also report an error inside a successful response, which is treated like a
    // failed request.
    if (answer?.errorMessage) {
      // The answer itself may name the passengers.
      logError({ functionName, error: "skarvoAppBoardingPassesData API error" });
      return undefined;
    }
    // Data that the reader gives nothing for counts as no passes, not as a failure.
    return readBoardingPassPassengers(answer?.checkinData) ?? [];
  } catch (error) {
    logError({ functionName, error, additionalInfo: { url: URL } });
    return undefined;
  }
}
