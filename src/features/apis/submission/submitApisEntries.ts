import { removeTime } from "@/common/dates";
import { isBookingPresent, selectAllBookings } from "@/features/bookings";
import { createAppAsyncThunk } from "@/state/createAppAsyncThunk";
import type { RootState } from "@/state/RootState";
import type { ApisSubmitRequest } from "../records/ApisSubmitRequest";
import { refreshBookings } from "./refreshBookings";
import { postApisEntries } from "./requests";

/** Its trip may have been moved since the entry was begun, and the service finds it by the new day only. */
const withPresentDay = (entry: ApisSubmitRequest, state: RootState): ApisSubmitRequest => {
  const { reference } = entry.bookingReference;
  const booking = selectAllBookings(state).find((record) => isBookingPresent(record, reference));
  return booking?.flightDate ? { ...entry, departureDate: removeTime(booking.flightDate) } : entry;
};

/** Sends the entry that is being filled in. Fulfils with whether the service has accepted it. */
export const submitApisEntries = createAppAsyncThunk<
  boolean,
  void,
  { rejectValue: false; fulfilledMeta: { isNewest: boolean } }
>(
  "apis/submitApisEntries",
  async (_, { dispatch, getState, fulfillWithValue, rejectWithValue }) => {
    const submittedAt = Date.now();
    const { data } = getState().apis.submitRequest;
    if (!data) return rejectWithValue(false);
    const isAccepted = await postApisEntries(withPresentDay(data, getState()));
    await refreshBookings(dispatch, submittedAt);
    // Whoever leaves in the meantime may have begun another entry, which has nothing to do with this one.
    const isNewest = getState().apis.submitRequest.data === data;
    return fulfillWithValue(isAccepted, { isNewest });
  },
  { condition: (_, { getState }) => !getState().apis.submitRequest.isSubmitting },
);
