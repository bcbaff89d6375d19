/*
 * Shows origin and destination with a plane between them as one header. For a screen reader the
 * row is a single element with a label of its own, since the plane says nothing when read aloud.
 */
import type { HeaderTitleProps } from "@react-navigation/elements";
import { StyleSheet, View } from "react-native";
import { Icon } from "@/ui/components/Icon";
import { Spacer } from "@/ui/components/Spacer";
import { Text } from "@/ui/components/Text";
import { textLooks } from "@/ui/design-system/typography";

interface ScreenFlightHeaderProps extends Partial<Pick<HeaderTitleProps, "tintColor">> {
  origin: string;
  destination: string;
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
});

/** The title of a screen about a flight, for the option `headerTitle`. */
export const ScreenFlightHeader = ({ origin, destination, tintColor }: ScreenFlightHeaderProps) => {
  // Both airports share these props, so they always look alike. Without a tint the style stays
  // undefined and sets no colour; with one, the plane gets the same colour as the texts.
  const airport = {
    ...textLooks.heading,
    style: tintColor ? { color: tintColor } : undefined,
  };

  return (
    <View
      accessible
      accessibilityRole="header"
      accessibilityLabel={`${origin} - ${destination}`}
      style={styles.row}
    >
      <Text {...airport}>{origin}</Text>
      <Spacer vertical size="gapS" />
      <Icon name="Plane" color={tintColor} />
      <Spacer vertical size="gapS" />
      <Text {...airport}>{destination}</Text>
    </View>
  );
};
