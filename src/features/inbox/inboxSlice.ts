import { createSlice } from "@reduxjs/toolkit";
import { isTruthy } from "@/common/truthiness";
import { deleteInboxMessage } from "./deleteInboxMessage";
import type { InboxEntry, InboxEntryId } from "./InboxEntry";
import { loadInboxMessages } from "./loadInboxMessages";
import { setInboxMessageAsRead } from "./setInboxMessageAsRead";

export interface InboxState {
  /** Only ever appended to, so that a position names the same entry until a reset. */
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

      // It goes at once and for good, whatever the server answers later.
      .addCase(deleteInboxMessage.pending, (state, { meta }) => {
        if (isTruthy(meta.arg)) change(state, meta.arg, { deleted: true });
      })

      .addCase(setInboxMessageAsRead.fulfilled, (state, { meta }) => {
        change(state, meta.arg, { read: true });
      });
  },
});
