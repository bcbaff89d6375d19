import { isTruthy } from "@/common/truthiness";
import { logDebugInfo } from "@/services/platform/logging";
import { createAppAsyncThunk } from "@/state/createAppAsyncThunk";
import type { InboxEntryId } from "./InboxEntry";
import { reportAction } from "./server/reportAction";
import { MessageUpdateAction } from "./server/updateMessageTable";

interface Refusal {
  message: string;
  /** The entry's position, when there is one: it is hidden on this device all the same. */
  index?: number;
}

/** Hides a message here and on the server; gives its position in the stored list. */
export const deleteInboxMessage = createAppAsyncThunk<
  number,
  InboxEntryId,
  { rejectValue: Refusal }
>("inbox/delete", async (id, { getState, rejectWithValue }) => {
  const refuse = (refusal: Refusal) => {
    void logDebugInfo("error while deleting inbox message", refusal.message);
    return rejectWithValue(refusal);
  };

  const { entries } = getState().inbox;
  const index = entries.findIndex((entry) => entry.id === id);
  const entry = entries[index];
  if (!entry || !isTruthy(id)) {
    return refuse({ message: `Error deleting message ${id}: Not found` });
  }
  const outcome = await reportAction("inbox/delete", entry, MessageUpdateAction.hide);
  if (outcome.isReported) return index;
  const start = outcome.isRefused
    ? `Error deleting message ${id}`
    : `Error while deleting message ${id} from server`;
  return refuse({ message: `${start}: ${outcome.reason}`, index });
});
