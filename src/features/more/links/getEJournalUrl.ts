import { removeTime } from "@/common/dates";
import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import { getCurrentLanguage } from "@/i18n/languages";
import { LanguageCodeMappedToMarket } from "@/i18n/markets";

interface EJournalReader {
  bookingRef?: string;
  lastName?: string;
  /** A date or a flight time. */
  departureDate?: string;
}

/**
 * Where a booking's passengers read newspapers and magazines: signed in when all of the booking's data
 * are known. Undefined while no readable address is configured.
 */
export const getEJournalUrl = ({
  bookingRef,
  lastName,
  departureDate,
}: EJournalReader): URL | undefined => {
  const market = LanguageCodeMappedToMarket[getCurrentLanguage()];
  const address = getConfigValue(ConfigValues.LINK_EJOURNAL).replace(/<(market|lang)>/, market);
  if (!URL.canParse(address)) return undefined;

  const url = new URL(address);
  if (bookingRef && lastName && departureDate) {
    url.searchParams.set("b", bookingRef);
    url.searchParams.set("n", lastName);
    url.searchParams.set("d", removeTime(departureDate));
  } else {
    url.search = "";
  }
  return url;
};
