/*
 * Builds the group booking link for a language from a configured address, filling in the market
 * and adding the currency.
 */
import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import { toAcceptedLanguage } from "@/i18n/languages";
import { LanguageCodeMappedToMarket, LanguageMappedToCurrency } from "@/i18n/markets";

/** Where more travellers than a search takes can book; nothing without a usable address. */
export const getGroupBookingAddress = (languageTag: string): URL | undefined => {
  const language = toAcceptedLanguage(languageTag);
  // With a string as its pattern, replace fills only the first placeholder.
  const address = getConfigValue(ConfigValues.LINK_GROUP_BOOKING).replace(
    "<market>",
    LanguageCodeMappedToMarket[language],
  );
  try {
    // The constructor throws on text that isn't an absolute URL, which the catch turns into
    // undefined.
    const url = new URL(address);
    // Replaces a currency the address already carries instead of adding a second one.
    url.searchParams.set("currency", LanguageMappedToCurrency[language]);
    return url;
  } catch {
    return undefined;
  }
};
