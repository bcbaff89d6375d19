import { createAppAsyncThunk } from "@/state/createAppAsyncThunk";
import { refreshBookings } from "./refreshBookings";
import { postApisEntries } from "./requests";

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
    const isAccepted = await postApisEntries(data);
    await refreshBookings(dispatch, submittedAt);
    // Whoever leaves in the meantime may have begun another entry, which has nothing to do with this one.
    const isNewest = getState().apis.submitRequest.data === data;
    return fulfillWithValue(isAccepted, { isNewest });
  },
  { condition: (_, { getState }) => !getState().apis.submitRequest.isSubmitting },
);
