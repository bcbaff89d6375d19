/*
 * Shows an error message as a row of an icon and the text, which takes the remaining width and
 * wraps there.
 */
import { StyleSheet, View } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { Icon } from "../Icon";
import { Text } from "../Text";

interface InputErrorProps {
  error: string;
  /**
   * The holder passes the field's id with `_error` added, which is also what `describeField` puts
   * in `aria-describedby`; the two have to agree.
   */
  elementID?: string;
}

const createStyles = ({ colors, spacing }: StyleContext) => ({
  ...StyleSheet.create({
    row: { flexDirection: "row", gap: spacing.gapS, marginTop: spacing.gapS },
    text: { flex: 1 },
  }),
  iconColor: colors.content.negative,
});

export const InputError = ({ error, elementID }: InputErrorProps) => {
  const styles = useThemeAwareObject(createStyles);

  return (
    <View testID="text-input-error" style={styles.row}>
      <Icon name="ErrorOutline" size={20} color={styles.iconColor} testID="text-input-error-icon" />
      <Text id={elementID} {...textLooks.callout} style={styles.text}>
        {error}
      </Text>
    </View>
  );
};
