import { StyleSheet, View } from "react-native";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Primitives, Tokens } from "@/ui/design-system/tokens";
import { LabelledText } from "@/ui/navigation/flow/LabelledText";

interface BillingContactCardBlockProps {
  label: string;
  content: string;
  isLast?: boolean;
  testID?: string;
}

const { gapXs, gapM } = Tokens.spacing;

const styles = StyleSheet.create({
  block: { gap: gapXs },
  ruled: {
    paddingBottom: gapM,
    borderBottomWidth: 1,
    borderBottomColor: Primitives.color.neutral.grey1,
  },
});

export const BillingContactCardBlock = ({
  label,
  content,
  isLast = false,
  testID,
}: BillingContactCardBlockProps) => (
  <View style={[styles.block, !isLast && styles.ruled]} testID={testID}>
    <LabelledText
      label={label}
      text={content}
      labelTestID={generateTestID([testID, "label"])}
      textTestID={generateTestID([testID, "text"])}
    />
  </View>
);
