import { ScrollView } from "react-native";
import { useTheme } from "@/ui/design-system/theme";
import { getScrollableTabScreenOptions } from "@/ui/navigation/getScrollableTabScreenOptions";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";

/** Stands in a tab that has no content of its own yet; the header shows the tab's title. */
export const PlainTabScreen = () => {
  const { theme } = useTheme();

  return (
    <ScrollView
      {...getScrollableTabScreenOptions(useAppNavigation())}
      style={{ backgroundColor: theme.colors.background.primary }}
    />
  );
};
