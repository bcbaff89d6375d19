/*
 * Loads one trip from the code, name and day typed into a form and turns it into a stored-booking
 * record. The form is checked before the request, and the loaded details are checked again after
 * it, because the list of bookings can change in between. The record then either goes to the
 * history or is handed back as the payload. Expected failures come back as rejection values with a
 * message.
 */
import type { FormField } from "@/common/forms";
import { getCurrentLanguage } from "@/i18n/languages";
import { createAppAsyncThunk } from "@/state/createAppAsyncThunk";
import { addBoardingPassesToStore } from "./addBoardingPassesToStore";
import { bookingHistorySlice } from "./bookingHistorySlice";
import { getCurrentBookings, handleArchivedBooking } from "./flight-rules/archive";
import { checkDowngrade } from "./loading/checkDowngrade";
import { enhanceBookingWithAdditionalParams } from "./loading/enhanceBookingWithAdditionalParams";
import { loadBooking } from "./loading/loadBooking";
import { removeCancelledPax } from "./loading/removeCancelledPax";
import type { BookingDetails } from "./records/BookingDetails";
import {
  BookingLoadErrorMessage,
  type BookingLoadFailure,
  withMessage,
} from "./records/BookingLoadError";
import type { BookingRetrieval } from "./records/BookingRetrieval";
import { areDetailsStored, isBookingStored } from "./records/isBookingStored";
import { ResponseCode } from "./records/ResponseCode";
import { refusals } from "./records/refusals";

type TextField = FormField<string>;

interface BookingForm {
  lastName: TextField;
  bookingRef: TextField;
  deptDate: TextField;
  tourOperator?: TextField;
}

/**
 * A not-found failure gets a fixed text here, replacing whatever message it carried. The other
 * failures take theirs from withMessage.
 */
const toRejection = (failure: BookingLoadFailure): BookingLoadFailure =>
  failure.responseCode === ResponseCode.BookingNotFound
    ? { ...failure, message: BookingLoadErrorMessage.BOOKING_NOT_FOUND }
    : withMessage(failure);

/** Adds a booking by its code. Gives nothing when the booking went straight to the history. */
export const fetchBooking = createAppAsyncThunk<
  BookingRetrieval | undefined,
  BookingForm,
  { rejectValue: BookingLoadFailure }
>(
  "bookings/fetchBooking",
  async (form, { getState, dispatch, rejectWithValue }) => {
    // The defaults stand in for undefined, not for null. The date has none, since a missing or
    // empty date ends the thunk before a request is made.
    const { value: lastName = "" } = form.lastName;
    const { value: bookingRef = "" } = form.bookingRef;
    const { value: flightDate } = form.deptDate;
    // A function rather than a value, so that the check after the request reads the state anew.
    const getStored = () => getCurrentBookings(getState().bookings.data);

    if (!flightDate) return rejectWithValue(refusals.missingParams);
    if (isBookingStored(getStored(), bookingRef)) {
      return rejectWithValue(refusals.duplicatedBooking);
    }

    let bookingDetails: BookingDetails | undefined;
    try {
      bookingDetails = await loadBooking({
        lastName,
        bookingRef,
        departureDate: flightDate,
        language: getCurrentLanguage(),
        tourOperator: form.tourOperator?.value,
      });
    } catch (failure) {
      // Real errors are thrown on. What remains is treated as a failure of the load and becomes
      // the rejection value.
      if (failure instanceof Error) throw failure;
      return rejectWithValue(toRejection(failure as BookingLoadFailure));
    }
    if (!bookingDetails) return rejectWithValue(refusals.bookingNotFound);

    // The first check knew just the typed code. This one compares what the service returned with
    // the bookings stored by now.
    if (areDetailsStored(getStored(), bookingDetails)) {
      return rejectWithValue(refusals.duplicatedBooking);
    }

    const { reference } = bookingDetails.reference;
    // The record is filed under the reference in the answer, which may differ from the code that
    // was typed.
    const loaded = { surname: lastName, bookingRef: reference, flightDate, bookingDetails };
    const record = await enhanceBookingWithAdditionalParams(removeCancelledPax(loaded));
    // This runs before the archive decision, so passes are stored for a booking that ends up in
    // the history too.
    await addBoardingPassesToStore(record, dispatch);
    checkDowngrade(bookingDetails, dispatch);

    const isArchived = handleArchivedBooking(record, () => {
      dispatch(bookingHistorySlice.actions.addArchivedBooking(record));
    });
    if (isArchived) return undefined;
    // It may have gone to the history before it was moved to a later day.
    dispatch(bookingHistorySlice.actions.removeArchivedBooking(record.bookingRef));
    return record;
  },
  {
    // A second call is turned away while a single booking is being fetched, and that refusal is
    // dispatched as a rejected action.
    condition: (_, { getState }) => !getState().bookings.isFetchingSingle,
    dispatchConditionRejection: true,
  },
);
