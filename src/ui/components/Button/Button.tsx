/*
 * Draws the app's button: a pressable box whose colours come from type and state and whose
 * measures come from its size. The content is left to `ButtonContent`, or to a spinner while
 * loading. Presses pass through `usePressOnce` before they reach the caller, and the component is
 * exported only in its `withTracking` wrapping.
 */
import { useTranslation } from "react-i18next";
import { ActivityIndicator, StyleSheet } from "react-native";
import { ACTIVE_OPACITY } from "@/ui/design-system/pressable";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { Touchable, type TouchableProps } from "../Touchable";
import { type TrackingProps, withTracking } from "../tracking";
import { usePressOnce } from "../usePressOnce";
import { ButtonContent, type ButtonContentProps } from "./ButtonContent";
import { BORDER_WIDTH, BUTTON_HEIGHT, buttonSizes } from "./buttonSizes";
import { type ButtonType, createButtonColors } from "./createButtonColors";

export interface ButtonProps
  extends ButtonContentProps,
    TrackingProps,
    Omit<TouchableProps, "children" | "hitSlop" | "borderWidth" | "testID"> {
  type?: ButtonType;
  /** Shows a spinner in place of the content and takes no presses. */
  isLoading?: boolean;
}

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    borderWidth: BORDER_WIDTH,
    borderRadius: 9999,
  },
  pressed: { opacity: ACTIVE_OPACITY },
});

/**
 * The three tracking props are taken out by name just to keep them from reaching `Touchable` with
 * the rest.
 */
const PlainButton = ({
  label,
  type = "secondary",
  size = "regular",
  bold,
  tintColor,
  leftIcon,
  rightIcon,
  truncateText,
  isLoading = false,
  disabled,
  onPress,
  style,
  testID,
  identityTag: _identityTag,
  trackingData: _trackingData,
  trackWithoutContext: _trackWithoutContext,
  ...pressableProps
}: ButtonProps) => {
  const { t } = useTranslation();
  // Swallows the second tap of a double tap, and further presses while a promise returned by
  // `onPress` is pending.
  const press = usePressOnce(onPress);
  // Only `disabled` changes the colours. A loading button takes no presses either, but keeps its
  // enabled look.
  const colors = useThemeAwareObject(createButtonColors)[type][disabled ? "disabled" : "enabled"];
  const { paddingHorizontal, hitSlop } = buttonSizes[size];

  // The rest props come first, so callers can't replace the role, the label or the guarded
  // `onPress`. Their `style` comes last and can override the box, also as a function of the
  // pressed state. The accessibility label is set here because the visible text is gone while the
  // spinner shows. The height is a minimum, so a wrapped label makes the button grow. A "ghost"
  // button is the one type whose label isn't centred.
  return (
    <Touchable
      {...pressableProps}
      testID={testID}
      onPress={press}
      disabled={isLoading || Boolean(disabled)}
      hitSlop={hitSlop}
      borderWidth={BORDER_WIDTH}
      style={(state) => [
        styles.box,
        { minHeight: BUTTON_HEIGHT[size], paddingHorizontal },
        colors.box,
        state.pressed && styles.pressed,
        typeof style === "function" ? style(state) : style,
      ]}
      accessible
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityHint={t("accessibility:button.hint", { action: label })}
      aria-busy={isLoading}
    >
      {isLoading ? (
        <ActivityIndicator color={colors.label} />
      ) : (
        <ButtonContent
          label={label}
          size={size}
          bold={bold}
          tintColor={tintColor}
          leftIcon={leftIcon}
          rightIcon={rightIcon}
          truncateText={truncateText}
          testID={testID}
          color={colors.label}
          center={type !== "ghost"}
        />
      )}
    </Touchable>
  );
};
// React's warnings and tools show this name instead of `PlainButton`.
PlainButton.displayName = "Button";

export const Button = withTracking(PlainButton);
