/*
 * Draws one row with a time and a text. The cases are tried in order: a cancellation, a later
 * time, an earlier time, and else the schedule. The sign that `getDelay` gives picks among the
 * last three, and `Row` merely lays out strings that are ready to be shown.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { DICTIONARY_TOKEN } from "@/common/constants";
import { getLocalTime } from "@/common/dates";
import { type BookingLeg, DOTOperationalState } from "@/features/bookings";
import { getFormattedDuration } from "@/i18n/durations";
import { StrikeThrough } from "@/ui/components/StrikeThrough";
import { Text, type TextStatus } from "@/ui/components/Text";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { getDelay } from "./getDelay";

interface LocationComponentProps {
  /** The scheduled flight time. */
  time?: string;
  /** The flight time that is expected instead. */
  estimated?: string | null;
  /**
   * Not shown in a cancelled or delayed row, where `alertText` stands instead.
   */
  airportName?: string;
  /** Says what is wrong; the delay takes the place of the token in it. */
  alertText?: string;
  /**
   * `CNL` is the one value that changes the row; with any other the times decide.
   */
  operationalState?: BookingLeg["operationalState"];
}

interface RowProps {
  time: string;
  /** The time that no longer holds. */
  formerTime?: string;
  text: string;
  status?: TextStatus;
  style?: StyleProp<ViewStyle>;
}

/**
 * The minimum width keeps the texts of stacked rows in line, even for a cancellation, whose time
 * is empty.
 */
const createStyles = ({ colors: { background }, spacing }: StyleContext) =>
  StyleSheet.create({
    row: { flexDirection: "row", paddingVertical: spacing.gapXs },
    time: { minWidth: 56, paddingRight: spacing.gapS },
    text: { flex: 1 },
    besideNewTime: { alignSelf: "flex-end" },
    cancelled: { backgroundColor: background.negative },
  });

/**
 * The row is read out as one element. The struck-out time is hidden from screen readers, which
 * couldn't tell that it no longer holds. With two times stacked, the text moves down beside the
 * new one.
 */
const Row = ({ time, formerTime, text, status, style }: RowProps) => {
  const styles = useThemeAwareObject(createStyles);

  return (
    <View accessible style={[styles.row, style]}>
      <View style={styles.time}>
        {formerTime && (
          <StrikeThrough aria-hidden>
            <Text {...textLooks.heading}>{formerTime}</Text>
          </StrikeThrough>
        )}
        <Text {...textLooks.heading} status={status}>
          {time}
        </Text>
      </View>
      <Text
        {...textLooks.heading}
        status={status}
        style={[styles.text, formerTime && styles.besideNewTime]}
      >
        {text}
      </Text>
    </View>
  );
};

/** When a flight is where, or what keeps it from that. */
export const LocationComponent = ({
  time = "",
  estimated,
  airportName = "",
  alertText = "",
  operationalState,
}: LocationComponentProps) => {
  const styles = useThemeAwareObject(createStyles);
  // Comes before any look at the times, so a cancelled row needs none.
  if (operationalState === DOTOperationalState.CNL) {
    return <Row time="" text={alertText} style={styles.cancelled} />;
  }

  const delay = getDelay(time, estimated);
  if (estimated && delay > 0) {
    // The duration is put in before the text is upper-cased, so the token is still found as
    // written and the duration is capitalised with the rest.
    const text = alertText.replace(DICTIONARY_TOKEN, getFormattedDuration(delay));
    return <Row time={getLocalTime(estimated)} text={text.toLocaleUpperCase()} status="error" />;
  }
  const text = airportName.toLocaleUpperCase();
  // 10:00 expected at 09:50 shows 10:00 struck out above 09:50. Without an estimate, or with no
  // difference, the scheduled time stands alone.
  return estimated && delay < 0 ? (
    <Row formerTime={getLocalTime(time)} time={getLocalTime(estimated)} text={text} />
  ) : (
    <Row time={getLocalTime(time)} text={text} />
  );
};
