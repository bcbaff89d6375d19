/*
 * Turns a notification from the server into the entry that the inbox stores and shows. Missing
 * texts become empty strings, and a missing address becomes undefined.
 */
import { isTruthy } from "@/common/truthiness";
import { i18n } from "@/i18n/i18n";
import { type InboxEntry, InboxItemType } from "../InboxEntry";
import { PNSTechnicalCode } from "../PNSTechnicalCode";
import type { InboxNotification } from "./InboxNotification";

const labels: Record<string, "general:continue" | "general:msg_checkin" | "general:add_apis"> = {
  [PNSTechnicalCode.FCDLY]: "general:continue",
  [PNSTechnicalCode.INACI]: "general:msg_checkin",
  [PNSTechnicalCode.INAPIS]: "general:add_apis",
  [PNSTechnicalCode.INDSES]: "general:continue",
  [PNSTechnicalCode.INDSVS]: "general:continue",
  [PNSTechnicalCode.INDSAU]: "general:continue",
  [PNSTechnicalCode.INDSSA]: "general:continue",
  [PNSTechnicalCode.INDSBC]: "general:continue",
  [PNSTechnicalCode.INCI24]: "general:msg_checkin",
};

/**
 * What the message's button says. It is shown only with an address; without one, messages of the codes above
 * still keep their label, and all others have none.
 */
const getButtonLabel = (code: string, url: string) => {
  // A listed code wins over the address. Any other code gets the general label if there is an
  // address: INACI without one gives the check-in label, an unlisted code without one gives none.
  // hasOwn keeps a code such as "toString" from finding an inherited property.
  const label = Object.hasOwn(labels, code) ? labels[code] : url && "general:continue";
  // Translated here, once, so the stored label keeps the language of this moment.
  return label ? i18n.t(label) : undefined;
};

/**
 * The current time stands in when the delivery time is missing or empty.
 */
export const inboxNotificationToInboxEntry = (
  notification: InboxNotification,
  now = new Date(),
): InboxEntry => {
  const { id, notificationMessage, readAt, deliveryTime } = notification;
  const { title, body, payload } = notificationMessage;
  // No payload gives NONE, a payload without a code an empty string.
  const code = payload ? (payload.code ?? "") : PNSTechnicalCode.NONE;
  const url = payload?.url ?? "";

  return {
    messageIsFromServer: true,
    id,
    type: InboxItemType.InfoMessage,
    title: title ?? "",
    message: body ?? "",
    buttonLabel: getButtonLabel(code, url),
    PNSTechnicalCode: code,
    read: isTruthy(readAt),
    timestamp: deliveryTime || now.toISOString(),
    bookingRef: payload?.bookingReference ?? "",
    urlToLinkTo: url || undefined,
  };
};
