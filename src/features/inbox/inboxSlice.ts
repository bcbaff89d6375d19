import { createSlice } from "@reduxjs/toolkit";
import type { InboxEntry, InboxEntryId } from "./InboxEntry";
import { deleteInboxMessage, setInboxMessageAsRead } from "./inboxActions";
import { loadInboxMessages } from "./loadInboxMessages";

export interface InboxState {
  entries: InboxEntry[];
  loading: boolean;
  lastRefresh?: string;
}

const initialState: InboxState = { entries: [], loading: false };

/** An entry that is held already stays as it is, whatever the server says of it now. */
const addNew = (state: InboxState, loaded: readonly InboxEntry[]) => {
  const knownIds = new Set(state.entries.map(({ id }) => id));
  for (const entry of loaded) {
    if (knownIds.has(entry.id)) continue;
    knownIds.add(entry.id);
    state.entries.push(entry);
  }
};

/** All with this id: lists of earlier versions may hold one twice. */
const change = ({ entries }: InboxState, id: InboxEntryId, changes: Partial<InboxEntry>) => {
  for (const entry of entries) if (entry.id === id) Object.assign(entry, changes);
};

export const inboxSlice = createSlice({
  name: "inbox",
  initialState,
  reducers: { reset: () => initialState },
  extraReducers: (builder) => {
    builder
      .addCase(loadInboxMessages.pending, (state) => {
        state.loading = true;
      })
      .addCase(loadInboxMessages.fulfilled, (state, { payload, meta }) => {
        addNew(state, payload);
        if (state.entries.length === 0) state.entries.push(meta.welcomeEntry);
        state.loading = false;
        state.lastRefresh = meta.loadedAt;
      })
      .addCase(loadInboxMessages.rejected, (state) => {
        state.loading = false;
      })

      .addCase(deleteInboxMessage.pending, (state, { meta }) => {
        change(state, meta.arg, { deleted: true });
      })
      .addCase(setInboxMessageAsRead.fulfilled, (state, { meta }) => {
        change(state, meta.arg, { read: true });
      });
  },
});
