import { ConfigValues } from "@/config/ConfigValues";
import { useRemoteConfigVersion } from "@/config/useRemoteConfigVersion";
import { i18n } from "@/i18n/i18n";
import { showDialog } from "@/services/platform/dialog";
import { isBelowVersion } from "./isBelowVersion";
import { openAppStore } from "./openAppStore";

export const useNotifyUpdate = (shouldForceUpdate: boolean) => {
  useRemoteConfigVersion();
  const shouldNotifyUpdate =
    !shouldForceUpdate && isBelowVersion(ConfigValues.UPDATE_NOTIFY_VERSION);

  const triggerNotification = () => {
    if (!shouldNotifyUpdate) return;
    showDialog({
      title: i18n.t("notification"),
      message: i18n.t("app_outdated"),
      buttons: [
        { text: i18n.t("later"), style: "cancel" },
        { text: i18n.t("update"), onPress: openAppStore },
      ],
    });
  };

  return { shouldNotifyUpdate, triggerNotification };
};
