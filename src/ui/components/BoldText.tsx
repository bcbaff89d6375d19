/*
 * Draws a text in each platform's bold category unless the caller passes other categories.
 */
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import { Text, type TextProps } from "./Text";

export const BoldText = ({
  categoryIOS = TextCategoryIOS.BodyBold,
  categoryAndroid = TextCategoryAndroid.TitleSmall,
  ...props
}: TextProps) => <Text categoryIOS={categoryIOS} categoryAndroid={categoryAndroid} {...props} />;
