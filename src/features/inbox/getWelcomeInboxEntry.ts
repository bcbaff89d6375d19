import { i18n } from "@/i18n/i18n";
import { type InboxEntry, InboxItemType } from "./InboxEntry";
import { PNSTechnicalCode } from "./PNSTechnicalCode";

/** The app's own first message. Screens take its texts anew, so that they follow the language. */
export const getWelcomeInboxEntry = (now = new Date()): InboxEntry => {
  const [title = "", message = ""] = i18n.t("general:msg_welcome_to_app").split("\n");
  return {
    id: -1,
    appVersion: "0",
    title,
    message,
    PNSTechnicalCode: PNSTechnicalCode.NONE,
    type: InboxItemType.InfoMessage,
    read: false,
    messageIsFromServer: false,
    timestamp: now.toISOString(),
    bookingRef: "",
  };
};
