import { HeaderTitle } from "@react-navigation/elements";
import type { ComponentProps } from "react";
import { selectByPlatform } from "@/services/platform/platform";
import { TextCategoryStyleAndroid, TextCategoryStyleIOS } from "@/ui/design-system/typography";

/** The `headerTitle` of modals with a stack of their own. */
export const renderHeaderTitle = (
  headerProps: ComponentProps<typeof HeaderTitle>,
  text: string,
  testID?: string,
) => (
  <HeaderTitle
    {...headerProps}
    style={selectByPlatform({
      ios: TextCategoryStyleIOS.headline,
      android: TextCategoryStyleAndroid["title-large"],
    })}
    testID={testID}
  >
    {text}
  </HeaderTitle>
);
