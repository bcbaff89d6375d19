/*
 * Draws a form section's title above its explanatory text, with the title marked as a header for
 * screen readers.
 */
import { StyleSheet, View } from "react-native";
import { Text } from "@/ui/components/Text";
import { Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";

interface FormSectionHeaderProps {
  title: string;
  text: string;
  /**
   * Both ids may be left out: `CountryFields` passes them, `ContactFields` doesn't.
   */
  titleTestID?: string;
  textTestID?: string;
}

const styles = StyleSheet.create({ column: { gap: Tokens.spacing.gapXs } });

export const FormSectionHeader = ({
  title,
  text,
  titleTestID,
  textTestID,
}: FormSectionHeaderProps) => (
  <View style={styles.column}>
    <Text {...textLooks.heading} accessibilityRole="header" testID={titleTestID}>
      {title}
    </Text>
    <Text {...textLooks.body} status="secondary" testID={textTestID}>
      {text}
    </Text>
  </View>
);
