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

const styles = StyleSheet.create({
  ruled: {
    paddingBottom: Tokens.spacing.gapM,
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
  <View style={!isLast && styles.ruled} testID={testID}>
    <LabelledText
      label={label}
      text={content}
      spacing="gapXs"
      labelTestID={generateTestID([testID, "label"])}
      textTestID={generateTestID([testID, "text"])}
    />
  </View>
);
