import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { ACTIVE_OPACITY } from "@/ui/design-system/pressable";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { type AnyIconName, Icon } from "./Icon";
import { Text } from "./Text";
import { Touchable } from "./Touchable";
import { usePressOnce } from "./usePressOnce";

interface ListItemComponentProps {
  title: string;
  onPress: () => void;
  icon?: AnyIconName;
  endIcon?: AnyIconName;
  hideEndIcon?: boolean;
  /** What the end icon shows, for the screen reader. */
  state?: string;
  /** A control in place of the end icon. The row then takes every press, as the control does. */
  endChildren?: ReactNode;
  disabled?: boolean;
  /** For a row that is one of several choices. */
  isChecked?: boolean;
  testID?: string;
  /** The position that the screen reader tells, where the list knows it. */
  index?: number;
  total?: number;
}

const createStyles = ({ colors: { background }, spacing }: StyleContext) =>
  StyleSheet.create({
    row: {
      flexDirection: "row",
      alignItems: "center",
      minHeight: 54,
      paddingVertical: spacing.gapM,
      paddingHorizontal: spacing.gapL,
      backgroundColor: background.primary,
    },
    pressed: { backgroundColor: background.tertiary },
    disabled: { opacity: ACTIVE_OPACITY },
    icon: { marginRight: spacing.gapL },
    title: { flex: 1 },
    end: { marginLeft: "auto" },
  });

/** The row of a menu. */
export const ListItemComponent = ({
  title,
  onPress,
  icon,
  endIcon = "ChevronRightV2",
  hideEndIcon,
  state,
  endChildren,
  disabled = false,
  isChecked,
  testID,
  index,
  total,
}: ListItemComponentProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const pressOnce = usePressOnce(onPress);
  const label = state ? `${title}, ${state}` : title;

  return (
    <Touchable
      onPress={() => (endChildren ? onPress() : pressOnce?.())}
      disabled={disabled}
      // A disabled row stays in reach of the keyboard.
      tabIndex={0}
      style={({ pressed }) => [styles.row, pressed && styles.pressed, disabled && styles.disabled]}
      accessible
      accessibilityRole={isChecked === undefined ? "menuitem" : "radio"}
      aria-checked={isChecked}
      accessibilityLabel={
        index && total ? t("accessibility:list.item_label", { item: label, index, total }) : label
      }
      accessibilityHint={t("accessibility:list.item_hint", { item: title })}
      testID={testID}
    >
      {icon && <Icon name={icon} size={28} style={styles.icon} />}
      <Text {...textLooks.heading} style={styles.title}>
        {title}
      </Text>
      {endChildren ? (
        <View style={styles.end}>{endChildren}</View>
      ) : (
        !hideEndIcon && <Icon name={endIcon} style={styles.end} />
      )}
    </Touchable>
  );
};
