import { type ComponentRef, useContext, useId, useRef } from "react";
import { useTranslation } from "react-i18next";
import { type StyleProp, StyleSheet, type View, type ViewStyle } from "react-native";
import { addSymbolsBetween } from "@/common/texts";
import { isBrowser } from "@/services/platform/platform";
import { focusScreenReader, isScreenReaderEnabled } from "@/services/platform/screenReader";
import { ScrollToFieldContext } from "../KeyboardAwareScrollView";
import { keepFieldFocused } from "../keepFieldFocused";
import { Touchable, type TouchableProps } from "../Touchable";
import { describeField } from "./describeField";
import { InputBox, type InputBoxProps } from "./InputBox";
import { InputError } from "./InputError";
import { InputLabel, type InputLabelProps } from "./InputLabel";
import { useRefusalFocus } from "./refusal";

export interface InputHolderProps extends InputBoxProps, Omit<InputLabelProps, "elementID"> {
  onPress?: TouchableProps["onPress"];
  /** What stands in the field, where a screen reader hears it from nothing but the frame. */
  value?: string;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  /**
   * The element id of a text field inside. In the browser the keyboard and screen readers then reach
   * the field itself instead of the frame, and "<fieldID>_hint" and "<fieldID>_error" describe it.
   */
  fieldID?: string;
  /** Gives the focus to a text field inside. */
  focusText?: () => void;
}

const styles = StyleSheet.create({ pointerOfText: { cursor: "auto" } });

/** The labelled frame that every form field stands in. */
export const InputHolder = ({
  label,
  hint,
  labelCategory,
  hintCategory,
  error,
  disabled,
  readOnly,
  onPress,
  style,
  testID,
  value,
  accessibilityLabel,
  accessibilityHint,
  fieldID,
  focusText,
  ...box
}: InputHolderProps) => {
  const { t } = useTranslation();
  const frameID = useId();
  const describedID = fieldID ?? frameID;
  const frame = useRef<ComponentRef<typeof View>>(null);
  const scrollToField = useContext(ScrollToFieldContext);
  const takesPresses = !disabled && !readOnly;
  const text = label ?? "";
  const name = accessibilityLabel ?? t("accessibility:inputHolder.label", { text });
  // The phone reads no text inside the frame; the browser has hint and error as the field's description.
  const spokenLabel = addSymbolsBetween([name, value, ...(isBrowser ? [] : [hint, error])], ", ");
  const control =
    isBrowser && fieldID
      ? { ...keepFieldFocused, tabIndex: -1 as const, onPress: takesPresses ? onPress : undefined }
      : {
          onPress,
          disabled: !takesPresses,
          accessibilityRole: "button" as const,
          accessibilityLabel: spokenLabel,
          accessibilityHint: accessibilityHint ?? t("accessibility:inputHolder.hint", { text }),
          ...describeField({ fieldID: frameID, label: spokenLabel, hint, error }),
        };

  useRefusalFocus(error, async () => {
    if (isBrowser) {
      document.getElementById(describedID)?.focus();
      return;
    }
    if (!frame.current) return;
    scrollToField(frame.current);
    // The phone's screen readers hear the error from the frame.
    if (focusText && !(await isScreenReaderEnabled())) focusText();
    else focusScreenReader(frame.current);
  });

  return (
    <Touchable
      {...control}
      ref={frame}
      testID={testID}
      style={[fieldID !== undefined && styles.pointerOfText, style]}
    >
      <InputLabel
        label={label}
        hint={hint}
        labelCategory={labelCategory}
        hintCategory={hintCategory}
        disabled={disabled}
        testID={testID}
        elementID={describedID}
      />
      <InputBox {...box} error={error} disabled={disabled} readOnly={readOnly} />
      {error ? <InputError error={error} elementID={`${describedID}_error`} /> : null}
    </Touchable>
  );
};
