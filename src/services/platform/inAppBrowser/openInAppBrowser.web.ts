/*
 * Leaves the address to openAddress, ignores the options and resolves even when it is refused.
 */
import { openAddress } from "../links";
import type * as phone from "./openInAppBrowser";

export const openInAppBrowser: typeof phone.openInAppBrowser = async (address) => {
  await openAddress(address);
};
