/*
 * Puts departure, flight duration and arrival into three columns of equal width, with the terminal
 * below the departure and the time shift below the arrival. Each value passes through FlightFact,
 * which adds a spoken name to it, and the two clock times go through ClockTime first, which
 * strikes them out for a cancelled flight. The segment's values are only formatted here, not
 * recalculated.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { getLocalTime } from "@/common/dates";
import { getFormattedDuration } from "@/i18n/durations";
import { getAccessibilityLabelAndHint } from "@/ui/components/accessibility";
import { StrikeThrough } from "@/ui/components/StrikeThrough";
import { Text, type TextProps } from "@/ui/components/Text";
import { Tokens } from "@/ui/design-system/tokens";
import { TextCategoryAndroid, TextCategoryIOS, textLooks } from "@/ui/design-system/typography";
import type { BookingSegment } from "../records/BookingJourney";

/**
 * The name doubles as a key in the "general" texts, so a new fact needs a text under the same key.
 */
interface FlightFactProps extends TextProps {
  /** What the value is, for those who don't see where it stands. */
  name: "arrival_time" | "departure_time" | "flight_duration" | "terminal" | "time_shift";
  value: string;
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: Tokens.spacing.gapS },
  departure: { flex: 1, alignItems: "flex-start" },
  duration: { flex: 1, alignItems: "center", justifyContent: "center" },
  arrival: { flex: 1, alignItems: "flex-end" },
});

/**
 * Keeps a time on one line and shrinks it when large system text would make it wrap in its narrow
 * column.
 */
const clockTime = {
  ...textLooks.title,
  numberOfLines: 1,
  adjustsFontSizeToFit: true,
};

/** Negative on the way west, for which the hours would be rounded away from the minutes. */
const formatTimeShift = (minutes: number) =>
  `${minutes < 0 ? "-" : ""}${getFormattedDuration(Math.abs(minutes))}`;

const FlightFact = ({ name, value, ...textProps }: FlightFactProps) => {
  const { t } = useTranslation();
  const text = t(`general:${name}`);

  // The order of the props matters: the label comes last and so wins over one from the helper or
  // the caller. It holds the name and the value, because a label replaces the visible text for a
  // screen reader.
  return (
    <Text
      {...textProps}
      {...getAccessibilityLabelAndHint("text", { text }, t)}
      accessibilityLabel={`${text}, ${value}`}
    >
      {value}
    </Text>
  );
};

/**
 * Takes isCancelled out of the props, so that it doesn't travel on to the Text.
 */
const ClockTime = ({ isCancelled, ...fact }: FlightFactProps & { isCancelled: boolean }) => {
  const time = <FlightFact {...clockTime} {...fact} />;
  return isCancelled ? <StrikeThrough>{time}</StrikeThrough> : time;
};

interface FlightTimesProps {
  segment: BookingSegment;
  isCancelled: boolean;
}

/** Departure and arrival by each airport's own clock, with the time in the air between them. */
export const FlightTimes = ({ segment, isCancelled }: FlightTimesProps) => {
  const { t } = useTranslation();
  // A time shift or duration of 0 is left out like a missing one. A shift of -90 is shown as a
  // minus sign and the formatted duration of 90 minutes, in brackets.
  const { departure, arrival, departureTerminal, flightDuration, timeShift } = segment;

  // The middle column stays even without a duration, or the arrival would move out of its place. A
  // missing terminal leaves a blank text that keeps its line.
  return (
    <View style={styles.row}>
      <View style={styles.departure}>
        <ClockTime
          isCancelled={isCancelled}
          name="departure_time"
          value={getLocalTime(departure)}
        />
        {departureTerminal ? (
          <FlightFact
            name="terminal"
            value={t("general:terminal_number", { value: departureTerminal })}
          />
        ) : (
          <Text> </Text>
        )}
      </View>
      <View style={styles.duration}>
        {flightDuration ? (
          <FlightFact
            categoryIOS={TextCategoryIOS.Caption1Regular}
            categoryAndroid={TextCategoryAndroid.LabelLarge}
            name="flight_duration"
            value={getFormattedDuration(flightDuration)}
          />
        ) : null}
      </View>
      <View style={styles.arrival}>
        <ClockTime isCancelled={isCancelled} name="arrival_time" value={getLocalTime(arrival)} />
        {timeShift ? (
          <FlightFact name="time_shift" value={`(${formatTimeShift(timeShift)})`} />
        ) : null}
      </View>
    </View>
  );
};
