import { i18n } from "@/i18n/i18n";
import { EventAction, EventCategory, trackFeatureUse } from "@/services/platform/analytics";
import { showDialog } from "@/services/platform/dialog";
import { isAllowedAddress, openAddress } from "@/services/platform/links";
import { cleanAddress } from "@/services/platform/records";
import { recordRefusedAddress } from "./recordRefusedAddress";

/**
 * Opens an address outside the app once the user has agreed. The text's lines are title, question and
 * the two answers, each a single word: "Yes No".
 */
export const openExternalLink = (text: string, url: string): void => {
  if (!isAllowedAddress(url)) {
    recordRefusedAddress("openExternalLink", url);
    return;
  }

  const [title = "", message, answers = ""] = text.split("\n");
  const [confirm, dismiss] = answers.split(" ");
  trackFeatureUse(EventCategory.EXTERNAL_LINK, EventAction.VIEW, {
    url: cleanAddress(url),
  });
  showDialog({
    title,
    message,
    buttons: [
      { text: confirm || i18n.t("general:yes"), onPress: () => openAddress(url) },
      { text: dismiss || i18n.t("general:cancel") },
    ],
  });
};
