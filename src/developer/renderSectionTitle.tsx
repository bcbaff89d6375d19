/*
 * Shows a section's title in capitals, with fixed margins above, below and to the left, and gives
 * it the header role so that screen readers announce it as a heading.
 */
import { StyleSheet } from "react-native";
import { Text } from "@/ui/components/Text";
import { Tokens } from "@/ui/design-system/tokens";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";

const { gapL, gapS } = Tokens.spacing;

const styles = StyleSheet.create({
  title: { marginTop: gapL, marginBottom: gapS, marginLeft: gapL },
});

/** Draws the head of a list's section. */
export const renderSectionTitle = ({ section }: { section: { title: string } }) => (
  <Text
    categoryIOS={TextCategoryIOS.Caption1Bold}
    categoryAndroid={TextCategoryAndroid.LabelSmall}
    status="ghost"
    accessibilityRole="header"
    style={styles.title}
  >
    {section.title.toUpperCase()}
  </Text>
);
