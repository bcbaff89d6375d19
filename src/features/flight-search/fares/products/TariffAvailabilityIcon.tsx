/*
 * Shows a product's availability as an icon centred on the first line of the text next to it. The
 * height of its box comes from the same text category that the product texts use, so a change
 * there moves the icon along.
 */
import { StyleSheet, View } from "react-native";
import { selectByPlatform } from "@/services/platform/platform";
import { Icon } from "@/ui/components/Icon";
import { useTheme } from "@/ui/design-system/theme";
import { TextCategoryStyleAndroid, TextCategoryStyleIOS } from "@/ui/design-system/typography";
import { productTextCategory } from "./productTextCategories";

/**
 * The keys also form the type of the availability prop, so a further availability needs its icon
 * here.
 */
const icons = {
  INCLUDED: "SuccessCircleOutline",
  EXCLUDED: "XCrossCircleOutline",
  FOR_A_FEE: "MoneyOutline",
} as const;

const SIZE = 20;

/**
 * Read once, when the module loads.
 */
const { lineHeight } = selectByPlatform({
  ios: TextCategoryStyleIOS[productTextCategory.categoryIOS],
  android: TextCategoryStyleAndroid[productTextCategory.categoryAndroid],
});

const styles = StyleSheet.create({
  /** Beside the first line of a text that may have more. */
  box: { height: lineHeight ?? SIZE, justifyContent: "center" },
});

interface TariffAvailabilityIconProps {
  availability: keyof typeof icons;
  testID?: string;
}

export const TariffAvailabilityIcon = ({ availability, testID }: TariffAvailabilityIconProps) => {
  // Only INCLUDED gets a colour; otherwise Icon is left to choose.
  const { content } = useTheme().theme.colors;
  return (
    <View style={styles.box}>
      <Icon
        name={icons[availability]}
        size={SIZE}
        color={availability === "INCLUDED" ? content.positive : undefined}
        testID={testID}
      />
    </View>
  );
};
