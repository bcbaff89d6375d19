import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";

export const itemSizes = {
  large: {
    label: {
      categoryIOS: TextCategoryIOS.BodyBold,
      categoryAndroid: TextCategoryAndroid.TitleMedium,
    },
    description: {
      categoryIOS: TextCategoryIOS.SubheadlineRegular,
      categoryAndroid: TextCategoryAndroid.BodyMedium,
    },
    leftIcon: 24,
    rightIcon: 24,
  },
  small: {
    label: {
      categoryIOS: TextCategoryIOS.BodyRegular,
      categoryAndroid: TextCategoryAndroid.BodyLarge,
    },
    description: {
      categoryIOS: TextCategoryIOS.Caption1Regular,
      categoryAndroid: TextCategoryAndroid.BodySmall,
    },
    leftIcon: 20,
    rightIcon: 16,
  },
};
