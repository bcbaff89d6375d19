import { Text } from "@/ui/components/Text";
import { useTheme } from "@/ui/design-system/theme";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import { INACTIVE_TAB_COLOR } from "./tabBarColors";

export const TabBarLabel = ({ title, focused }: { title: string; focused: boolean }) => {
  const { theme } = useTheme();

  return (
    <Text
      categoryIOS={focused ? TextCategoryIOS.Caption1Bold : TextCategoryIOS.Caption1Regular}
      categoryAndroid={TextCategoryAndroid.LabelMedium}
      style={{ color: focused ? theme.colors.background.inversePrimary : INACTIVE_TAB_COLOR }}
      numberOfLines={1}
    >
      {title}
    </Text>
  );
};
