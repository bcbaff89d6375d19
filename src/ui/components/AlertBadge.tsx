/*
 * Shows a short label beside an icon, both in white, on a background whose colour follows the
 * status. The theme supplies colours and spacing, and the caller's own style is applied last, so
 * it can override them.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { WHITE } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";
import { type AnyIconName, Icon } from "./Icon";
import { Spacer } from "./Spacer";
import { Text } from "./Text";

interface AlertBadgeProps {
  label: string;
  /**
   * Also the name of the style that is looked up, so a new status needs an entry of the same name
   * in createStyles.
   */
  status: "warning" | "error";
  icon?: AnyIconName;
  rounded?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Goes to the label's text and not to the box around it.
   */
  testID?: string;
}

const createStyles = ({ colors: { content }, spacing }: StyleContext) =>
  StyleSheet.create({
    badge: {
      flexDirection: "row",
      alignItems: "center",
      justifyContent: "center",
      padding: spacing.gapS,
    },
    warning: { backgroundColor: content.warning },
    error: { backgroundColor: content.negative },
    rounded: { borderRadius: spacing.radiusS },
    label: { color: WHITE, flexShrink: 1 },
  });

export const AlertBadge = ({
  label,
  status,
  icon = "Warning",
  rounded,
  style,
  testID,
}: AlertBadgeProps) => {
  const styles = useThemeAwareObject(createStyles);

  return (
    <View style={[styles.badge, styles[status], rounded && styles.rounded, style]}>
      <Icon name={icon} color={WHITE} />
      <Spacer vertical size="gapS" />
      <Text {...textLooks.heading} style={styles.label} testID={testID}>
        {label}
      </Text>
    </View>
  );
};
