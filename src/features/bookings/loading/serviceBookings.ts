/*
 * Talks to the service-booking part of the backend: lists to choose from are fetched with GET, and
 * the finished choice is sent with POST. The lists go through requestList, which logs and rethrows
 * failed requests, and then through takeData, which checks the code and unwraps the envelope. The
 * POST does its own checking and turns failures into booking load errors.
 */
import { Api } from "@/common/Api";
import { HttpStatus } from "@/services/backend/clients/HttpStatus";
import { plainClient } from "@/services/backend/clients/plainClient";
import { logDebugInfo } from "@/services/platform/logging";
import type { BookingApiEnvelope } from "../records/BookingApiEnvelope";
import type { BookingDetails } from "../records/BookingDetails";
import { describeAnswer, toBookingLoadError } from "../records/BookingLoadError";
import { ResponseCode } from "../records/ResponseCode";
import { readServiceBookingFlights, type ServiceBooking } from "../records/ServiceBooking";
import { addQuery, getBookingServiceAddress, type QueryParameter } from "./bookingServiceAddress";
import { logBookingFailure } from "./logBookingFailure";

const getAddress = (operation: string) => getBookingServiceAddress(Api.SERVICE_BOOKING + operation);

/** Rejects with the failed request, or with the service's own words when it answers another code. */
async function requestList<Entry>(
  functionName: string,
  operation: string,
  parameters: readonly QueryParameter[] = [],
): Promise<BookingApiEnvelope<Entry[]>> {
  const url = getAddress(operation);
  // Operations without parameters use the bare address, with no query added.
  const address = parameters.length > 0 ? addQuery(url, parameters) : url;
  try {
    return (await plainClient.get<BookingApiEnvelope<Entry[]>>(address)).data;
  } catch (error) {
    logBookingFailure(functionName, error, { url });
    throw error;
  }
}

/**
 * Any code but Ok throws the message itself, not an Error wrapped around it. This happens outside
 * the try of requestList, so that catch sees failed requests only.
 */
function takeData<Data>({ code, message, data }: BookingApiEnvelope<Data>): Data {
  if (code !== ResponseCode.Ok) throw message;
  return data;
}

export const getTourOperators = async () =>
  takeData(await requestList("getTourOperators", "tourOperators"));

export const getAirports = async (language: string) =>
  takeData(await requestList("getAirports", "airports", [["language", language]]));

export async function getFlights(origin: string, destination: string, departureDate: string) {
  const answer = await requestList<unknown>("getFlights", "flights", [
    ["origin", origin],
    ["destination", destination],
    ["departureDate", departureDate],
  ]);
  logDebugInfo("FlightResponse", answer);
  // The code is checked before the flights are read, so a refusal by the service still throws.
  // Only when the reader gives nothing does the caller get an empty list.
  return readServiceBookingFlights(takeData(answer)) ?? [];
}

/** Throws a `BookingLoadFailure`. */
export async function createOrGetServiceBooking(
  { bookingReference, tourOperator, flights, pax }: ServiceBooking,
  language: string,
): Promise<BookingDetails | BookingDetails[]> {
  const url = getAddress("createServiceBooking");
  try {
    // The fields are picked one by one, so anything else a ServiceBooking holds isn't sent.
    const body = JSON.stringify({ language, bookingReference, tourOperator, flights, pax });
    const headers = { Accept: "application/json", "Content-Type": "application/json" };
    const { status, data: answer } = await plainClient.post<
      BookingApiEnvelope<BookingDetails | BookingDetails[]>
    >(url, body, { headers });
    // Both the status and the code must be Ok. The data is passed on as received, be it one
    // booking or several.
    if (status === HttpStatus.Ok && answer?.code === ResponseCode.Ok) return answer.data;
    throw describeAnswer(status, answer);
  } catch (error) {
    logBookingFailure("createOrGetServiceBooking", error, { url });
    throw toBookingLoadError(error);
  }
}
