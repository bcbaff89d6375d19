/*
 * Shows one day of the journey in a text input that serves as a display. The date screen moves the
 * focus between its fields through their refs, while the days themselves are chosen in the
 * calendar, so the component has no callback to report a change.
 */
import { type ComponentRef, type Ref, useId } from "react";
import { type TextInput as PlatformTextInput, StyleSheet, View } from "react-native";
import { getFormattedDateOnly } from "@/common/dates";
import { isBrowser } from "@/services/platform/platform";
import { Text } from "@/ui/components/Text";
import { TextInput } from "@/ui/components/TextInput";
import { Tokens } from "@/ui/design-system/tokens";
import { textCategoryPresets } from "@/ui/design-system/typography/textCategoryPresets";

/**
 * The instance behind the ref, on which the date screen calls focus() and blur().
 */
export type DateFieldRef = ComponentRef<typeof PlatformTextInput>;

interface DateFieldProps {
  ref?: Ref<DateFieldRef>;
  label: string;
  placeholder: string;
  /**
   * Null leaves the input empty, which lets the placeholder show.
   */
  date: string | null;
  /**
   * Separate from isDisabled because the inbound label is faint while its days load, although the
   * field stays enabled to take the focus.
   */
  isLabelFaint: boolean;
  isDisabled: boolean;
  testID: string;
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: Tokens.spacing.gapS },
  // The German placeholders fit on the narrowest phones.
  text: { fontSize: 13 },
});

/** Its focus shows which day the calendar asks for. */
export const DateField = ({
  ref,
  label,
  placeholder,
  date,
  isLabelFaint,
  isDisabled,
  testID,
}: DateFieldProps) => {
  // Links the label to the input for assistive technology. A generated ID keeps the two fields of
  // the screen apart.
  const labelID = useId();

  return (
    <View style={styles.column}>
      <Text
        {...textCategoryPresets.TextInput.labelCategory}
        status={isLabelFaint ? "ghost" : "regular"}
        nativeID={labelID}
      >
        {label}
      </Text>
      <TextInput
        ref={ref}
        size="small"
        style={styles.text}
        // Phones give no focus to a field that can't be edited.
        editable={!isBrowser}
        showSoftInputOnFocus={false}
        caretHidden
        accessibilityLabel={label}
        accessibilityLabelledBy={labelID}
        placeholder={placeholder}
        value={getFormattedDateOnly(date ?? undefined)}
        disabled={isDisabled}
        testID={testID}
      />
    </View>
  );
};
