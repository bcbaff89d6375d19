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

/** With less room beside the price, the label gets a line of its own. */
const SHORTEST_LABEL = 135;

const styles = StyleSheet.create({
  line: { flexDirection: "row", flexWrap: "wrap", columnGap: Tokens.spacing.gapL },
  label: { flexGrow: 1, flexShrink: 1, flexBasis: SHORTEST_LABEL },
  price: { marginLeft: "auto" },
});

/** What something costs, the amount at the right edge. */
export const PriceLine = ({ label, price, labelTestID, priceTestID, ...look }: PriceLineProps) => (
  <View style={styles.line}>
    <Text {...look} style={styles.label} testID={labelTestID}>
      {label}
    </Text>
    <AmountText {...look} style={styles.price} testID={priceTestID}>
      {price}
    </AmountText>
  </View>
);
