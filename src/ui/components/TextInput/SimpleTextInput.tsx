import type { ComponentProps } from "react";
import { useTranslation } from "react-i18next";
import { TextInput as PlatformTextInput, StyleSheet, type TextStyle } from "react-native";
import { isAndroid, isBrowser } from "@/services/platform/platform";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { Primitives } from "@/ui/design-system/tokens";
import { FontFamily } from "@/ui/design-system/typography";
import { type TrackingProps, withTracking } from "../tracking";

export interface SimpleTextInputProps
  extends ComponentProps<typeof PlatformTextInput>,
    TrackingProps {
  error?: string;
  disabled?: boolean;
}

const createStyles = ({ colors: { border, content } }: StyleContext) => ({
  ...StyleSheet.create({
    field: {
      flex: 1,
      // The browser's fields are 20 characters wide otherwise.
      minWidth: 0,
      paddingVertical: 0,
      fontFamily: FontFamily.Regular,
      fontSize: 17,
      letterSpacing: 0.12,
      textAlignVertical: "center",
      color: content.primary,
    },
  }),
  placeholderColor: content.tertiary,
  selectionColor: Primitives.color.brand.brand3,
  failedSelectionColor: border.negative,
});

/**
 * The browser knows no selection colour, but one for its cursor; it would also cut a long text off and
 * draw a frame of its own around the focused field, inside the kit's.
 */
const createBrowserStyle = (caretColor: string) =>
  isBrowser
    ? ({ caretColor, textOverflow: "ellipsis", outlineStyle: "none" } as unknown as TextStyle)
    : undefined;

type AutoComplete = SimpleTextInputProps["autoComplete"];

/** React Native gives Android region and locality for these names of browsers. */
const androidHints: Partial<Record<NonNullable<AutoComplete>, AutoComplete>> = {
  "address-line1": "street-address",
  "address-line2": "postal-address-extended",
};

const toPlatformHint = (hint: AutoComplete) =>
  (isAndroid && !isBrowser && hint && androidHints[hint]) || hint;

const PlainSimpleTextInput = ({
  value,
  placeholder,
  autoComplete,
  autoCapitalize = "sentences",
  autoCorrect = false,
  underlineColorAndroid = "rgba(0,0,0,0)",
  error,
  style,
  disabled: _disabled,
  readOnly: _readOnly,
  identityTag: _identityTag,
  trackingData: _trackingData,
  trackWithoutContext: _trackWithoutContext,
  ...fieldProps
}: SimpleTextInputProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const selectionColor = error ? styles.failedSelectionColor : styles.selectionColor;

  return (
    <PlatformTextInput
      tabIndex={fieldProps.editable === false ? -1 : undefined}
      {...fieldProps}
      value={value ?? ""}
      placeholder={placeholder ?? t("general:msg_please_enter")}
      placeholderTextColor={styles.placeholderColor}
      selectionColor={selectionColor}
      cursorColor={selectionColor}
      autoComplete={toPlatformHint(autoComplete)}
      autoCapitalize={autoCapitalize}
      autoCorrect={autoCorrect}
      underlineColorAndroid={underlineColorAndroid}
      style={[styles.field, createBrowserStyle(selectionColor), style]}
    />
  );
};
PlainSimpleTextInput.displayName = "SimpleTextInput";

/** The platform's text field in the kit's clothes. */
export const SimpleTextInput = withTracking(PlainSimpleTextInput);
