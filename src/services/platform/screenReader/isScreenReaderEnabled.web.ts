import type * as phone from "./isScreenReaderEnabled";

/** Browsers don't tell pages whether a screen reader is on. */
export const isScreenReaderEnabled: typeof phone.isScreenReaderEnabled = async () => false;
