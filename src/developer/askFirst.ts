import { i18n } from "@/i18n/i18n";
import { showDialog } from "@/services/platform/dialog";

/** Runs an action that can't be undone once the user has agreed to it. */
export const askFirst = (question: string, onConfirm: () => void): void =>
  showDialog({
    title: i18n.t("general:alert"),
    message: i18n.t(question),
    buttons: [
      { text: i18n.t("general:cancel"), style: "cancel" },
      { text: i18n.t("general:yes"), onPress: onConfirm },
    ],
  });
