import { addEventListener, configure } from "@react-native-community/netinfo";

// Only the connection itself is of interest, not whether some outside host answers.
configure({ reachabilityShouldRun: () => false });

/**
 * Reports at once and after each change whether the device is connected; returns the function
 * that ends it.
 */
export const subscribeToNetwork = (onReport: (isConnected: boolean) => void): (() => void) =>
  addEventListener(({ isConnected }) => {
    if (isConnected !== null) onReport(isConnected);
  });
