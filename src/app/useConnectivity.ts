import { onlineManager } from "@tanstack/react-query";
import { useEffect } from "react";
import { subscribeToNetwork } from "@/services/platform/network";
import { store } from "@/state/store";
import { systemSlice } from "@/state/system/systemSlice";

/** Keeps the store's offline flag and the query cache's online state with the device's network. */
export const useConnectivity = () => {
  useEffect(
    () =>
      subscribeToNetwork((isConnected) => {
        store.dispatch(systemSlice.actions.setNetworkState(!isConnected));
        onlineManager.setOnline(isConnected);
      }),
    [],
  );
};
