/*
 * Shows a tab's title on a single line, cutting off what doesn't fit. The colour marks the open
 * tab on both platforms.
 */
import { StyleSheet, View } from "react-native";
import { Text } from "@/ui/components/Text";
import { useTheme } from "@/ui/design-system/theme";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import { INACTIVE_TAB_COLOR } from "./tabBarColors";

/** Larger text needs also the space that the navigator leaves at a tab's sides. */
const styles = StyleSheet.create({ label: { marginHorizontal: -5 } });

/**
 * Bold type marks the open tab on iOS too; Android's text category stays the same, so there the
 * weight doesn't change with focus.
 */
export const TabBarLabel = ({ title, focused }: { title: string; focused: boolean }) => {
  const { theme } = useTheme();

  return (
    <View style={styles.label}>
      <Text
        categoryIOS={focused ? TextCategoryIOS.Caption1Bold : TextCategoryIOS.Caption1Regular}
        categoryAndroid={TextCategoryAndroid.LabelMedium}
        style={{ color: focused ? theme.colors.background.inversePrimary : INACTIVE_TAB_COLOR }}
        numberOfLines={1}
      >
        {title}
      </Text>
    </View>
  );
};
