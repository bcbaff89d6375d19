/*
 * Pairs an iOS with an Android text category for the label and the hint of a text input, so one
 * preset serves both platforms.
 */
import { TextCategoryAndroid } from "./TextCategoryAndroid";
import { TextCategoryIOS } from "./TextCategoryIOS";

export const textCategoryPresets = {
  TextInput: {
    labelCategory: {
      categoryIOS: TextCategoryIOS.CalloutBold,
      categoryAndroid: TextCategoryAndroid.TitleMedium,
    },
    hintCategory: {
      categoryIOS: TextCategoryIOS.FootnoteRegular,
      categoryAndroid: TextCategoryAndroid.BodyMedium,
    },
  },
};
