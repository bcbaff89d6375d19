import { Text } from "@/ui/components/Text";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";

interface LabelledTextProps {
  label: string;
  text: string;
  labelTestID?: string;
  textTestID?: string;
}

/** A detail of what was entered, with its name above it. */
export const LabelledText = ({ label, text, labelTestID, textTestID }: LabelledTextProps) => (
  <>
    <Text
      categoryIOS={TextCategoryIOS.FootnoteRegular}
      categoryAndroid={TextCategoryAndroid.BodySmall}
      status="secondary"
      testID={labelTestID}
    >
      {label}
    </Text>
    <Text
      categoryIOS={TextCategoryIOS.BodyRegular}
      categoryAndroid={TextCategoryAndroid.BodyLarge}
      testID={textTestID}
    >
      {text}
    </Text>
  </>
);
