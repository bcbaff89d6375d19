import { StyleSheet, View } from "react-native";
import { Text } from "@/ui/components/Text";
import { Tokens } from "@/ui/design-system/tokens";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";

interface FormSectionHeaderProps {
  title: string;
  text: string;
  titleTestID?: string;
  textTestID?: string;
}

const styles = StyleSheet.create({ column: { gap: Tokens.spacing.gapXs } });

export const FormSectionHeader = ({
  title,
  text,
  titleTestID,
  textTestID,
}: FormSectionHeaderProps) => (
  <View style={styles.column}>
    <Text
      categoryIOS={TextCategoryIOS.Headline}
      categoryAndroid={TextCategoryAndroid.TitleMedium}
      accessibilityRole="header"
      testID={titleTestID}
    >
      {title}
    </Text>
    <Text
      categoryIOS={TextCategoryIOS.BodyRegular}
      categoryAndroid={TextCategoryAndroid.BodyLarge}
      status="secondary"
      testID={textTestID}
    >
      {text}
    </Text>
  </View>
);
