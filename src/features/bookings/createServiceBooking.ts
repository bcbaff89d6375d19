/*
 * Turns a tour operator's booking into a stored booking's shape by way of the service. Duplicates
 * are looked for twice: by reference before the request, and by the received details after it.
 * Refusals and failures leave as a rejected payload, except for real errors, which are thrown on.
 */
import { getCurrentLanguage, getSimpleLanguageCode } from "@/i18n/languages";
import { createAppAsyncThunk } from "@/state/createAppAsyncThunk";
import { getCurrentBookings } from "./flight-rules/archive";
import { getRoundedNow } from "./flight-rules/instants";
import { logBookingFailure } from "./loading/logBookingFailure";
import { createOrGetServiceBooking } from "./loading/serviceBookings";
import { readBookingDetails } from "./records/BookingDetails";
import { type BookingLoadFailure, withMessage } from "./records/BookingLoadError";
import type { BookingRetrieval } from "./records/BookingRetrieval";
import { areDetailsStored, isBookingStored } from "./records/isBookingStored";
import { refusals } from "./records/refusals";
import type { ServiceBooking } from "./records/ServiceBooking";

/** Adds a tour operator's booking; the next refresh brings what the service booking lacks. */
export const createServiceBooking = createAppAsyncThunk<
  BookingRetrieval,
  ServiceBooking,
  { rejectValue: BookingLoadFailure }
>("bookings/createServiceBooking", async (serviceBooking, { getState, rejectWithValue }) => {
  const { lastName: surname, bookingReference: bookingRef, departure: flightDate } = serviceBooking;
  // A function, not a value: the second check must see bookings that were stored while the request
  // ran.
  const getStored = () => getCurrentBookings(getState().bookings.data);
  if (isBookingStored(getStored(), bookingRef)) {
    return rejectWithValue(refusals.duplicatedBooking);
  }
  try {
    const language = getSimpleLanguageCode(getCurrentLanguage());
    // The answer may be one booking or a list. Wrapping and flattening yields the first in either
    // case, and undefined for an empty list, which the check below turns into a failure.
    const [received] = [await createOrGetServiceBooking(serviceBooking, language)].flat();
    const bookingDetails = readBookingDetails(received);
    if (!bookingDetails) return rejectWithValue(withMessage({}));
    if (areDetailsStored(getStored(), bookingDetails)) {
      return rejectWithValue(refusals.duplicatedBooking);
    }
    return { surname, bookingRef, flightDate, bookingDetails, _lastUpdated: getRoundedNow() };
  } catch (failure) {
    logBookingFailure("bookings/createServiceBooking", failure);
    // An Error is left to the thunk's own handling; anything else that was thrown becomes the
    // payload.
    if (failure instanceof Error) throw failure;
    return rejectWithValue(withMessage(failure as BookingLoadFailure));
  }
});
