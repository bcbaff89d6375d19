/*
 * Draws the delete button that appears behind a dragged row. The row's drag distance arrives as a
 * shared value, and `getBinAppearance` turns it into opacity and shift, so the bin follows the
 * finger without React drawing it again. What a press or a focus does is up to the caller, whose
 * handlers go straight to the button.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { addSymbolsBetween } from "@/common/texts";
import { ACTIVE_OPACITY } from "@/ui/design-system/pressable";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { WHITE } from "@/ui/design-system/tokens";
import { Icon } from "../Icon";
import { Touchable, type TouchableProps } from "../Touchable";

interface BinProps extends Pick<TouchableProps, "onPress" | "onFocus" | "onBlur" | "testID"> {
  translation: SharedValue<number>;
  rowName?: string;
}

/**
 * Also the drag distance at which the bin is fully visible.
 */
const BIN_WIDTH = 50;

const SHIFT_AT_REST = 80;

/** How the bin follows the row, which has been dragged by `translation` (negative to the left). */
export const getBinAppearance = (translation: number) => {
  "worklet";
  // Held between 0 and 1: a drag to the right keeps the bin hidden, and one beyond its width
  // changes nothing more. At -25 it is 25 / 50 = 0.5, so the bin is half opaque and shifted by 80
  // * 0.5 = 40.
  const visible = Math.min(Math.max(-translation / BIN_WIDTH, 0), 1);
  return { opacity: visible, transform: [{ translateX: SHIFT_AT_REST * (1 - visible) }] };
};

const createStyles = ({ colors: { content }, spacing }: StyleContext) =>
  StyleSheet.create({
    box: {
      width: BIN_WIDTH,
      marginLeft: spacing.gapS,
      borderRadius: spacing.radiusS,
      backgroundColor: content.negative,
    },
    button: { flex: 1, alignItems: "center", justifyContent: "center" },
    pressed: { opacity: ACTIVE_OPACITY },
  });

export const Bin = ({ translation, rowName, ...touchableProps }: BinProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Runs on the UI thread, which is why `getBinAppearance` has to stay a worklet.
  const appearance = useAnimatedStyle(() => getBinAppearance(translation.value));

  return (
    <Animated.View style={[styles.box, appearance]}>
      <Touchable
        {...touchableProps}
        accessibilityRole="button"
        accessibilityLabel={addSymbolsBetween([t("general:delete"), rowName], ": ")}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <Icon name="Bin" color={WHITE} size={28} />
      </Touchable>
    </Animated.View>
  );
};
