import { onlineManager } from "@tanstack/react-query";
import { useSyncExternalStore } from "react";

const isOnline = () => onlineManager.isOnline();

/** Whether the device has a network. */
export const useIsOnline = (): boolean => useSyncExternalStore(onlineManager.subscribe, isOnline);
