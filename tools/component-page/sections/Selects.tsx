/*
 * Shows the select components side by side in their states: empty, preset with an error, disabled,
 * read only and, for dates, limited to a range. Three small wrappers each hold one value in their
 * own state, so that the controlled components underneath react to input as they would in a form.
 * The props given to a wrapper are spread onto the component, while the value and its change
 * handler stay with the wrapper. No state is shared, so a choice in one field leaves the others as
 * they are.
 */
import { type ComponentProps, useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { useResourceBundleAsSortedObject } from "@/i18n/useResourceBundleAsSortedObject";
import { DatePicker } from "@/ui/components/DatePicker";
import { ListSelect } from "@/ui/components/ListSelect";
import { PickerSelect } from "@/ui/components/PickerSelect";
import { Specimen } from "../Specimen";

const styles = StyleSheet.create({ fields: { gap: 20 } });

/**
 * The order of the props matters: the label comes before the spread and can be replaced, while
 * items, value and handler come after it and win. A passed value therefore sets just the first
 * choice; "MR" is preselected and later changes go through the state.
 */
const Choice = (props: Partial<ComponentProps<typeof PickerSelect<string>>>) => {
  const { t } = useTranslation();
  const [value, setValue] = useState<string | null>(props.value ?? null);
  // The keys serve as stored values and the labels are translated, so the value stays the same
  // when the language changes.
  const items = ["MR", "MRS"].map((key) => ({ label: t(`salutations:${key}`), value: key }));
  return (
    <PickerSelect
      label={t("general:salutation")}
      {...props}
      items={items}
      value={value}
      onValueChange={setValue}
    />
  );
};

const Country = (props: Partial<ComponentProps<typeof ListSelect>>) => {
  const { t } = useTranslation();
  // Without a value the state starts undefined, which is the empty specimen; with "DE" it starts
  // on that code.
  const [code, setCode] = useState(props.value);
  const countries = useResourceBundleAsSortedObject({ namespace: "countries" });
  return (
    <ListSelect
      label={t("general:country")}
      {...props}
      searchableContent={countries}
      value={code}
      onSelect={setCode}
    />
  );
};

const Day = (props: Partial<ComponentProps<typeof DatePicker>>) => {
  const { t } = useTranslation();
  // The initial date is fed back after each change, so the picker is given the latest day instead
  // of the first one.
  const [date, setDate] = useState(props.initialDate);
  return (
    <DatePicker
      label={t("general:date_of_birth")}
      {...props}
      initialDate={date}
      onDateChange={setDate}
    />
  );
};

/**
 * One error text serves the three kinds of field. The range specimen crosses a year's end: it
 * starts on 25 December 2026 and allows 10 December to 9 January.
 */
export const Selects = () => {
  const { t } = useTranslation();
  const error = t("general:msg_check_before_submitting");

  return (
    <>
      <Specimen state="one of a few: empty, chosen with an error, disabled, read only">
        <View style={styles.fields}>
          <Choice testID="salutation" />
          <Choice value="MR" error={error} />
          <Choice value="MR" disabled />
          <Choice value="MR" readOnly />
        </View>
      </Specimen>
      <Specimen state="one of many">
        <View style={styles.fields}>
          <Country testID="country" />
          <Country value="DE" error={error} testID="germany" />
          <Country value="DE" disabled />
          <Country value="DE" readOnly />
        </View>
      </Specimen>
      <Specimen state="a day: any, a leap day, between two days, disabled, read only">
        <View style={styles.fields}>
          <Day testID="day" />
          <Day
            initialDate="1984-02-29"
            hint={t("general:please_select")}
            error={error}
            testID="leap"
          />
          <Day
            testID="range"
            initialDate="2026-12-25"
            minimumDate="2026-12-10"
            maximumDate="2027-01-09"
          />
          <Day initialDate="1984-02-29" disabled />
          <Day initialDate="1984-02-29" readOnly />
        </View>
      </Specimen>
    </>
  );
};
