import { ResponseCode } from "@/features/bookings";
import { logError } from "@/services/platform/logging";
import type { InboxEntry } from "../InboxEntry";
import { getPushToken } from "./getPushToken";
import { type MessageUpdateAction, updateMessageTable } from "./updateMessageTable";

type Outcome =
  | { isReported: true }
  /** Refused ones have reached the server or had no token to go there with; the others failed on the way. */
  | { isReported: false; isRefused: boolean; reason: string };

const getMessage = (failure: unknown) =>
  failure instanceof Object && "message" in failure ? String(failure.message) : String(failure);

/** Reports an action on a server's message; the welcome entry is nobody else's business. */
export const reportAction = async (
  functionName: string,
  { id, messageIsFromServer }: InboxEntry,
  action: MessageUpdateAction,
): Promise<Outcome> => {
  if (!messageIsFromServer) return { isReported: true };
  const token = await getPushToken();
  if (!token) return { isReported: false, isRefused: true, reason: "Push token not found" };
  try {
    const { code, message } = await updateMessageTable(id, token, action);
    if (code === ResponseCode.Ok) return { isReported: true };
    logError({ functionName, error: message });
    return { isReported: false, isRefused: true, reason: message };
  } catch (failure) {
    logError({ functionName, error: failure });
    return { isReported: false, isRefused: false, reason: getMessage(failure) };
  }
};
