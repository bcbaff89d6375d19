import { createAppAsyncThunk } from "@/state/createAppAsyncThunk";
import { refreshBookings } from "./refreshBookings";
import { postApisContact } from "./requests";

/** Sends the contact details as the form has stored them; rejects when they aren't accepted. */
export const submitApisContactDetails = createAppAsyncThunk<true, void, { rejectValue: false }>(
  "apis/submitApisContactDetails",
  async (_, { dispatch, getState, rejectWithValue }) => {
    const submittedAt = Date.now();
    const { data } = getState().apis.contactDetails;
    if (!data || !(await postApisContact(data))) return rejectWithValue(false);
    await refreshBookings(dispatch, submittedAt);
    return true;
  },
);
