import { StyleSheet, View } from "react-native";
import { Text } from "@/ui/components/Text";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Primitives, Tokens } from "@/ui/design-system/tokens";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";

interface PaxInfoSectionProps {
  content: string;
  title?: string;
  testID?: string;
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
    {title && (
      <Text
        categoryIOS={TextCategoryIOS.FootnoteRegular}
        categoryAndroid={TextCategoryAndroid.BodySmall}
        status="secondary"
        spacing="gapXs"
        testID={generateTestID([testID, "title"])}
      >
        {title}
      </Text>
    )}
    <Text
      categoryIOS={TextCategoryIOS.BodyRegular}
      categoryAndroid={TextCategoryAndroid.BodyLarge}
      testID={generateTestID([testID, "body"])}
    >
      {content}
    </Text>
    {showSeperator && (
      <View style={styles.separator} testID={generateTestID([testID, "separator"])} />
    )}
  </View>
);
