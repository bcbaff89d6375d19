import type { Country } from "@/services/backend/master-data/records";
import { getTranslationKeyFromCmsKey } from "./getTranslationKeyFromCmsKey";
import { i18n } from "./i18n";

export const getCountryName = ({ cmsKey }: Country): string => {
  const key = getTranslationKeyFromCmsKey(cmsKey);
  return key && i18n.t(key);
};

/** For a list field; the countries are absent while they load. */
export const transformCountriesForList = (countries: readonly Country[] = []) =>
  countries.map((country) => ({ code: country.id, name: getCountryName(country) }));
