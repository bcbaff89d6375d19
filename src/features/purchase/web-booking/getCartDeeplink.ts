import { getOwnDomains } from "@/common/isOwnHost";
import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import { getCurrentLocaleInfo } from "@/i18n/locales";
import { getValidAccessToken } from "@/services/backend/guest-account/getValidAccessToken";
import { isOwnPage } from "@/services/platform/webPage";

/** The airline's booking pages. Nothing while the configuration names none, or somebody else's. */
export const findBookingPages = (): string | undefined => {
  const { market } = getCurrentLocaleInfo();
  const address = getConfigValue(ConfigValues.SEARCH_AND_BOOK).replace("<market>", market);
  return isOwnPage(address, getOwnDomains()) ? address : undefined;
};

/**
 * The booking pages for a cart. The address carries a token made for it, so it must stay out of all
 * records. Fails without a token or without booking pages.
 */
export const getCartDeeplink = async (cartId: string): Promise<string> => {
  const bookingPages = findBookingPages();
  if (!bookingPages) throw new Error("The configuration names no booking pages of the airline");
  const token = await getValidAccessToken(true);
  const query = new URLSearchParams({ cartId, token, lastActivePage: "SUMMARY" });
  return `${bookingPages}?${query}`;
};
