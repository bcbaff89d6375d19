export { calculatedLineHeight } from "./calculatedLineHeight";
export { FontFamily } from "./FontFamily";
export { TextCategoryAndroid, TextCategoryStyleAndroid } from "./TextCategoryAndroid";
export { TextCategoryIOS, TextCategoryStyleIOS } from "./TextCategoryIOS";
export { textCategoryPresets } from "./textCategoryPresets";
export { textLooks } from "./textLooks";
