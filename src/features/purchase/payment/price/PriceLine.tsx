import { StyleSheet, View } from "react-native";
import { AmountText } from "@/ui/components/AmountText";
import { Text, type TextProps } from "@/ui/components/Text";
import { Tokens } from "@/ui/design-system/tokens";

interface PriceLineProps extends Pick<TextProps, "categoryIOS" | "categoryAndroid" | "status"> {
  label: string;
  price: string;
  labelTestID?: string;
  priceTestID?: string;
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", justifyContent: "space-between", gap: Tokens.spacing.gapL },
  label: { flexShrink: 1 },
});

/** What something costs, the amount at the right edge. */
export const PriceLine = ({ label, price, labelTestID, priceTestID, ...look }: PriceLineProps) => (
  <View style={styles.line}>
    <Text {...look} style={styles.label} testID={labelTestID}>
      {label}
    </Text>
    <AmountText {...look} testID={priceTestID}>
      {price}
    </AmountText>
  </View>
);
