import { isRecord } from "@/common/isRecord";

export type InboxItemType = "tevaro" | "info-message" | "warning-message" | "urgent-message";

export interface InboxEntry {
  /** False only for the welcome entry, whose id is -1. */
  messageIsFromServer: boolean;
  id: string | number;
  type: InboxItemType;
  title: string;
  message: string;
  buttonLabel?: string;
  PNSTechnicalCode?: string;
  read: boolean;
  timestamp: string;
  bookingRef: string;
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
