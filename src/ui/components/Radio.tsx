import { StyleSheet, View } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { getTouchSlop, Touchable, type TouchableProps } from "./Touchable";

interface RadioProps extends Omit<TouchableProps, "children" | "borderWidth"> {
  selected: boolean;
}

const SIZE = 24;
const BORDER_WIDTH = 1.5;
const DOT_SIZE = 15;
const EVEN_DOT_SIZE = 16;

const createStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    circle: {
      width: SIZE,
      height: SIZE,
      alignItems: "center",
      justifyContent: "center",
      borderWidth: BORDER_WIDTH,
      borderRadius: 15,
      borderColor: colors.border.primary,
    },
    // Laid out with an odd width, it would lie half a point off the middle.
    dot: {
      width: EVEN_DOT_SIZE,
      height: EVEN_DOT_SIZE,
      transform: [{ scale: DOT_SIZE / EVEN_DOT_SIZE }],
      borderRadius: 10,
      backgroundColor: colors.content.primary,
    },
  });

/** Without an action it is only the mark of the row around it, which then gets the press. */
export const Radio = ({
  selected,
  onPress,
  disabled = !onPress,
  hitSlop = getTouchSlop(SIZE),
  style,
  ...pressableProps
}: RadioProps) => {
  const styles = useThemeAwareObject(createStyles);

  return (
    <Touchable
      {...pressableProps}
      onPress={onPress}
      disabled={disabled}
      hitSlop={hitSlop}
      borderWidth={BORDER_WIDTH}
      style={(state) => [styles.circle, typeof style === "function" ? style(state) : style]}
    >
      {selected && <View style={styles.dot} />}
    </Touchable>
  );
};
