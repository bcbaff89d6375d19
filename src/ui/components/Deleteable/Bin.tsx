import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { addSymbolsBetween } from "@/common/texts";
import { ACTIVE_OPACITY } from "@/ui/design-system/pressable";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { WHITE } from "@/ui/design-system/tokens";
import { Icon } from "../Icon";
import { Touchable, type TouchableProps } from "../Touchable";
import { BIN_WIDTH, getBinAppearance } from "./getBinAppearance";

interface BinProps extends Pick<TouchableProps, "onPress" | "onFocus" | "onBlur" | "testID"> {
  translation: SharedValue<number>;
  rowName?: string;
}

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
