import { connectBackend } from "@/services/backend/connections";
import { store } from "@/state/store";
import { configurationSettled } from "./appStartUpProcess";

/** Hands the backend layer what lies further down; called before anything is drawn. */
export const connectLayers = () => {
  connectBackend({
    getInstallationId: () => store.getState().system.installationID,
    waitForConfiguration: () => configurationSettled.promise,
  });
};
