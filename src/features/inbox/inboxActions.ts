import { Api } from "@/common/Api";
import { HttpStatus } from "@/services/backend/clients/HttpStatus";
import { getApiClient } from "@/services/backend/clients/perCallClients";
import { logError } from "@/services/platform/logging";
import { createAppAsyncThunk } from "@/state/createAppAsyncThunk";
import type { InboxEntryId } from "./InboxEntry";
import { getPushToken } from "./server/getPushToken";

/** Tells the server what has become of one of its messages; the welcome message is nobody else's business. */
const createInboxAction = (type: string, action: "HIDE" | "READ") =>
  createAppAsyncThunk<void, InboxEntryId>(type, async (id, { getState }) => {
    const entry = getState().inbox.entries.find((one) => one.id === id);
    if (!entry?.messageIsFromServer) return;
    const token = await getPushToken();
    if (!token) throw new Error("Push token not found");
    const client = await getApiClient();
    try {
      await client.patch(
        Api.INBOX,
        { notificationId: id, token, action },
        { validateStatus: (status) => status === HttpStatus.Ok },
      );
    } catch (error) {
      logError({ functionName: "updateMessageTable", error, additionalInfo: { action } });
      throw error;
    }
  });

/** Hides a message at once and for good, whatever the server answers. */
export const deleteInboxMessage = createInboxAction("inbox/delete", "HIDE");

/** Marks a message as read once the server knows. */
export const setInboxMessageAsRead = createInboxAction("inbox/setInboxMessageAsRead", "READ");
