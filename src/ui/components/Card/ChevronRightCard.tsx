/*
 * Draws a pressable row of an optional icon, a text and a chevron. Unlike `Card`, it is a button
 * in every case and passes its `onPress` through `usePressOnce`.
 */
import type { ReactNode } from "react";
import { type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { ACTIVE_OPACITY } from "@/ui/design-system/pressable";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { Primitives } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";
import { Icon } from "../Icon";
import { Text } from "../Text";
import { Touchable } from "../Touchable";
import { usePressOnce } from "../usePressOnce";

interface ChevronRightCardProps {
  text: string;
  iconLeft?: ReactNode;
  onPress: PressableProps["onPress"];
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * Taken from the primitives and not from the style context, so border and background don't follow
 * the theme; only the spacing does.
 */
const { brand, neutral } = Primitives.color;

const createStyles = ({ spacing }: StyleContext) =>
  StyleSheet.create({
    card: {
      flexDirection: "row",
      alignItems: "center",
      gap: spacing.gapL,
      padding: spacing.gapL,
      borderRadius: spacing.radiusL,
      borderWidth: 1,
      borderColor: neutral.grey1,
      backgroundColor: brand.brand61,
    },
    pressed: { opacity: ACTIVE_OPACITY },
    text: { flex: 1 },
  });

/** A card that leads to another screen. */
export const ChevronRightCard = ({
  text,
  iconLeft,
  onPress,
  style,
  testID,
}: ChevronRightCardProps) => {
  const styles = useThemeAwareObject(createStyles);

  // `usePressOnce` is a hook called within the JSX, so no early return may be put before it. The
  // text's `flex: 1` takes up the free width: it keeps the chevron at the right edge and makes a
  // long text wrap instead of pushing the chevron out.
  return (
    <Touchable
      accessibilityRole="button"
      onPress={usePressOnce(onPress)}
      style={({ pressed }) => [styles.card, pressed && styles.pressed, style]}
      testID={testID}
    >
      {iconLeft}
      <Text {...textLooks.body} style={styles.text}>
        {text}
      </Text>
      <Icon name="ChevronRightOutline" size={24} />
    </Touchable>
  );
};
