/*
 * Draws a text with an optional title through LabelledText and, on request, a thin line beneath
 * it. The test ids of title, body and line are built from the section's own testID.
 */
import { StyleSheet, View } from "react-native";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Primitives, Tokens } from "@/ui/design-system/tokens";
import { LabelledText } from "@/ui/navigation/flow/LabelledText";

interface PaxInfoSectionProps {
  content: string;
  title?: string;
  testID?: string;
  /**
   * The section knows nothing of its neighbours, so the caller decides where a line is wanted.
   */
  showSeperator: boolean;
}

const styles = StyleSheet.create({
  separator: {
    height: 1,
    marginVertical: Tokens.spacing.gapM,
    backgroundColor: Primitives.color.neutral.grey1,
  },
});

/** A titled text in a passenger's card. */
export const PaxInfoSection = ({ content, title, testID, showSeperator }: PaxInfoSectionProps) => (
  <View testID={testID}>
    <LabelledText
      label={title}
      text={content}
      spacing="gapXs"
      labelTestID={generateTestID([testID, "title"])}
      textTestID={generateTestID([testID, "body"])}
    />
    {showSeperator && (
      <View style={styles.separator} testID={generateTestID([testID, "separator"])} />
    )}
  </View>
);
