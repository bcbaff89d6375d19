/*
 * Judges an address by its scheme alone, without asking the browser; store schemes such as market
 * count as not openable.
 */
import type * as phone from "./canOpenAddress";
import { getScheme } from "./getScheme";
import { isAppScheme } from "./isAppScheme";

const BROWSER_SCHEMES = ["http", "https", "mailto", "tel"];

export const canOpenAddress: typeof phone.canOpenAddress = async (address) => {
  const scheme = getScheme(address);
  return BROWSER_SCHEMES.includes(scheme) || isAppScheme(scheme);
};
