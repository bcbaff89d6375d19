import { createSlice } from "@reduxjs/toolkit";
import type { InboxEntry } from "./InboxEntry";

export interface InboxState {
  entries: InboxEntry[];
  loading: boolean;
  lastRefresh?: string;
}

const initialState: InboxState = { entries: [], loading: false };

export const inboxSlice = createSlice({
  name: "inbox",
  initialState,
  reducers: { reset: () => initialState },
});
