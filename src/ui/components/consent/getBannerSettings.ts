import type { BannerSettings } from "@/services/platform/consent";
import { selectByPlatform } from "@/services/platform/platform";
import type { Theme } from "@/ui/design-system/theme";
import {
  FontFamily,
  TextCategoryStyleAndroid,
  TextCategoryStyleIOS,
} from "@/ui/design-system/typography";

/** The consent layers in the look of the theme. */
export const getBannerSettings = ({ colors: { background, content } }: Theme): BannerSettings => ({
  generalStyleSettings: {
    layerBackgroundColorHex: background.primary,
    layerBackgroundSecondaryColorHex: background.primary,
    tabColorHex: content.primary,
    linkColorHex: content.primary,
    textColorHex: content.primary,
    font: {
      regularFont: FontFamily.Regular,
      boldFont: FontFamily.Bold,
      fontSize: selectByPlatform({
        ios: TextCategoryStyleIOS["subheadline-regular"].fontSize,
        android: TextCategoryStyleAndroid["body-medium"].fontSize,
      }),
    },
  },
  secondLayerStyleSettings: { showCloseButton: true },
});
