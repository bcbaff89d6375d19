import { StyleSheet, View } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { Primitives } from "@/ui/design-system/tokens";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import { Icon } from "./Icon";
import { Text } from "./Text";
import { getTouchSlop, Touchable } from "./Touchable";

export interface CheckboxProps {
  checked: boolean;
  label: string;
  onChange?: (checked: boolean) => void;
  disabled?: boolean;
  error?: string;
  testID?: string;
  /** Element id of the whole control. */
  id?: string;
  /** Checkboxes aren't tracked; screens may name them all the same. */
  identityTag?: string;
}

const BOX_SIZE = 28;
const ROW_PADDING = 6;

const createStyles = ({ colors, spacing }: StyleContext) => ({
  ...StyleSheet.create({
    row: {
      flexDirection: "row",
      alignItems: "center",
      justifyContent: "space-between",
      paddingVertical: ROW_PADDING,
    },
    box: {
      width: BOX_SIZE,
      height: BOX_SIZE,
      marginRight: spacing.gapS,
      alignItems: "center",
      justifyContent: "center",
      borderWidth: 2,
      borderRadius: BOX_SIZE / 2,
      borderColor: colors.border.primary,
    },
    checkedBox: { borderWidth: 0, backgroundColor: Primitives.color.brand.brand1 },
    label: { flex: 1 },
    error: { flexDirection: "row", alignItems: "center", marginTop: 2 },
    errorIcon: { marginRight: spacing.gapXs },
    errorText: { flexShrink: 1 },
  }),
  errorIconColor: colors.content.negative,
});

export const Checkbox = ({
  checked,
  label,
  onChange,
  disabled,
  error,
  testID,
  id,
}: CheckboxProps) => {
  const styles = useThemeAwareObject(createStyles);

  return (
    <View id={id}>
      <Touchable
        accessibilityRole="checkbox"
        accessibilityLabel={label}
        aria-checked={checked}
        disabled={disabled}
        onPress={() => onChange?.(!checked)}
        hitSlop={getTouchSlop(BOX_SIZE + 2 * ROW_PADDING)}
        style={styles.row}
        testID={testID}
      >
        <View style={[styles.box, checked && styles.checkedBox]}>
          {checked && <Icon name="Tick2" size={18} />}
        </View>
        <Text style={styles.label}>{label}</Text>
      </Touchable>
      {error ? (
        <View style={styles.error}>
          <Icon name="Info" size={12} color={styles.errorIconColor} style={styles.errorIcon} />
          <Text
            categoryIOS={TextCategoryIOS.Caption1Regular}
            categoryAndroid={TextCategoryAndroid.LabelLarge}
            status="error"
            style={styles.errorText}
          >
            {error}
          </Text>
        </View>
      ) : null}
    </View>
  );
};
