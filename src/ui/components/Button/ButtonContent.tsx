/*
 * Lays out a button's label between its optional icons. The size picks the icon size, the vertical
 * padding and the text categories, while the enclosing button supplies the colour for its state
 * and the alignment. A `tintColor` takes precedence over that colour, except on the right icon.
 */
import { type ColorValue, StyleSheet, View } from "react-native";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import { type AnyIconName, Icon } from "../Icon";
import { Text } from "../Text";
import { type ButtonSize, buttonSizes } from "./buttonSizes";

export interface ButtonContentProps {
  label: string;
  size?: ButtonSize;
  /**
   * Bold unless it is set to false; `Button` passes undefined on when its caller says nothing.
   */
  bold?: boolean;
  /** Colours the label and the left icon. */
  tintColor?: ColorValue;
  leftIcon?: AnyIconName;
  rightIcon?: AnyIconName;
  /**
   * Keeps the label on one line with an ellipsis at its end, and lets it fill the width, which
   * pushes a right icon to the edge.
   */
  truncateText?: boolean;
  testID?: string;
}

/**
 * Content and label may both shrink, so a long label wraps or is cut within the button instead of
 * pushing the icons out.
 */
const styles = StyleSheet.create({
  content: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    flexShrink: 1,
    gap: Tokens.spacing.gapS,
  },
  fillingContent: { flexGrow: 1 },
  label: { flexShrink: 1 },
});

export const ButtonContent = ({
  label,
  size = "regular",
  bold = true,
  tintColor,
  leftIcon,
  rightIcon,
  truncateText = false,
  testID,
  color,
  center,
}: ButtonContentProps & { color: ColorValue; center: boolean }) => {
  // What remains after the two measures are the text categories, looked up below under "bold" or
  // "regular".
  const { iconSize, paddingVertical, ...categories } = buttonSizes[size];

  // The text and the right icon get test ids derived from the button's own; without one they get
  // none. The vertical padding sits here and not on the box, so it surrounds a label of several
  // lines too.
  return (
    <View style={[styles.content, truncateText && styles.fillingContent, { paddingVertical }]}>
      {leftIcon && <Icon name={leftIcon} size={iconSize} color={tintColor ?? color} />}
      <Text
        {...categories[bold ? "bold" : "regular"]}
        center={center}
        style={[styles.label, truncateText && styles.fillingContent, { color: tintColor ?? color }]}
        numberOfLines={truncateText ? 1 : undefined}
        ellipsizeMode={truncateText ? "tail" : undefined}
        testID={testID && generateTestID([testID, "text"])}
      >
        {label}
      </Text>
      {rightIcon && (
        <Icon
          name={rightIcon}
          size={iconSize}
          color={color}
          testID={testID && generateTestID([testID, "right_icon"])}
        />
      )}
    </View>
  );
};
