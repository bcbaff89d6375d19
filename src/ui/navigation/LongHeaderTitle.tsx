import { Text } from "@/ui/components/Text";
import { textLooks } from "@/ui/design-system/typography";

/** The `headerTitle` of a screen whose title is too long for one line in some language. */
export const LongHeaderTitle = ({ children }: { children: string }) => (
  <Text {...textLooks.heading} accessibilityRole="header" numberOfLines={2}>
    {children}
  </Text>
);
