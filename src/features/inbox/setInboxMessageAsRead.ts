/*
 * Finds a message in the stored inbox by its identifier, has reportAction tell the server that it
 * was read, and settles the thunk with the message's index or with a text that says why it failed.
 * It changes no state itself: whoever handles the fulfilled action gets the index to work with.
 */
import { logDebugInfo } from "@/services/platform/logging";
import { createAppAsyncThunk } from "@/state/createAppAsyncThunk";
import type { InboxEntryId } from "./InboxEntry";
import { reportAction } from "./server/reportAction";
import { MessageUpdateAction } from "./server/updateMessageTable";

const functionName = "inbox/setInboxMessageAsRead";

/** Marks a message as read, once the server knows; gives its position in the stored list. */
export const setInboxMessageAsRead = createAppAsyncThunk<
  number,
  InboxEntryId,
  { rejectValue: string }
>(functionName, async (id, { getState, rejectWithValue }) => {
  // Logs the reason and makes it the rejected payload. Callers have to return the result, as the
  // call alone does not end the thunk.
  const refuse = (reason: string) => {
    void logDebugInfo("error while setting inbox message as read", reason);
    return rejectWithValue(reason);
  };

  const { entries } = getState().inbox;
  const index = entries.findIndex((entry) => entry.id === id);
  const entry = entries[index];
  // An unknown identifier gives index -1 and thus no entry, so the text reads "... as read -1: Not
  // found" and no request is made.
  if (!entry) return refuse(`Error setting message as read ${index}: Not found`);
  const outcome = await reportAction(functionName, entry, MessageUpdateAction.read);
  if (outcome.isReported) return index;
  const start = outcome.isRefused
    ? `Error setting message as read ${index}`
    : `Error while setting message as read ${index} from server`;
  return refuse(`${start}: ${outcome.reason}`);
});
