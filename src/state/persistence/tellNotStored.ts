import { i18n } from "@/i18n/i18n";
import { showDialog } from "@/services/platform/dialog";

/** A dialog, since the passenger has to know it before leaving the app. */
export const tellNotStored = (): void =>
  showDialog({
    title: i18n.t("errorMessages:not_stored_title"),
    message: i18n.t("errorMessages:not_stored_body"),
  });
