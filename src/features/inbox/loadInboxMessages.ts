import { createAppAsyncThunk } from "@/state/createAppAsyncThunk";
import { getWelcomeInboxEntry } from "./getWelcomeInboxEntry";
import type { InboxEntry } from "./InboxEntry";
import { getPushToken } from "./server/getPushToken";
import { inboxNotificationToInboxEntry } from "./server/inboxNotificationToInboxEntry";
import { loadMessageTable } from "./server/loadMessageTable";

interface LoadMeta {
  /** For an inbox that would otherwise be empty. */
  welcomeEntry: InboxEntry;
  loadedAt: string;
}

/** Brings the messages that the server holds for this device. */
export const loadInboxMessages = createAppAsyncThunk<
  InboxEntry[],
  void,
  { rejectValue: string; fulfilledMeta: LoadMeta }
>("inbox/loadInboxMessages", async (_, { rejectWithValue, fulfillWithValue }) => {
  const token = await getPushToken();
  if (!token) return rejectWithValue("Push token not found");
  const notifications = await loadMessageTable(token);
  if (!notifications) return rejectWithValue("No messages found");
  const now = new Date();
  return fulfillWithValue(
    notifications.map((notification) => inboxNotificationToInboxEntry(notification, now)),
    { welcomeEntry: getWelcomeInboxEntry(now), loadedAt: now.toISOString() },
  );
});
