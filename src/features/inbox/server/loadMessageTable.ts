import { isAxiosError } from "axios";
import { Api } from "@/common/Api";
import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import { ResponseCode } from "@/features/bookings";
import { HttpStatus } from "@/services/backend/clients/HttpStatus";
import { plainClient } from "@/services/backend/clients/plainClient";
import { logDebugInfo, logError } from "@/services/platform/logging";
import { type InboxNotification, readNotifications } from "./InboxNotification";

const functionName = "loadMessageTable";

/** The address ends with the push token, which no record may hold. */
const withoutToken = (error: unknown, url: string) =>
  isAxiosError(error)
    ? {
        isAxiosError: true,
        message: error.message,
        config: { method: "get", url },
        response: error.response,
      }
    : error;

/**
 * The device's messages on the server. A failure counts as an empty inbox; nothing comes back only when
 * the service answers well but without a list.
 */
export const loadMessageTable = async (token: string): Promise<InboxNotification[] | undefined> => {
  const url = getConfigValue(ConfigValues.API_URL) + Api.INBOX;
  try {
    const { status, data: answer } = await plainClient.get(url + token);
    const { code, data } = answer ?? {};
    if (!data || status === HttpStatus.NotFound || code === ResponseCode.MessageTableNotFound) {
      void logDebugInfo("loadMessageTable>no payload");
      return [];
    }
    if (status === HttpStatus.Ok && code === ResponseCode.Ok)
      return readNotifications(data.pushNotifications);
    logError({
      functionName,
      error: "wrong http status",
      additionalInfo: { url, httpCode: status, payloadCode: code, payload: data },
    });
  } catch (error) {
    logError({ functionName, error: withoutToken(error, url) });
  }
  return [];
};
