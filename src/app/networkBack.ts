import { store } from "@/state/store";
import { stateReached } from "./stateReached";

export const isOffline = () => store.getState().system.isOffline;

/** Resolves when the device is connected, at once if it is already. */
export const networkBack = () => stateReached(() => !isOffline());
