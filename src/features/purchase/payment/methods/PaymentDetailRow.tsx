import { View } from "react-native";
import { Text } from "@/ui/components/Text";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";

interface PaymentDetailRowProps {
  label: string;
  value: string;
  testID?: string;
}

export const PaymentDetailRow = ({ label, value, testID }: PaymentDetailRowProps) => (
  <View>
    <Text
      categoryIOS={TextCategoryIOS.FootnoteRegular}
      categoryAndroid={TextCategoryAndroid.BodySmall}
      status="secondary"
      testID={generateTestID([testID, "label"])}
    >
      {label}
    </Text>
    <Text
      categoryIOS={TextCategoryIOS.BodyRegular}
      categoryAndroid={TextCategoryAndroid.BodyLarge}
      testID={generateTestID([testID, "value"])}
    >
      {value}
    </Text>
  </View>
);
