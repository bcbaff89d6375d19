/*
 * Renders a label with its value and derives both test IDs from the given one, by adding the part
 * "label" or "value".
 */
import { View } from "react-native";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { LabelledText } from "@/ui/navigation/flow/LabelledText";

interface PaymentDetailRowProps {
  label: string;
  value: string;
  testID?: string;
}

export const PaymentDetailRow = ({ label, value, testID }: PaymentDetailRowProps) => (
  <View>
    <LabelledText
      label={label}
      text={value}
      labelTestID={generateTestID([testID, "label"])}
      textTestID={generateTestID([testID, "value"])}
    />
  </View>
);
