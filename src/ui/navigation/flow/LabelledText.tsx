import { Text, type TextProps } from "@/ui/components/Text";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";

interface LabelledTextProps {
  label?: string;
  text: string;
  labelTestID?: string;
  textTestID?: string;
  spacing?: TextProps["spacing"];
}

/** A detail of what was entered, with its name above it. */
export const LabelledText = ({
  label,
  text,
  labelTestID,
  textTestID,
  spacing,
}: LabelledTextProps) => (
  <>
    {label && (
      <Text
        categoryIOS={TextCategoryIOS.FootnoteRegular}
        categoryAndroid={TextCategoryAndroid.BodySmall}
        status="secondary"
        spacing={spacing}
        testID={labelTestID}
      >
        {label}
      </Text>
    )}
    <Text
      categoryIOS={TextCategoryIOS.BodyRegular}
      categoryAndroid={TextCategoryAndroid.BodyLarge}
      testID={textTestID}
    >
      {text}
    </Text>
  </>
);
