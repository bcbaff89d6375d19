import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { text } from "@/common/schemas";
import { type BookingRetrieval, isBookingPresent } from "@/features/bookings";
import type { ApisContactRequest } from "./records/ApisContactRequest";
import type { ApisInformation, ApisSubmitRequest } from "./records/ApisSubmitRequest";
import { submitApisContactDetails } from "./submission/submitApisContactDetails";
import { submitApisEntries } from "./submission/submitApisEntries";

interface Submission<Data> {
  data?: Data;
  isSubmitting: boolean;
  hasError: boolean;
}

export interface ApisState {
  submitRequest: Submission<ApisSubmitRequest>;
  contactDetails: Submission<ApisContactRequest>;
}

const initialState: ApisState = {
  submitRequest: { isSubmitting: false, hasError: false },
  contactDetails: { isSubmitting: false, hasError: false },
};

const start = (submission: Submission<unknown>) => {
  submission.hasError = false;
  submission.isSubmitting = true;
};

/** Passengers' data stay on the device only as long as the booking that they belong to. */
export const keepApisOfBookings = (
  apis: ApisState,
  bookings: readonly BookingRetrieval[],
): ApisState => {
  const isLeftOver = ({ data }: Submission<ApisSubmitRequest | ApisContactRequest>) =>
    data !== undefined &&
    // A stored record may lack what it held when it was written, or hold something else.
    !bookings.some((booking) => isBookingPresent(booking, text(data?.bookingReference?.reference)));
  const isEntryLeftOver = isLeftOver(apis.submitRequest);
  const areContactsLeftOver = isLeftOver(apis.contactDetails);
  if (!isEntryLeftOver && !areContactsLeftOver) return apis;
  return {
    submitRequest: isEntryLeftOver ? initialState.submitRequest : apis.submitRequest,
    contactDetails: areContactsLeftOver ? initialState.contactDetails : apis.contactDetails,
  };
};

/** What was typed stays. */
const fail = (submission: Submission<unknown>) => {
  submission.hasError = true;
  submission.isSubmitting = false;
};

export const apisSlice = createSlice({
  name: "apis",
  initialState,
  reducers: {
    reset: () => initialState,
    resetSubmitRequest: (state) => {
      state.submitRequest = initialState.submitRequest;
    },
    setSubmitRequest: (state, { payload }: PayloadAction<ApisSubmitRequest>) => {
      state.submitRequest.data = payload;
    },
    updateSubmitRequestPassenger: (
      state,
      { payload }: PayloadAction<Partial<ApisInformation> & Pick<ApisInformation, "paxRef">>,
    ) => {
      const entry = state.submitRequest.data?.informations.find(
        ({ paxRef }) => paxRef.paxIndex === payload.paxRef.paxIndex,
      );
      if (entry) Object.assign(entry, payload);
    },
    updateAllSubmitRequestPassengers: (
      state,
      { payload }: PayloadAction<Partial<ApisInformation>>,
    ) => {
      for (const entry of state.submitRequest.data?.informations ?? []) {
        Object.assign(entry, payload);
      }
    },
    resetContactDetails: (state) => {
      state.contactDetails = initialState.contactDetails;
    },
    setContactDetails: (state, { payload }: PayloadAction<ApisContactRequest>) => {
      state.contactDetails.data = payload;
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(submitApisEntries.pending, ({ submitRequest }) => start(submitRequest))
      .addCase(submitApisEntries.fulfilled, (state, { payload: isAccepted, meta }) => {
        if (!meta.isNewest) state.submitRequest.isSubmitting = false;
        else if (isAccepted) state.submitRequest = initialState.submitRequest;
        else fail(state.submitRequest);
      })
      .addCase(submitApisEntries.rejected, ({ submitRequest }) => fail(submitRequest))

      .addCase(submitApisContactDetails.pending, ({ contactDetails }) => start(contactDetails))
      .addCase(submitApisContactDetails.fulfilled, (state) => {
        state.contactDetails = initialState.contactDetails;
      })
      .addCase(submitApisContactDetails.rejected, ({ contactDetails }) => fail(contactDetails));
  },
});
