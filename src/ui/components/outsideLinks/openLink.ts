/*
 * Asks before leaving the app, with the caller's texts or general ones. The address is checked
 * first, so a refused one leaves a record and no dialog appears.
 */
import { i18n } from "@/i18n/i18n";
import { showDialog } from "@/services/platform/dialog";
import { canOpenAddress, openAddress } from "@/services/platform/links";
import { recordRefusedAddress } from "./recordRefusedAddress";

interface Link {
  url?: string | URL;
  title?: string;
  message?: string;
}

/** Opens an address outside the app once the user has agreed. */
export const openLink = async ({ url, title, message }: Link): Promise<void> => {
  // Without an address nothing happens, not even a record.
  if (!url) return;
  const address = url.toString();
  // The check is asynchronous, so the dialog appears only after the device has answered.
  if (!(await canOpenAddress(address))) return recordRefusedAddress("openLink", address);

  showDialog({
    title: title || i18n.t("general:alert"),
    message: message || i18n.t("general:open_external_link"),
    buttons: [
      { text: i18n.t("general:cancel"), style: "cancel" },
      { text: i18n.t("general:yes"), onPress: () => openAddress(address) },
    ],
  });
};
