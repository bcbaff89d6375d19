/*
 * Fetches the online check-in status of a booking. The next leg decides whether to ask at all;
 * then requests follow one another until one brings data or their number is used up. Failures are
 * logged and end as undefined, so callers needn't catch them.
 */
import { getOciClient } from "@/services/backend/clients/perCallClients";
import { logError } from "@/services/platform/logging";
import type { BookingDetails } from "./BookingDetails";
import type { BookingRetrieval } from "./BookingRetrieval";
import { legCanCheckIn } from "./checkInWindow";
import { getBookingAlphaNumericRef } from "./getBookingAlphaNumericRef";
import { getLegsFromBooking } from "./getLegsFromBooking";
import { getNextLeg } from "./nextDeparture";
import type { OciCheckInStatus, OciStatusAnswer } from "./OciCheckInStatus";

const URL = "ocistatus";

async function requestStatus(booking: BookingDetails): Promise<OciCheckInStatus | undefined> {
  const functionName = "getCheckInStatus";
  try {
    // Inside the try, so that failing to get a client is handled like a failed request.
    const client = await getOciClient();
    const { data: answer } = await client.get<OciStatusAnswer>(URL, {
      params: {
        lastName: booking.paxes[0]?.lastName,
        bookingReference: getBookingAlphaNumericRef(booking),
      },
    });
    const message = answer?.messages?.[0];
    // Only the first message is looked at. An error is logged, but data sent along with it is
    // still returned.
    if (message?.severity === "ERROR") {
      logError({ functionName, error: `ocistatus API error: ${message.messageCode}` });
    }
    return answer?.data;
  } catch (error) {
    logError({ functionName, error, additionalInfo: { url: URL } });
    return undefined;
  }
}

/**
 * Asks only while online check-in is open for the booking's next leg, and again, up to the given
 * number of requests, while the answers hold no data.
 */
export async function getCheckInStatus(
  { bookingDetails }: BookingRetrieval,
  mostRequests = 1,
): Promise<OciCheckInStatus | undefined> {
  if (!bookingDetails || !legCanCheckIn(getNextLeg(getLegsFromBooking(bookingDetails)))) {
    return undefined;
  }
  let status: OciCheckInStatus | undefined;
  // A failed request also gives undefined and so uses up one attempt. The next follows without a
  // pause.
  for (let request = 1; !status && request <= mostRequests; request++) {
    status = await requestStatus(bookingDetails);
  }
  return status;
}
