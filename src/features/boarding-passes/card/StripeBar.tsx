import { StyleSheet, View } from "react-native";
import { calculateRepeatingItemLayout } from "@/ui/components/calculateRepeatingItemLayout";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { getCardTestID } from "./getCardTestID";

const STRIPE = { width: 24, height: 34 };
const SMALLEST_GAP = 18;

const createStyles = ({ colors: { canvas, color }, spacing: { radiusL } }: StyleContext) =>
  StyleSheet.create({
    row: { flexDirection: "row", alignItems: "flex-end", width: "100%" },
    stripe: {
      ...STRIPE,
      backgroundColor: canvas.primary,
      borderWidth: 1,
      borderColor: color.content.brandSecondaryDecorative,
    },
    first: { borderBottomLeftRadius: radiusL },
    last: { borderBottomRightRadius: radiusL },
  });

/** Along the lower edge of the card. */
export const StripeBar = ({ containerWidth }: { containerWidth: number }) => {
  const styles = useThemeAwareObject(createStyles);
  const { count, gap } = calculateRepeatingItemLayout(containerWidth, STRIPE.width, SMALLEST_GAP);

  return (
    <View testID={getCardTestID("view", "stripeBar")} style={[styles.row, { gap }]}>
      {Array.from({ length: count }, (_, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a stripe is nothing but its place
          key={index}
          testID={getCardTestID("view", `stripe_${index}`)}
          style={[styles.stripe, index === 0 && styles.first, index === count - 1 && styles.last]}
        />
      ))}
    </View>
  );
};
