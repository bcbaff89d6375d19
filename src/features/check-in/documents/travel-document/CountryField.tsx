/*
 * Ties a searchable country list to one field of the passport form. The list works with ids and
 * the form with codes, so the value is translated on the way in and again on the way out. A code
 * that matches no country is shown to the list as it stands.
 */
import { type Control, useController } from "react-hook-form";
import { transformCountriesForList } from "@/i18n/countryNames";
import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import { useCountries } from "@/services/backend/queries/useCountries";
import { ListSelect } from "@/ui/components/ListSelect";
import { getCountryById, getCountryByISOCode } from "../../passengers/countries";
import type { TravelDocumentForm } from "./createTravelDocumentForm";

interface CountryFieldProps {
  control: Control<TravelDocumentForm>;
  name: "issuingCountryCode" | "nationality";
  /** A text key. */
  label: string;
  readOnly?: boolean;
  disabled?: boolean;
}

/** The form keeps the country's code of three letters. */
export const CountryField = ({ control, name, label, ...state }: CountryFieldProps) => {
  const { t } = useCmsTranslation();
  const countries = useCountries();
  const { field } = useController({ control, name });

  return (
    <ListSelect
      {...state}
      label={t(label, true)}
      identityTag={label}
      placeholder={t("general:please_select", true)}
      searchableContent={transformCountriesForList(countries)}
      value={getCountryByISOCode(field.value, countries)?.id ?? field.value}
      onSelect={(id) => {
        // An id without a country or without a three-letter code changes nothing, so the form
        // keeps its earlier value.
        const code = getCountryById(id, countries)?.isoCode3L;
        if (code) field.onChange(code);
      }}
    />
  );
};
