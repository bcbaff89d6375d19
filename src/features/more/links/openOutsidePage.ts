import { i18n } from "@/i18n/i18n";
import { isAllowedAddress } from "@/services/platform/links";
import { showToastOrAlert } from "@/ui/components/notices";
import { openExternalLink } from "@/ui/components/outsideLinks";

/** Leaves the app once the passenger has agreed, and says so when there is nowhere to go. */
export const openOutsidePage = (address: string): void => {
  openExternalLink(i18n.t("general:err_exit_app"), address);
  if (!isAllowedAddress(address)) {
    showToastOrAlert({ message: i18n.t("errorMessages:something_went_wrong_body_default") });
  }
};
