/*
 * Opens web addresses in a new tab, while mail, phone and app addresses go through the current
 * page.
 */
import { getScheme } from "./getScheme";
import { isAppScheme } from "./isAppScheme";
import type * as phone from "./openAddress";

export const openAddress: typeof phone.openAddress = async (address) => {
  const scheme = getScheme(address);
  if (scheme === "http" || scheme === "https") window.open(address, "_blank", "noopener");
  else if (scheme === "mailto" || scheme === "tel") window.location.assign(address);
  else if (isAppScheme(scheme)) window.location.assign(`/?link=${encodeURIComponent(address)}`);
  else return false;
  // Means handed over, not opened: with noopener, window.open gives nothing back to check.
  return true;
};
