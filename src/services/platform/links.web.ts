/*
 * Opens addresses from within a browser, choosing the way by their scheme alone.
 */
import { getScheme, isAppScheme } from "./linkSchemes";
import type * as phone from "./links";

export { getScheme, isAllowedAddress } from "./linkSchemes";

/**
 * Store schemes are missing here, so an address can pass isAllowedAddress and still not be
 * openable in the browser.
 */
const BROWSER_SCHEMES = ["http", "https", "mailto", "tel"];

export const canOpenAddress: typeof phone.canOpenAddress = async (address) => {
  const scheme = getScheme(address);
  return BROWSER_SCHEMES.includes(scheme) || isAppScheme(scheme);
};

export const openAddress: typeof phone.openAddress = async (address) => {
  const scheme = getScheme(address);
  // With noopener, window.open returns null even when it worked, so the true below only means that
  // the address was handed over.
  if (scheme === "http" || scheme === "https") window.open(address, "_blank", "noopener");
  else if (scheme === "mailto" || scheme === "tel") window.location.assign(address);
  else if (isAppScheme(scheme)) window.location.assign(`/?link=${encodeURIComponent(address)}`);
  else return false;
  return true;
};

/** In the browser a setting may be a path below the app's own host. */
export const resolveAddress: typeof phone.resolveAddress = (address) =>
  address && new URL(address, window.location.origin).href;
