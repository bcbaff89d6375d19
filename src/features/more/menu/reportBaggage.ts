/*
 * Opens the baggage report's page while its remote switch is on, and otherwise shows a dialog in
 * its place.
 */
import { Feature, getRemoteFeatureToggle } from "@/config/featureSwitches";
import { i18n } from "@/i18n/i18n";
import { showDialog } from "@/services/platform/dialog";
import { openOutsidePage } from "../links/openOutsidePage";

export const reportBaggage = (address: string): void => {
  if (getRemoteFeatureToggle(Feature.REPORT_BAGGAGE)) {
    openOutsidePage(address);
    return;
  }
  showDialog({
    title: i18n.t("general:alert"),
    message: i18n.t("general:unhandled_navigate_baggage-report"),
  });
};
