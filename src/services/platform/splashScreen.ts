import { hideAsync, preventAutoHideAsync } from "expo-splash-screen";
import { logError } from "./logging";

/** Call it before the first drawing; the splash screen then stays until it is hidden. */
export const keepSplashScreen = async (): Promise<void> => {
  try {
    await preventAutoHideAsync();
  } catch (error) {
    logError({ functionName: "keepSplashScreen", error });
  }
};

export const hideSplashScreen = async (): Promise<void> => {
  try {
    await hideAsync();
  } catch (error) {
    logError({ functionName: "hideSplashScreen", error });
  }
};
