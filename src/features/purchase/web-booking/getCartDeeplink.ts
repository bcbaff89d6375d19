import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import { getCurrentLocaleInfo } from "@/i18n/locales";
import { getValidAccessToken } from "@/services/backend/guest-account/getValidAccessToken";

/**
 * The booking pages for a cart. The address carries a token made for it, so it must stay out of all
 * records. Fails without a token or while the pages' address isn't configured.
 */
export const getCartDeeplink = async (cartId: string): Promise<string> => {
  const { market } = getCurrentLocaleInfo();
  const token = await getValidAccessToken(true);
  const template = getConfigValue(ConfigValues.SEARCH_AND_BOOK);
  if (!template) throw new Error("The address of the booking pages isn't configured");
  const query = new URLSearchParams({ cartId, token, lastActivePage: "SUMMARY" });
  return `${template.replace("<market>", market)}?${query}`;
};
