import { Text } from "@/ui/components/Text";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { textLooks } from "@/ui/design-system/typography";

export const SectionHeadline = ({ text, sectionID }: { text: string; sectionID: string }) => (
  <Text
    {...textLooks.heading}
    accessibilityRole="header"
    testID={generateTestID([sectionID, "headline"])}
  >
    {text}
  </Text>
);
