/*
 * Opens a dialog with the configured message once the configuration has settled, as its value may
 * not be there before.
 */
import { useEffect } from "react";
import { ConfigValues } from "@/config/ConfigValues";
import { configurationSettled } from "@/config/configurationSettled";
import { getConfigValue } from "@/config/getConfigValue";
import { i18n } from "@/i18n/i18n";
import { ModalScreen } from "@/navigation/routeNames";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";

/** Shows once what the operator wants every passenger to know. */
export const useInformationMessage = () => {
  const { navigate } = useAppNavigation();

  useEffect(() => {
    // Cleared on unmount, so a configuration that settles late opens no dialog for a screen that
    // is gone.
    let isCurrent = true;
    void configurationSettled.promise.then(() => {
      const message = getConfigValue(ConfigValues.INFORMATION_MESSAGE);
      if (!message || !isCurrent) return;
      // The message may be a text key or the text itself; without a translation it is shown as it
      // stands.
      navigate(ModalScreen.GeneralMessage, {
        message: {
          title: i18n.t("general:notification"),
          messages: [i18n.t(message, { defaultValue: message })],
        },
      });
    });
    return () => {
      isCurrent = false;
    };
  }, [navigate]);
};
