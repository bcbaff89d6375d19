/*
 * Draws one end of a journey: the airport's name, its code and the local time, struck out if the
 * flight is cancelled. The origin is aligned to the left and the destination to the right, each
 * taking half of the row.
 */
import { StyleSheet, View } from "react-native";
import { getLocalTime } from "@/common/dates";
import { Spacer } from "@/ui/components/Spacer";
import { StrikeThrough } from "@/ui/components/StrikeThrough";
import { Text } from "@/ui/components/Text";
import { textLooks } from "@/ui/design-system/typography";
import { getFaceTextID } from "./getFaceTextID";

interface JourneyEndProps {
  /**
   * Also picks the style and forms the test IDs, so its values must match the keys in `styles`.
   */
  end: "origin" | "destination";
  airport: string;
  code: string;
  flightTime: string;
  isCancelled: boolean;
}

const styles = StyleSheet.create({
  origin: { flex: 1 },
  destination: { flex: 1, alignItems: "flex-end" },
  // However many lines the names take, codes and times stand side by side.
  airport: { flexGrow: 1 },
  destinationAirport: { textAlign: "right" },
});

export const JourneyEnd = ({ end, airport, code, flightTime, isCancelled }: JourneyEndProps) => {
  // The time is named after the event, not the place: a cancelled flight's origin gives
  // "departure_cancelled", while the airport's name keeps "origin".
  const timeID = end === "origin" ? "departure" : "arrival";
  const time = (
    <Text
      {...textLooks.pageTitle}
      testID={getFaceTextID(isCancelled ? `${timeID}_cancelled` : timeID)}
    >
      {getLocalTime(flightTime)}
    </Text>
  );

  // The name is the only part that grows, so a shorter one fills up the spare height and pushes
  // code and time down.
  return (
    <View style={styles[end]}>
      <Text
        {...textLooks.heading}
        style={[styles.airport, end === "destination" && styles.destinationAirport]}
        testID={getFaceTextID(end)}
      >
        {airport}
      </Text>
      <Text {...textLooks.strongDetail} testID={getFaceTextID(`${end}AirportCode`)}>
        {code}
      </Text>
      <Spacer size="gapS" />
      {isCancelled ? <StrikeThrough>{time}</StrikeThrough> : time}
    </View>
  );
};
