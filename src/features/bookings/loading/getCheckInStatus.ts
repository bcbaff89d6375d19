import { getOciClient } from "@/services/backend/clients/perCallClients";
import { logError } from "@/services/platform/logging";
import { legCanCheckIn } from "../flight-rules/checkInWindow";
import { getLegsFromBooking } from "../flight-rules/getLegsFromBooking";
import { getNextLeg } from "../flight-rules/nextDeparture";
import type { BookingDetails } from "../records/BookingDetails";
import type { BookingRetrieval } from "../records/BookingRetrieval";
import { getBookingAlphaNumericRef } from "../records/getBookingAlphaNumericRef";
import {
  type OciCheckInStatus,
  type OciStatusAnswer,
  readOciCheckInStatus,
} from "../records/OciCheckInStatus";

const URL = "ocistatus";

async function requestStatus(booking: BookingDetails): Promise<OciCheckInStatus | undefined> {
  const functionName = "getCheckInStatus";
  try {
    const client = await getOciClient();
    const { data: answer } = await client.get<OciStatusAnswer>(URL, {
      params: {
        lastName: booking.paxes[0]?.lastName,
        bookingReference: getBookingAlphaNumericRef(booking),
      },
    });
    const message = answer?.messages?.[0];
    if (message?.severity === "ERROR") {
      logError({ functionName, error: `ocistatus API error: ${message.messageCode}` });
    }
    return readOciCheckInStatus(answer?.data);
  } catch (error) {
    logError({ functionName, error, additionalInfo: { url: URL } });
    return undefined;
  }
}

/** Whether online check-in is open for the booking's next leg. */
export const isCheckInOpen = ({ bookingDetails }: BookingRetrieval): boolean =>
  bookingDetails !== undefined && legCanCheckIn(getNextLeg(getLegsFromBooking(bookingDetails)));

/**
 * Asks only while online check-in is open for the booking's next leg, and again, up to the given
 * number of requests, while the answers hold no data.
 */
export async function getCheckInStatus(
  booking: BookingRetrieval,
  mostRequests = 1,
): Promise<OciCheckInStatus | undefined> {
  const { bookingDetails } = booking;
  if (!bookingDetails || !isCheckInOpen(booking)) return undefined;
  let status: OciCheckInStatus | undefined;
  for (let request = 1; !status && request <= mostRequests; request++) {
    status = await requestStatus(bookingDetails);
  }
  return status;
}
