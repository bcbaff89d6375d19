/*
 * Draws one row of the passport form with the control that fits its type. It keeps no state: the
 * value and the error come from the form, and changes go back through onChange. Date rows get
 * their limits from the departure date, and the text input is the one control that reports its
 * blur, on which the form tidies what was typed.
 */
import { addMonths } from "date-fns/addMonths";
import { subYears } from "date-fns/subYears";
import { useTranslation } from "react-i18next";
import { deviceLocalDateToDateOnly } from "@/common/dates";
import { DatePicker } from "@/ui/components/DatePicker";
import { ListSelect, type SearchableEntry } from "@/ui/components/ListSelect";
import { PickerSelect } from "@/ui/components/PickerSelect";
import { TextInput } from "@/ui/components/TextInput";
import { ApisGender } from "../records/ApisSubmitRequest";
import type { InputRow } from "./passengerDetailInputs";

interface PassengerDetailInputProps {
  row: InputRow;
  value?: string;
  error?: string;
  /**
   * Undefined while no entry is stored; the date pickers then have no limit on that side.
   */
  departureDate?: string;
  countries: SearchableEntry[];
  /**
   * Null stands for a cleared choice. The form stores it, except for the gender, where it ignores
   * it.
   */
  onChange: (value: string | null) => void;
  onBlur: () => void;
}

/** Passports are valid from the flight on, and their holders were born before it. */
const getDateLimits = (key: InputRow["key"], departureDate?: string) =>
  key === "dateOfBirth"
    ? {
        maximumDate: departureDate,
        startDate: deviceLocalDateToDateOnly(subYears(new Date(), 20)),
      }
    : {
        minimumDate: departureDate,
        startDate: deviceLocalDateToDateOnly(addMonths(new Date(), 6)),
      };

export const PassengerDetailInput = ({
  row: { type, key, label, optional, typing },
  value,
  error,
  departureDate,
  countries,
  onChange,
  onBlur,
}: PassengerDetailInputProps) => {
  const { t } = useTranslation();
  // A star marks what must be filled in. The identity tag is the untranslated key, so it stays the
  // same in every language.
  const field = { label: optional ? t(label) : `${t(label)}*`, error, identityTag: label };

  // There is no default, so a type added to InputRow needs a case of its own here.
  switch (type) {
    case "gender":
      // The label after the spread replaces the one with the star, so the gender shows none
      // although the form requires it.
      return (
        <PickerSelect
          {...field}
          label={t(label)}
          items={[
            { label: t("salutations:MRS"), value: ApisGender.female },
            { label: t("salutations:MR"), value: ApisGender.male },
          ]}
          value={value}
          onValueChange={onChange}
        />
      );
    case "country":
      return (
        <ListSelect {...field} searchableContent={countries} value={value} onSelect={onChange} />
      );
    case "date":
      return (
        <DatePicker
          {...field}
          {...getDateLimits(key, departureDate)}
          initialDate={value}
          onDateChange={onChange}
        />
      );
    case "text":
      return (
        <TextInput {...field} {...typing} value={value} onChangeText={onChange} onBlur={onBlur} />
      );
  }
};
