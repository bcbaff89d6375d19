import { isRecord } from "@/common/isRecord";

export const InboxItemType = {
  Tevaro: "tevaro",
  InfoMessage: "info-message",
  WarningMessage: "warning-message",
  UrgentMessage: "urgent-message",
} as const;
export type InboxItemType = (typeof InboxItemType)[keyof typeof InboxItemType];

export type InboxEntryId = string | number;

export interface InboxEntry {
  /** False only for the welcome entry, whose id is -1. */
  messageIsFromServer: boolean;
  id: InboxEntryId;
  type: InboxItemType;
  title: string;
  message: string;
  /** In the language in which the message was loaded. */
  buttonLabel?: string;
  /** One of PNSTechnicalCode, or a code that this version doesn't know. */
  PNSTechnicalCode?: string;
  read: boolean;
  timestamp: string;
  bookingRef: string;
  /** As delivered: whoever shows it asks first whether the app opens such addresses. */
  urlToLinkTo?: string;
  /** Hidden entries stay in the list, so that a later load doesn't bring them back. */
  deleted?: boolean;
  appVersion?: string;
}

export function isInboxEntry(value: unknown): value is InboxEntry {
  return (
    isRecord(value) &&
    (typeof value.id === "string" || typeof value.id === "number") &&
    typeof value.timestamp === "string"
  );
}
