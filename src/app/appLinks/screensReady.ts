import { createSignal } from "@/common/createSignal";

/** Settles when the stored state is there, navigation works and the start-up process has ended. */
export const screensReady = createSignal();
