import { createAppAsyncThunk } from "@/state/createAppAsyncThunk";
import { refreshBookings } from "./refreshBookings";
import { postApisContact } from "./requests";

/** Sends the contact details as the form has stored them; rejects when they aren't accepted. */
export const submitApisContactDetails = createAppAsyncThunk<true, void, { rejectValue: false }>(
  "apis/submitApisContactDetails",
  async (_, { dispatch, getState, rejectWithValue }) => {
    const submittedAt = Date.now();
    const { data } = getState().apis.contactDetails;
    if (!data) return rejectWithValue(false);
    const isAccepted = await postApisContact(data);
    // Also after a refusal: the trip may have been moved, and the next attempt needs its new day.
    const refresh = refreshBookings(dispatch, submittedAt);
    if (!isAccepted) return rejectWithValue(false);
    await refresh;
    return true;
  },
);
