/*
 * Draws a search field with a clear icon inside and a cancel button beside it. Focus sets
 * everything off: the box narrows, its border changes and the button becomes usable. Losing the
 * focus only takes back the border and, without a text, the active icons; cancelling also widens
 * the box, removes the button and empties the text. The text itself belongs to the caller, while
 * the button's measured width lives in the animation hook.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated from "react-native-reanimated";
import { useCombinedRefs } from "@/common/hooks/useCombinedRefs";
import { selectByPlatform } from "@/services/platform/platform";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import {
  TextCategoryAndroid,
  TextCategoryIOS,
  TextCategoryStyleAndroid,
  TextCategoryStyleIOS,
} from "@/ui/design-system/typography";
import { type AnyIconName, Icon } from "../Icon";
import { keepFieldFocused } from "../keepFieldFocused";
import { SimpleTextInput, type SimpleTextInputProps } from "../TextInput";
import { CancelButton } from "./CancelButton";
import { useSearchBoxAnimation } from "./useSearchBoxAnimation";

interface SearchBoxProps extends SimpleTextInputProps {
  /**
   * For the row that holds the box and the button; `style` goes to the text field itself.
   */
  containerStyle?: StyleProp<ViewStyle>;
  leftIcon?: AnyIconName;
  /** The icon that clears the text. */
  rightIcon?: AnyIconName;
  /**
   * Of the two categories, `getFieldStyle` uses the one for the running platform.
   */
  categoryIOS?: TextCategoryIOS;
  categoryAndroid?: TextCategoryAndroid;
}

const ICON_SIZE = 20;

/**
 * The icons take their colours as props, so these stand beside the style sheet, not in it.
 */
const createStyles = ({ colors: { border, color, content }, spacing }: StyleContext) => ({
  ...StyleSheet.create({
    row: { flexDirection: "row", alignItems: "center" },
    box: {
      flexDirection: "row",
      alignItems: "center",
      borderWidth: 2,
      borderColor: border.primary,
      borderRadius: spacing.gapXxl,
      paddingVertical: 5,
      paddingHorizontal: spacing.gapM,
    },
    focusedBox: { borderColor: color.border.focus },
    leftIcon: { marginRight: spacing.gapS },
    clearIcon: { marginLeft: spacing.gapS },
    field: {
      color: content.primary,
      paddingVertical: selectByPlatform({ ios: spacing.gapXxs, android: 0 }),
    },
  }),
  activeIconColor: content.primary,
  iconColor: content.tertiary,
});

/** A line height would push the text of a field off its middle. */
const getFieldStyle = (categoryIOS: TextCategoryIOS, categoryAndroid: TextCategoryAndroid) => {
  const { lineHeight: _lineHeight, ...style } = selectByPlatform({
    ios: TextCategoryStyleIOS[categoryIOS],
    android: TextCategoryStyleAndroid[categoryAndroid],
  });
  return style;
};

/** Expects to take the focus when it is shown, so it starts with the look of a focused field. */
export const SearchBox = ({
  value,
  onChangeText,
  onFocus,
  onBlur,
  testID,
  containerStyle,
  leftIcon = "MagnifyingGlassSearchOutline",
  rightIcon = "XCrossCircleFilled",
  categoryIOS = TextCategoryIOS.BodyRegular,
  categoryAndroid = TextCategoryAndroid.BodyLarge,
  style,
  ref,
  ...fieldProps
}: SearchBoxProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Clearing, cancelling and refocusing need the field here, even if the caller passes no `ref`.
  const field = useCombinedRefs(ref);
  const [isFocused, setIsFocused] = useState(true);
  /** At first the button is only measured; it shows from the first focus on. */
  const [cancelButton, setCancelButton] = useState<"measured" | "shown" | "removed">("measured");
  const animation = useSearchBoxAnimation();
  // Decides on the icons: with "Rom" in it the box stays active after a blur, while an empty one
  // needs the focus.
  const isActive = Boolean(value) || isFocused;

  // Both calls are needed: the first empties the field on the screen, the second tells the owner
  // of `value`, which would otherwise still hold the old text. The focus stays where it is.
  const clear = () => {
    field.current?.clear();
    onChangeText?.("");
  };

  // Runs only after a first focus, as the button is disabled before. The focused look is dropped
  // at once, without waiting for the blur event; the blur itself still reaches the caller's
  // `onBlur`.
  const cancel = () => {
    animation.widen();
    // The button leaves the row at once, while the box takes its time to widen. The hook keeps the
    // measured width, so the next focus can narrow the box straight away.
    setCancelButton("removed");
    setIsFocused(false);
    field.current?.blur();
    clear();
  };

  return (
    <View {...keepFieldFocused} style={[styles.row, containerStyle]}>
      <Animated.View style={[styles.box, isFocused && styles.focusedBox, animation.boxStyle]}>
        <Icon
          name={leftIcon}
          size={ICON_SIZE}
          color={isActive ? styles.activeIconColor : styles.iconColor}
          style={styles.leftIcon}
        />
        <SimpleTextInput
          returnKeyType="search"
          enablesReturnKeyAutomatically
          {...fieldProps}
          ref={field}
          value={value}
          onChangeText={onChangeText}
          onFocus={(event) => {
            // Starts the narrowing on every focus, also after a cancel. If the box is narrow
            // already, the target is the same and nothing moves.
            animation.narrow();
            setIsFocused(true);
            // Enables the button, and puts it back into the row if it had been cancelled away.
            setCancelButton("shown");
            onFocus?.(event);
          }}
          onBlur={(event) => {
            // The box stays narrow and the button stays, so a search can still be cancelled once
            // the keyboard is gone.
            setIsFocused(false);
            onBlur?.(event);
          }}
          testID={generateTestID([testID, "search_input"])}
          style={[getFieldStyle(categoryIOS, categoryAndroid), styles.field, style]}
        />
        {isActive && (
          <Icon
            name={rightIcon}
            size={ICON_SIZE}
            color={styles.activeIconColor}
            style={styles.clearIcon}
            accessibilityLabel={t("accessibility:textInput.clear_label")}
            accessibilityHint={t("accessibility:textInput.clear_hint")}
            testID={generateTestID([testID, "search_input_clear_button"])}
            onPress={() => {
              clear();
              // The text may have been cleared after the field had lost the focus; this lets the
              // user type on.
              field.current?.focus();
            }}
            // Without a text the icon goes with the field's focus, so the keyboard can't stop at it.
            pressableProps={value ? undefined : { tabIndex: -1 }}
          />
        )}
      </Animated.View>
      {cancelButton !== "removed" && (
        <Animated.View style={animation.cancelButtonStyle} onLayout={animation.measureCancelButton}>
          <CancelButton
            onPress={cancel}
            disabled={cancelButton === "measured"}
            testID={generateTestID([testID, "search_input_cancel_button"])}
          />
        </Animated.View>
      )}
    </View>
  );
};
