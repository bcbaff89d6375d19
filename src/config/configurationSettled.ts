import { createSignal } from "@/common/createSignal";

/** Settles when the start doesn't wait for the configuration any longer. */
export const configurationSettled = createSignal();
