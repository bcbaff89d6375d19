/*
 * Lays out a flight as one row, with the origin on the left, a plane and an optional duration in
 * the middle and the destination on the right.
 */
import { StyleSheet, View } from "react-native";
import { getTestIDforComponent } from "@/ui/design-system/testIdentifiers";
import { TextCategoryAndroid, TextCategoryIOS, textLooks } from "@/ui/design-system/typography";
import { Icon } from "./Icon";
import { Text, type TextProps } from "./Text";

interface FlightInfoPanelProps {
  origin: string;
  destination: string;
  /**
   * Undefined and an empty string both leave out the text, while the plane stays.
   */
  duration?: string;
  /** For the origin and the destination. */
  textProps?: TextProps;
}

/**
 * The outer columns share the remaining width equally, which keeps the plane in the middle however
 * long either name is. In a row 300 wide the centre takes at most 90, leaving at least 105 for
 * each side.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  origin: { flex: 1, alignItems: "flex-start" },
  destination: { flex: 1, alignItems: "flex-end" },
  // In larger text the duration takes a second line before it reaches the airports.
  centre: { maxWidth: "30%", alignItems: "center" },
});

const getTextID = (testID: string) =>
  getTestIDforComponent({ type: "text", component: "FlightInfoPanel", testID });

/**
 * textProps is spread last, so its values win over the large title look and over the testIDs, for
 * both airports alike.
 */
export const FlightInfoPanel = ({
  origin,
  destination,
  duration,
  textProps,
}: FlightInfoPanelProps) => (
  <View style={styles.row}>
    <View style={styles.origin}>
      <Text {...textLooks.largeTitle} testID={getTextID("origin")} {...textProps}>
        {origin}
      </Text>
    </View>
    <View style={styles.centre}>
      <Icon name="Plane" />
      {duration ? (
        <Text
          center
          categoryIOS={TextCategoryIOS.Caption1Regular}
          categoryAndroid={TextCategoryAndroid.LabelLarge}
          testID={getTextID("duration")}
        >
          {duration}
        </Text>
      ) : null}
    </View>
    <View style={styles.destination}>
      <Text {...textLooks.largeTitle} testID={getTextID("destination")} {...textProps}>
        {destination}
      </Text>
    </View>
  </View>
);
