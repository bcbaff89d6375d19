import { useTranslation } from "react-i18next";
import { isAllowedAddress } from "@/services/platform/links";
import { openExternalLink } from "@/ui/components/outsideLinks";
import type { InboxEntry } from "../InboxEntry";
import { isWelcomeMessage } from "./isWelcomeMessage";

/** In the device's own form; nothing for a time that can't be read. */
const formatTime = (timestamp: string) => {
  const time = new Date(timestamp);
  return Number.isNaN(time.getTime()) ? "" : time.toLocaleString();
};

/** What the card and the page of a message show. Only the welcome message follows the app's language. */
export const useEntryContent = (entry: InboxEntry) => {
  const { t } = useTranslation();
  const [title, message] = isWelcomeMessage(entry)
    ? t("general:msg_welcome_to_app").split("\n")
    : [entry.title, entry.message];
  const address = entry.urlToLinkTo;

  return {
    title: title ?? "",
    message,
    time: formatTime(entry.timestamp),
    link:
      address && isAllowedAddress(address)
        ? {
            label: entry.buttonLabel || t("general:continue"),
            open: () => openExternalLink(t("general:err_exit_app"), address),
          }
        : undefined,
  };
};
