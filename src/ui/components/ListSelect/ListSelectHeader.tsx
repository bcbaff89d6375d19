/*
 * Draws the top of the selection sheet: the label as a centred heading and the search box below
 * it. It keeps no state, as the term comes in as a property and each change goes out through
 * onChangeTerm.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { Primitives } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";
import { SearchBox } from "../SearchBox";
import { Spacer } from "../Spacer";
import { Text } from "../Text";

interface ListSelectHeaderProps {
  label?: string;
  term: string;
  onChangeTerm: (term: string) => void;
  /**
   * Comes after the header's own style, so it can override it.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * The list keeps this header in place while rows pass beneath it, hence a background and a bottom
 * border of its own.
 */
const createStyles = ({ colors: { background, border }, spacing }: StyleContext) =>
  StyleSheet.create({
    header: {
      paddingHorizontal: spacing.gapL,
      borderBottomWidth: 1,
      borderColor: border.opaque,
      backgroundColor: background.primary,
    },
    label: { marginBottom: Primitives.spacing.spacing6 },
  });

/**
 * Without a label the Text stays but loses its heading role, so a screen reader doesn't meet an
 * empty heading.
 */
export const ListSelectHeader = ({ label, term, onChangeTerm, style }: ListSelectHeaderProps) => {
  const styles = useThemeAwareObject(createStyles);

  return (
    <View style={[styles.header, style]}>
      <Spacer size="gapXs" />
      <Text center role={label ? "heading" : undefined} {...textLooks.strong} style={styles.label}>
        {label}
      </Text>
      <SearchBox
        autoFocus
        autoComplete="off"
        value={term}
        onChangeText={onChangeTerm}
        accessibilityLabel={label}
        testID="list_select"
      />
      <Spacer size="gapM" />
    </View>
  );
};
