import { StyleSheet, View } from "react-native";
import { Text } from "@/ui/components/Text";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Primitives, Tokens } from "@/ui/design-system/tokens";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";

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
    <Text
      categoryIOS={TextCategoryIOS.FootnoteRegular}
      categoryAndroid={TextCategoryAndroid.BodySmall}
      status="secondary"
      testID={generateTestID([testID, "label"])}
    >
      {label}
    </Text>
    <Text
      categoryIOS={TextCategoryIOS.BodyRegular}
      categoryAndroid={TextCategoryAndroid.BodyLarge}
      testID={generateTestID([testID, "text"])}
    >
      {content}
    </Text>
  </View>
);
