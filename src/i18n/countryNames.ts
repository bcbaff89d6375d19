import type { Country } from "@/services/backend/master-data/records";
import { getTranslationKeyFromCmsKey } from "./getTranslationKeyFromCmsKey";
import { i18n } from "./i18n";

export const getCountryName = ({ cmsKey }: Country): string => {
  const key = getTranslationKeyFromCmsKey(cmsKey);
  return key && i18n.t(key);
};

/** For a list field, by the code that its form keeps; the countries are absent while they load. */
export const transformCountriesForList = (
  countries: readonly Country[] | undefined,
  codeName: "id" | "isoCode3L",
) =>
  (countries ?? []).flatMap((country) => {
    const code = country[codeName];
    return code ? [{ code, name: getCountryName(country) }] : [];
  });
