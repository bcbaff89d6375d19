import { HeaderTitle } from "@react-navigation/elements";
import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import { selectByPlatform } from "@/services/platform/platform";
import { TextCategoryStyleAndroid, TextCategoryStyleIOS } from "@/ui/design-system/typography";

/** Two lines of large text fit into the header's height. */
const styles = StyleSheet.create({ twoLines: { lineHeight: 24 } });

/** The `headerTitle` of modals with a stack of their own: it shows the `title` of the open screen. */
export const renderHeaderTitle = (
  headerProps: ComponentProps<typeof HeaderTitle>,
  testID?: string,
) => (
  <HeaderTitle
    {...headerProps}
    style={[
      selectByPlatform({
        ios: TextCategoryStyleIOS.headline,
        android: TextCategoryStyleAndroid["title-large"],
      }),
      styles.twoLines,
    ]}
    numberOfLines={2}
    testID={testID}
  />
);
