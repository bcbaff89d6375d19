import { i18n } from "@/i18n/i18n";
import { showDialog } from "@/services/platform/dialog";

/** A booking leaves the app only after a yes. */
export const askBeforeRemoval = (remove: () => void, keep?: () => void) =>
  showDialog({
    title: i18n.t("general:sure_to_delete"),
    message: i18n.t("general:remove_booking_hint"),
    buttons: [
      { text: i18n.t("general:cancel"), style: "cancel", onPress: keep },
      { text: i18n.t("general:yes"), onPress: remove },
    ],
  });
