/*
 * Offers an update that the passenger may put off. The hook tells whether one is due, and the
 * dialog opens only when the caller runs triggerNotification.
 */
import { ConfigValues } from "@/config/ConfigValues";
import { i18n } from "@/i18n/i18n";
import { showDialog } from "@/services/platform/dialog";
import { updatesByLoadingAnew } from "@/services/platform/platform";
import { updateApp } from "./updateApp";
import { useIsOutdated } from "./useIsOutdated";

export const useNotifyUpdate = (shouldForceUpdate: boolean) => {
  const isOutdated = useIsOutdated(ConfigValues.UPDATE_NOTIFY_VERSION);
  // A forced update takes precedence, so the passenger isn't also offered a "later" that wouldn't
  // hold.
  const shouldNotifyUpdate = !shouldForceUpdate && isOutdated;

  const triggerNotification = () => {
    if (!shouldNotifyUpdate) return;
    showDialog({
      title: i18n.t("notification"),
      message: i18n.t(updatesByLoadingAnew ? "app_outdated_browser" : "app_outdated"),
      buttons: [
        { text: i18n.t("later"), style: "cancel" },
        { text: i18n.t("update"), onPress: updateApp },
      ],
    });
  };

  return { shouldNotifyUpdate, triggerNotification };
};
