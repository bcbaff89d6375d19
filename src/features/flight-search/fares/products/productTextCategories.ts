import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";

export const productTextCategory = {
  categoryIOS: TextCategoryIOS.CalloutRegular,
  categoryAndroid: TextCategoryAndroid.BodyLarge,
};

export const productDetailTextCategory = {
  categoryIOS: TextCategoryIOS.SubheadlineRegular,
  categoryAndroid: TextCategoryAndroid.BodyMedium,
};
