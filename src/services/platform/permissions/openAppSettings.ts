import { Linking } from "react-native";
import { logError } from "../logging";

/** Opens the app's page in the system settings. */
export const openAppSettings = (): void => {
  Linking.openSettings().catch((error: unknown) =>
    logError({ functionName: "openAppSettings", error }),
  );
};
