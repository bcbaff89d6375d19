/*
 * Renders a pressable text for a modal's header, which its props make bold, underlined, tinted or
 * grey, and wraps it in tracking for export. A press runs the caller's handler, or goes back when
 * there is none; either way it passes through `usePressOnce`. The plain component's type accepts
 * the tracking props, but its body doesn't read them: they are there for the `withTracking`
 * wrapper.
 */
import { useTranslation } from "react-i18next";
import { type ColorValue, type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { Text } from "@/ui/components/Text";
import { Touchable } from "@/ui/components/Touchable";
import { type TrackingProps, withTracking } from "@/ui/components/tracking";
import { usePressOnce } from "@/ui/components/usePressOnce";
import { DEFAULT_HITSLOP } from "@/ui/design-system/pressable";
import { Primitives } from "@/ui/design-system/tokens";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import { useAppNavigation } from "./useAppNavigation";

const { brand, neutral } = Primitives.color;

const styles = StyleSheet.create({
  underlined: { borderBottomWidth: 2, borderBottomColor: brand.brand3, paddingBottom: 2 },
  disabled: { color: neutral.grey2 },
  underlinedDisabled: { borderBottomColor: neutral.grey2 },
});

interface ModalHeaderButtonProps extends TrackingProps {
  text: string;
  /** Left out, the button goes back. */
  onPress?: () => unknown;
  isBold?: boolean;
  isUnderlined?: boolean;
  isDisabled?: boolean;
  textStyle?: StyleProp<TextStyle>;
  tintColor?: ColorValue;
  /**
   * Left out, the visible text serves as the label.
   */
  accessibilityLabel?: string;
  /**
   * Left out, a translated hint is built with the visible text as its action.
   */
  accessibilityHint?: string;
  testID?: string;
}

const PlainModalHeaderButton = ({
  text,
  onPress,
  isBold = false,
  isUnderlined = false,
  isDisabled = false,
  textStyle,
  tintColor,
  accessibilityLabel = text,
  accessibilityHint,
  testID,
}: ModalHeaderButtonProps) => {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();

  // The order of the text styles matters, as later ones win: `tintColor` beats a color in
  // `textStyle`, and the grey of a disabled button beats both, for the underline as well.
  // `isDisabled` goes to the touchable twice, once to block presses and once to tell screen
  // readers.
  return (
    <Touchable
      hitSlop={DEFAULT_HITSLOP}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint ?? t("accessibility:button.hint", { action: text })}
      accessibilityState={{ disabled: isDisabled }}
      disabled={isDisabled}
      testID={testID}
      onPress={usePressOnce(onPress ?? goBack)}
    >
      <Text
        categoryIOS={isBold ? TextCategoryIOS.BodyBold : TextCategoryIOS.BodyRegular}
        categoryAndroid={isBold ? TextCategoryAndroid.TitleMedium : TextCategoryAndroid.BodyRegular}
        style={[
          textStyle,
          tintColor ? { color: tintColor } : null,
          isUnderlined && styles.underlined,
          isDisabled && styles.disabled,
          isUnderlined && isDisabled && styles.underlinedDisabled,
        ]}
      >
        {text}
      </Text>
    </Touchable>
  );
};
// Shows the exported name in React's tools and warnings instead of that of the inner component.
PlainModalHeaderButton.displayName = "ModalHeaderButton";

/** A text button of a modal's header, such as "Done". */
export const ModalHeaderButton = withTracking(PlainModalHeaderButton);
