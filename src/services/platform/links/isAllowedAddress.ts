import { getScheme } from "./getScheme";
import { isAppScheme } from "./isAppScheme";

const STORE_SCHEMES = ["market", "itms-apps", "itms-appss"];
const ALLOWED_SCHEMES = ["http", "https", "mailto", "tel", ...STORE_SCHEMES];

/** Other schemes could run scripts, reach files or start inner functions of other apps. */
export const isAllowedAddress = (address: string): boolean => {
  const scheme = getScheme(address);
  return ALLOWED_SCHEMES.includes(scheme) || isAppScheme(scheme);
};
