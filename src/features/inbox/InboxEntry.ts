import { amount, type Fitting, flag, recordOf, type Schema, text } from "@/common/schemas";

export const InboxItemType = {
  Tevaro: "tevaro",
  InfoMessage: "info-message",
  WarningMessage: "warning-message",
  UrgentMessage: "urgent-message",
} as const;

export const readInboxEntryId: Schema<string | number> = (value) => text(value) ?? amount(value);
export type InboxEntryId = Fitting<typeof readInboxEntryId>;

export const readInboxEntry = recordOf(
  { id: readInboxEntryId, timestamp: text },
  {
    /** False only for the welcome entry, whose id is -1. */
    messageIsFromServer: flag,
    /** An `InboxItemType`. */
    type: text,
    title: text,
    message: text,
    /** In the language in which the message was loaded. */
    buttonLabel: text,
    /** One of PNSTechnicalCode, or a code that this version doesn't know. */
    PNSTechnicalCode: text,
    read: flag,
    bookingRef: text,
    /** As delivered: whoever shows it asks first whether the app opens such addresses. */
    urlToLinkTo: text,
    /** Hidden entries stay in the list, so that a later load doesn't bring them back. */
    deleted: flag,
    appVersion: text,
  },
);
export type InboxEntry = Fitting<typeof readInboxEntry>;
