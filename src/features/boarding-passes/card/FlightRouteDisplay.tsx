/*
 * Shows the route of a flight in two rows, the airport codes joined by the path indicator and the
 * cities below them.
 */
import { StyleSheet, View } from "react-native";
import { TextCategoryAndroid, TextCategoryIOS, textLooks } from "@/ui/design-system/typography";
import { CardText } from "./CardText";
import { FlightPathIndicator } from "./FlightPathIndicator";

interface Airport {
  /** Its code. */
  label?: string;
  /** Its city. */
  value?: string;
}

interface FlightRouteDisplayProps {
  departure: Airport;
  arrival: Airport;
}

const code = {
  categoryIOS: TextCategoryIOS.Title1,
  categoryAndroid: TextCategoryAndroid.HeadlineMedium,
};

/**
 * Each city has half of the width, so a long name wraps within its own half and stays under its
 * code. The arrival city is aligned right to end where its code ends.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  cities: { flexDirection: "row" },
  city: { width: "50%" },
  arrivalCity: { textAlign: "right" },
});

/**
 * Codes and cities are separate rows, so a city that wraps does not move the indicator out of line
 * with the codes.
 */
export const FlightRouteDisplay = ({ departure, arrival }: FlightRouteDisplayProps) => (
  <View>
    <View style={styles.row}>
      <CardText {...code}>{departure.label}</CardText>
      <FlightPathIndicator />
      <CardText {...code}>{arrival.label}</CardText>
    </View>
    <View style={styles.cities}>
      <CardText {...textLooks.note} style={styles.city}>
        {departure.value}
      </CardText>
      <CardText {...textLooks.note} style={[styles.city, styles.arrivalCity]}>
        {arrival.value}
      </CardText>
    </View>
  </View>
);
