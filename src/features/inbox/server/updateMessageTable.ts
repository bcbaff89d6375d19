/*
 * Sends a PATCH to the inbox endpoint that pairs a message's identifier and a token with the
 * action HIDE or READ. A success comes back as a small record made from the HTTP answer. A failure
 * is logged with the full address and then thrown on as a plain object, so callers look at its
 * fields instead of testing for an Axios error.
 */
import { isAxiosError } from "axios";
import { Api } from "@/common/Api";
import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import { getApiClient } from "@/services/backend/clients/perCallClients";
import { logError } from "@/services/platform/logging";
import type { InboxEntryId } from "../InboxEntry";

export const MessageUpdateAction = { hide: "HIDE", read: "READ" } as const;
export type MessageUpdateAction = (typeof MessageUpdateAction)[keyof typeof MessageUpdateAction];

/** Tells the server what has become of a message. Fails with {code, message, data}. */
export const updateMessageTable = async (
  notificationId: InboxEntryId,
  token: string,
  action: MessageUpdateAction,
) => {
  try {
    // Getting the client lies inside the try as well, so a failure here is logged and reshaped
    // like a failed request.
    const client = await getApiClient();
    const { status, statusText, data } = await client.patch(Api.INBOX, {
      notificationId,
      token,
      action,
    });
    return { responseCode: status, code: String(status), message: statusText, data };
  } catch (error) {
    const url = getConfigValue(ConfigValues.API_URL) + Api.INBOX;
    logError({ functionName: "updateMessageTable", error, additionalInfo: { url } });
    // An error from elsewhere than Axios has no code that is passed on: new Error("x") gives the
    // message "Error: x" and an undefined code.
    const { code, message } = isAxiosError(error) ? error : { message: String(error) };
    throw { code, message, data: {} };
  }
};
