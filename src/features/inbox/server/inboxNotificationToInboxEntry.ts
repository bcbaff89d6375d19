import { isRecord } from "@/common/isRecord";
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

/** All other codes, known or not, get a button only for an address. */
const getButtonLabel = (code: string, url: string) => {
  const label = Object.hasOwn(labels, code) ? labels[code] : url && "general:continue";
  return label ? i18n.t(label) : undefined;
};

const toText = (value: unknown) => (typeof value === "string" ? value : "");

const isIdentifier = (id: unknown) => typeof id === "string" || typeof id === "number";

/** Throws when there is no message or nothing to name it by. */
export const inboxNotificationToInboxEntry = (
  notification: InboxNotification,
  now = new Date(),
): InboxEntry => {
  const { id, notificationMessage, readAt, deliveryTime } = notification;
  if (!isIdentifier(id) || !isRecord(notificationMessage)) {
    throw new Error("A notification has no id or no message");
  }
  const { title, body, payload } = notificationMessage;
  const code = payload ? toText(payload.code) : PNSTechnicalCode.NONE;
  const url = toText(payload?.url);

  return {
    messageIsFromServer: true,
    id,
    type: InboxItemType.InfoMessage,
    title: toText(title),
    message: toText(body),
    buttonLabel: getButtonLabel(code, url),
    PNSTechnicalCode: code,
    read: isTruthy(readAt),
    timestamp: toText(deliveryTime) || now.toISOString(),
    bookingRef: toText(payload?.bookingReference),
    urlToLinkTo: url || undefined,
  };
};
