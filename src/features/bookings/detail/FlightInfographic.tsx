/*
 * Draws a thin line that ends in a plane, with an optional centred text above and below. The line
 * takes whatever width the plane leaves, so the drawing fits its container without measuring.
 */
import { StyleSheet, View } from "react-native";
import { Icon } from "@/ui/components/Icon";
import { Text } from "@/ui/components/Text";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";

interface FlightInfographicProps {
  /**
   * An empty text counts as none. The JSX tests it with a ternary, because `&&` would hand the
   * empty string itself to the View, and React Native accepts strings only inside a Text.
   */
  upperText?: string;
  lowerText?: string;
}

const createStyles = ({ colors: { background } }: StyleContext) =>
  StyleSheet.create({
    path: { flexDirection: "row", alignItems: "center" },
    line: { flex: 1, height: 1, backgroundColor: background.inversePrimary },
  });

const small = {
  categoryIOS: TextCategoryIOS.Caption1Regular,
  categoryAndroid: TextCategoryAndroid.LabelLarge,
  center: true,
};

/** A plane on its way between two texts. */
export const FlightInfographic = ({ upperText, lowerText }: FlightInfographicProps) => {
  const styles = useThemeAwareObject(createStyles);

  return (
    <View accessible>
      {upperText ? <Text {...small}>{upperText}</Text> : null}
      <View style={styles.path}>
        <View style={styles.line} />
        <Icon name="Plane" size={28} />
      </View>
      {lowerText ? <Text {...small}>{lowerText}</Text> : null}
    </View>
  );
};
