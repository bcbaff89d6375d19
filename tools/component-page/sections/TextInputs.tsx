/*
 * Shows the text field, the search box and the bare input frame in their states. Two wrappers hold
 * the typed text, so that the controlled inputs can be edited on the page. What a specimen passes
 * as value is the starting text; after that the wrapper's state decides. The frame is shown with
 * plain text inside, without an input or any state.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { InputHolder } from "@/ui/components/InputHolder";
import { SearchBox } from "@/ui/components/SearchBox";
import { Text } from "@/ui/components/Text";
import { TextInput, type TextInputProps } from "@/ui/components/TextInput";
import { textCategoryPresets } from "@/ui/design-system/typography";
import { Specimen } from "../Specimen";

const styles = StyleSheet.create({ fields: { gap: 20 } });

/**
 * The value is taken out of the props under another name, so the rest can be spread without it.
 * Value and handler follow the spread and would override a handler passed by a caller. The empty
 * default keeps the input controlled from its first render; an undefined value would leave it
 * uncontrolled.
 */
const Field = ({ value: initialValue = "", ...props }: TextInputProps) => {
  const [value, setValue] = useState(initialValue);
  return <TextInput {...props} value={value} onChangeText={setValue} />;
};

/**
 * Value is required here, so the empty search box has to pass an empty string itself.
 */
const SearchField = ({ value: initialValue }: { value: string }) => {
  const [value, setValue] = useState(initialValue);
  const { t } = useTranslation();
  return (
    <SearchBox value={value} onChangeText={setValue} placeholder={t("general:enter_search_term")} />
  );
};

/**
 * The long message doubles as hint, error and content, to show how fields deal with text that may
 * not fit on one line. In the "too long" specimen the label is that message twice and the value is
 * the message once, next to an icon that also takes up room.
 */
export const TextInputs = () => {
  const { t } = useTranslation();
  const label = t("general:first_names");
  const longText = t("general:msg_check_before_submitting");

  return (
    <>
      <Specimen state="empty, filled">
        <View style={styles.fields}>
          <Field testID="empty" label={label} />
          <Field testID="filled" label={label} value="Anna-Sophia" resettable />
        </View>
      </Specimen>
      <Specimen state="hint, icons">
        <View style={styles.fields}>
          <Field label={label} hint={longText} {...textCategoryPresets.TextInput} />
          <Field label={label} iconName="MagnifyingGlassSearchOutline" rightIcon="Calendar" />
        </View>
      </Specimen>
      <Specimen state="error">
        <Field
          testID="failed"
          label={label}
          value="Anna-Sophia?"
          iconName="Calendar"
          rightIcon="ChevronUpDown"
          error={longText}
        />
      </Specimen>
      <Specimen state="disabled, read only">
        <View style={styles.fields}>
          <Field label={label} value="Anna-Sophia" rightIcon="ChevronUpDown" disabled />
          <Field label={label} value="Anna-Sophia" readOnly />
        </View>
      </Specimen>
      <Specimen state="small, without a label">
        <Field size="small" value="Anna-Sophia" />
      </Specimen>
      <Specimen state="too long">
        <Field label={`${longText} ${longText}`} value={longText} rightIcon="ChevronUpDown" />
      </Specimen>
      <Specimen state="frame around something else">
        <InputHolder label={label} rightIcon="ChevronUpDown" onPress={() => {}}>
          <Text>{t("general:please_select")}</Text>
        </InputHolder>
      </Specimen>
      <Specimen state="search">
        <View style={styles.fields}>
          <SearchField value="" />
          <SearchField value="Frankfurt" />
        </View>
      </Specimen>
    </>
  );
};
