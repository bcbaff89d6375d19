import { Text } from "@/ui/components/Text";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";

/** The `headerTitle` of a screen whose title is too long for one line in some language. */
export const LongHeaderTitle = ({ children }: { children: string }) => (
  <Text
    categoryIOS={TextCategoryIOS.Headline}
    categoryAndroid={TextCategoryAndroid.TitleMedium}
    accessibilityRole="header"
    numberOfLines={2}
  >
    {children}
  </Text>
);
