import Constants from "expo-constants";

const STORE_SCHEMES = ["market", "itms-apps", "itms-appss"];
const ALLOWED_SCHEMES = ["http", "https", "mailto", "tel", ...STORE_SCHEMES];

/** The part before the first colon, in lower case; "" when the text isn't an absolute address. */
export const getScheme = (address: string): string => {
  try {
    return new URL(address).protocol.slice(0, -1);
  } catch {
    return "";
  }
};

export const isAppScheme = (scheme: string): boolean =>
  [Constants.expoConfig?.scheme].flat().includes(scheme);

/** Other schemes could run scripts, reach files or start inner functions of other apps. */
export const isAllowedAddress = (address: string): boolean => {
  const scheme = getScheme(address);
  return ALLOWED_SCHEMES.includes(scheme) || isAppScheme(scheme);
};
