import { Text } from "@/ui/components/Text";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";

export const SectionHeadline = ({ text, sectionID }: { text: string; sectionID: string }) => (
  <Text
    categoryIOS={TextCategoryIOS.Headline}
    categoryAndroid={TextCategoryAndroid.TitleMedium}
    accessibilityRole="header"
    testID={generateTestID([sectionID, "headline"])}
  >
    {text}
  </Text>
);
