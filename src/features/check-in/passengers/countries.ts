import { getTranslationKeyFromCmsKey } from "@/i18n/getTranslationKeyFromCmsKey";
import { i18n } from "@/i18n/i18n";
import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";
import type { Country } from "@/services/backend/master-data/records";

/** Absent while the list loads. */
type Countries = readonly Country[] | undefined;

const getCountryName = ({ cmsKey }: Country): string => {
  const key = getTranslationKeyFromCmsKey(cmsKey);
  return key && i18n.t(key);
};

/** Passengers name their countries by the code of three letters. */
export const getCountryByISOCode = (code: string | undefined, countries: Countries) =>
  code ? countries?.find(({ isoCode3L }) => isoCode3L === code) : undefined;

export const getCountryById = (countryId: string, countries: Countries) =>
  countries?.find(({ id }) => id === countryId);

/** Empty for a code that isn't in the list. */
export const getCountryNameByISOCode = (code: string | undefined, countries: Countries): string => {
  const country = getCountryByISOCode(code, countries);
  return country ? getCountryName(country) : "";
};

export const transformCountriesForList = (countries: Countries) =>
  (countries ?? []).map((country) => ({ code: country.id, name: getCountryName(country) }));

export const getPaxNationalityResidenceText = (
  { nationality, countryOfResidence }: Pick<DeliveryPax, "nationality" | "countryOfResidence">,
  countries: Countries,
): string =>
  [nationality, countryOfResidence]
    .flatMap((code) => getCountryByISOCode(code, countries) ?? [])
    .map(getCountryName)
    .join(", ");
