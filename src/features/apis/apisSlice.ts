import { createSlice } from "@reduxjs/toolkit";
import type { ApisContactRequest } from "./ApisContactRequest";
import type { ApisSubmitRequest } from "./ApisSubmitRequest";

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

export const apisSlice = createSlice({
  name: "apis",
  initialState,
  reducers: { reset: () => initialState },
});
