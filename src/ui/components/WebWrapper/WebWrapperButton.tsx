/*
 * Draws an icon button that fills its share of a bar and greys out when disabled.
 */
import { StyleSheet } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { type AnyIconName, Icon } from "../Icon";

interface WebWrapperButtonProps {
  name: AnyIconName;
  accessibilityLabel: string;
  onPress: () => void;
  size?: number;
  /** Only changes the look: a press still counts. */
  disabled: boolean;
}

const createStyles = ({ colors, spacing }: StyleContext) => ({
  ...StyleSheet.create({
    box: {
      flex: 1,
      alignItems: "center",
      padding: spacing.gapL,
      paddingBottom: spacing.gapS,
    },
  }),
  disabledColor: colors.content.tertiary,
});

/**
 * `disabled` is taken out of the props, so `Icon` never receives it; when it is false, the
 * undefined `color` leaves the choice to `Icon`.
 */
export const WebWrapperButton = ({ disabled, ...iconProps }: WebWrapperButtonProps) => {
  const styles = useThemeAwareObject(createStyles);

  return (
    <Icon {...iconProps} color={disabled ? styles.disabledColor : undefined} style={styles.box} />
  );
};
