/*
 * Joins the frame of `InputHolder` with a `SimpleTextInput` and keeps the two in step.
 * `useFieldFocus` holds the focus state, which colours the frame and decides whether the clear
 * icon is rendered. A press on the frame is passed to the field through the shared ref, while
 * focus and blur events of the field update the state first and then reach the caller. Label, hint
 * and error go to the frame, and in the browser they describe the field as well.
 */
import { type ComponentRef, useId, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import type { BlurEvent, StyleProp, View, ViewStyle } from "react-native";
import { useCombinedRefs } from "@/common/hooks/useCombinedRefs";
import { isBrowser, isIOS } from "@/services/platform/platform";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { describeField, InputHolder, type InputHolderProps } from "../InputHolder";
import { ClearIcon } from "./ClearIcon";
import { SimpleTextInput, type SimpleTextInputProps } from "./SimpleTextInput";

type FrameProps = Pick<
  InputHolderProps,
  "label" | "hint" | "labelCategory" | "hintCategory" | "iconName" | "rightIcon" | "size"
>;

export interface TextInputProps extends SimpleTextInputProps, FrameProps {
  containerStyle?: StyleProp<ViewStyle>;
  /** Offers an icon that clears the text while the field has the focus. */
  resettable?: boolean;
}

/**
 * Whether the field has the focus. Its clear icon is there only while it has, so the focus counts as
 * kept when a keyboard user moves on to that icon.
 */
const useFieldFocus = () => {
  const [isFocused, setIsFocused] = useState(false);
  const clearIcon = useRef<ComponentRef<typeof View>>(null);

  const handleBlur = ({ nativeEvent }: BlurEvent) => {
    // The browser names the element that gets the focus next; events without that entry count as
    // leaving for nowhere.
    const nextFocus = "relatedTarget" in nativeEvent ? nativeEvent.relatedTarget : null;
    // The first check matters while no clear icon is rendered: the ref and `nextFocus` are then
    // both null, and comparing them alone would keep the focus state on.
    if (!nextFocus || nextFocus !== clearIcon.current) setIsFocused(false);
  };

  return {
    isFocused,
    clearIcon,
    handleFocus: () => setIsFocused(true),
    handleBlur,
    // Ends the state that `handleBlur` kept on for the icon. If the focus returns to the field,
    // its own focus event turns it on again.
    handleClearIconBlur: () => setIsFocused(false),
  };
};

/** The labelled text field of all forms. */
export const TextInput = ({
  label,
  hint,
  labelCategory,
  hintCategory,
  iconName,
  rightIcon,
  size,
  containerStyle,
  resettable,
  accessibilityLabel,
  accessibilityHint,
  error,
  disabled,
  readOnly,
  editable,
  testID,
  onFocus,
  onBlur,
  ref,
  ...fieldProps
}: TextInputProps) => {
  const { t } = useTranslation();
  const fieldID = useId();
  const field = useCombinedRefs(ref);
  const focus = useFieldFocus();
  const text = label ?? accessibilityLabel ?? "";
  // An explicit `accessibilityLabel` is taken as it is; otherwise the label is put into the
  // translated sentence, so "Email" becomes "Text input for Email" in English.
  const name = accessibilityLabel ?? t("accessibility:textInput.label", { text });
  const focusText = () => field.current?.focus();

  // Emptying the field isn't enough: its `value` comes from the caller, who has to hear of the
  // empty text or would keep the old one.
  const clear = () => {
    field.current?.clear();
    fieldProps.onChangeText?.("");
  };

  return (
    <InputHolder
      testID={generateTestID([testID, "holder"])}
      style={containerStyle}
      label={label}
      hint={hint}
      labelCategory={labelCategory}
      hintCategory={hintCategory}
      iconName={iconName}
      rightIcon={rightIcon}
      rightButton={
        resettable && focus.isFocused ? (
          <ClearIcon ref={focus.clearIcon} onPress={clear} onBlur={focus.handleClearIconBlur} />
        ) : undefined
      }
      size={size}
      isFocused={focus.isFocused}
      error={error}
      disabled={disabled}
      readOnly={readOnly}
      accessibilityLabel={name}
      accessibilityHint={accessibilityHint ?? t("accessibility:textInput.hint", { text })}
      // Android's screen readers find the field itself, too; on iOS the frame hides it from them.
      value={isIOS ? fieldProps.value || fieldProps.placeholder : undefined}
      fieldID={fieldID}
      onPress={focusText}
      focusText={focusText}
    >
      <SimpleTextInput
        {...(isBrowser
          ? describeField({
              fieldID,
              label: text ? name : undefined,
              hint,
              error,
              disabled,
            })
          : { accessibilityLabelledBy: label && `${fieldID}_label` })}
        {...fieldProps}
        ref={field}
        testID={generateTestID([testID, "field"])}
        error={error}
        editable={!readOnly && !disabled && editable !== false}
        onFocus={(event) => {
          focus.handleFocus();
          onFocus?.(event);
        }}
        onBlur={(event) => {
          // The caller's `onBlur` runs even when the focus only moves on to the clear icon and
          // `isFocused` stays true.
          focus.handleBlur(event);
          onBlur?.(event);
        }}
      />
    </InputHolder>
  );
};
