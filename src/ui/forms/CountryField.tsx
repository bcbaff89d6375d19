import { useTranslation } from "react-i18next";
import { transformCountriesForList } from "@/i18n/countryNames";
import { useCountriesQuery } from "@/services/backend/queries/useCountries";
import { ChoiceField } from "../components/ChoiceField";
import { ListSelect, type ListSelectProps } from "../components/ListSelect";

interface CountryFieldProps
  extends Omit<ListSelectProps, "searchableContent" | "placeholder" | "headerStyle"> {
  /** Which of a country's codes the form keeps. */
  codeName: "id" | "isoCode3L";
}

/**
 * Keeps a code that is known already, whether or not the list of countries arrives. Without the list a
 * press asks for it again.
 */
export const CountryField = ({ codeName, onSelect, identityTag, ...frame }: CountryFieldProps) => {
  const { t } = useTranslation();
  const { data: countries, errorCode, isManuallyRefetching, manuallyRefetch } = useCountriesQuery();
  const field = { ...frame, placeholder: t("general:please_select") };

  if (!countries && errorCode) {
    return (
      <ChoiceField
        {...field}
        error={field.value ? undefined : t("errorMessages:error_countries")}
        disabled={field.disabled || isManuallyRefetching}
        rightIcon="ArrowRotate"
        onOpen={manuallyRefetch}
      />
    );
  }
  return (
    <ListSelect
      {...field}
      searchableContent={transformCountriesForList(countries, codeName)}
      onSelect={onSelect}
      identityTag={identityTag}
    />
  );
};
