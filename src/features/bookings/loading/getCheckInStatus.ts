/*
 * Asks the check-in service who is checked in for a booking, repeating the request while no usable
 * data comes. requestStatus turns a failed request into undefined, and the loop in
 * getCheckInStatus takes that as a reason to try again. Callers get undefined both when check-in
 * is closed and when all attempts were in vain.
 */
import { getOciClient } from "@/services/backend/clients/perCallClients";
import { logError } from "@/services/platform/logging";
import { isCheckInOpen } from "../flight-rules/checkInWindow";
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
    // Only the first message is looked at. An error is logged, yet the data is still read, as the
    // answer may hold some all the same.
    if (message?.severity === "ERROR") {
      logError({ functionName, error: `ocistatus API error: ${message.messageCode}` });
    }
    return readOciCheckInStatus(answer?.data);
  } catch (error) {
    logError({ functionName, error, additionalInfo: { url: URL } });
    return undefined;
  }
}

/**
 * Asks only while online check-in is open for a flight of the booking, and again, up to the given
 * number of requests, while the answers hold no data.
 */
export async function getCheckInStatus(
  { bookingDetails }: BookingRetrieval,
  mostRequests = 1,
): Promise<OciCheckInStatus | undefined> {
  if (!bookingDetails || !isCheckInOpen(bookingDetails)) return undefined;
  let status: OciCheckInStatus | undefined;
  // Requests follow one another without a pause. With a limit of 3 and data in the second answer,
  // two are sent; with 0, none.
  for (let request = 1; !status && request <= mostRequests; request++) {
    status = await requestStatus(bookingDetails);
  }
  return status;
}
