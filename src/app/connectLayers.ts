import { i18n } from "@/i18n/i18n";
import { connectBackend } from "@/services/backend/connections";
import { store } from "@/state/store";
import { showToastOrAlert } from "@/ui/components/notices";
import { waitForConfiguration } from "./configuration";

/** Hands the backend layer what lies further down; called before anything is drawn. */
export const connectLayers = () => {
  connectBackend({
    getInstallationId: () => store.getState().system.installationID,
    waitForConfiguration,
    showRetryFailedNotice: () =>
      showToastOrAlert({
        title: i18n.t("errorMessages:fetch_failed_again_title"),
        message: i18n.t("errorMessages:fetch_failed_again_body"),
      }),
  });
};
