import { getCountryName } from "@/i18n/countryNames";
import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";
import type { Country } from "@/services/backend/master-data/records";

/** Absent while the list loads. */
type Countries = readonly Country[] | undefined;

/** Passengers name their countries by the code of three letters. */
export const getCountryByISOCode = (code: string | undefined, countries: Countries) =>
  code ? countries?.find(({ isoCode3L }) => isoCode3L === code) : undefined;

/** Empty for a code that isn't in the list. */
export const getCountryNameByISOCode = (code: string | undefined, countries: Countries): string => {
  const country = getCountryByISOCode(code, countries);
  return country ? getCountryName(country) : "";
};

export const getPaxNationalityResidenceText = (
  { nationality, countryOfResidence }: Pick<DeliveryPax, "nationality" | "countryOfResidence">,
  countries: Countries,
): string =>
  [nationality, countryOfResidence]
    .flatMap((code) => getCountryByISOCode(code, countries) ?? [])
    .map(getCountryName)
    .join(", ");
