/*
 * Builds a translated question with two answers, where the type selects the texts: "language"
 * leads to `general:open_language_settings_title` and `general:open_language_settings`. A new type
 * therefore needs both texts under its value.
 */
import { i18n } from "@/i18n/i18n";
import { showDialog } from "@/services/platform/dialog";
import { openAppSettings } from "@/services/platform/permissions";

export const SettingsType = { Location: "location", Language: "language" } as const;
export type SettingsType = (typeof SettingsType)[keyof typeof SettingsType];

/** Asks whether to open the app's page in the phone's settings. */
export const openSettingsAlert = (
  type: SettingsType,
  onSettings?: () => void,
  onCancel?: () => void,
): void =>
  showDialog({
    title: i18n.t(`general:open_${type}_settings_title`),
    message: i18n.t(`general:open_${type}_settings`),
    buttons: [
      { text: i18n.t("general:cancel"), style: "cancel", onPress: onCancel },
      {
        text: i18n.t("general:settings"),
        // The settings are requested before the caller hears of it, and the callback doesn't wait
        // for them to open.
        onPress: () => {
          openAppSettings();
          onSettings?.();
        },
      },
    ],
  });
