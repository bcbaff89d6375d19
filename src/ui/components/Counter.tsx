import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { Icon } from "./Icon";
import { Text } from "./Text";

export interface CounterProps {
  /** What is counted, for screen readers. */
  label: string;
  value: number;
  onIncrease: () => void;
  onDecrease: () => void;
  minimum?: number;
  maximum?: number;
  increaseDisabled?: boolean;
}

const createStyles = ({ colors: { content }, spacing }: StyleContext) => ({
  ...StyleSheet.create({
    row: {
      flexDirection: "row",
      alignItems: "center",
      justifyContent: "space-between",
      gap: spacing.gapL,
    },
    value: { width: 30 },
  }),
  iconColor: content.primary,
  disabledIconColor: content.tertiary,
});

const keepsFocus = { keepsFocusWhenDisabled: true };

export const Counter = ({
  label,
  value,
  onIncrease,
  onDecrease,
  minimum = 0,
  maximum,
  increaseDisabled = false,
}: CounterProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const isAtMinimum = value <= minimum;
  const isAtMaximum = increaseDisabled || (typeof maximum === "number" && value >= maximum);

  return (
    <View style={styles.row}>
      <Icon
        name="MinusCircleOutline"
        accessibilityLabel={t("accessibility:counter.decrease", { text: label })}
        color={isAtMinimum ? styles.disabledIconColor : styles.iconColor}
        disabled={isAtMinimum}
        pressableProps={keepsFocus}
        onPress={() => onDecrease()}
      />
      <Text {...textLooks.strong} center aria-live="polite" style={styles.value}>
        {value}
      </Text>
      <Icon
        name="PlusCircleOutline"
        accessibilityLabel={t("accessibility:counter.increase", { text: label })}
        color={isAtMaximum ? styles.disabledIconColor : styles.iconColor}
        disabled={isAtMaximum}
        pressableProps={keepsFocus}
        onPress={() => onIncrease()}
      />
    </View>
  );
};
