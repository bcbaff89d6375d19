/*
 * Draws one journey of a booking: its route, its date, any cancellation and both ends with their
 * times. The same area serves as a button or as plain content, depending on whether `onPress` is
 * given. Cancellation comes from two sources, the flag for the whole booking and the state of the
 * single segments, and the flag takes precedence.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { getFormattedDateWithoutTimezone } from "@/common/dates";
import { addSymbolsBetween } from "@/common/texts";
import { AlertBadge } from "@/ui/components/AlertBadge";
import { getAccessibilityLabelAndHint } from "@/ui/components/accessibility";
import { FlightInfoPanel } from "@/ui/components/FlightInfoPanel";
import { Separator } from "@/ui/components/Separator";
import { Spacer } from "@/ui/components/Spacer";
import { Text } from "@/ui/components/Text";
import { Touchable } from "@/ui/components/Touchable";
import { usePressOnce } from "@/ui/components/usePressOnce";
import { ACTIVE_OPACITY } from "@/ui/design-system/pressable";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { isSegmentCancelled } from "../flight-rules/isFlightCancelled";
import type { BookingJourney, BookingSegment } from "../records/BookingJourney";
import { describeCancelled } from "./describeCancelled";
import { getFaceTextID } from "./getFaceTextID";
import { JourneyEnd } from "./JourneyEnd";

interface JourneyAreaProps {
  journey: BookingJourney;
  bookingRef: string;
  /**
   * Concerns the whole booking; cancelled flights within it are found through the segments.
   */
  isCancelled: boolean;
  disabled: boolean;
  /** Left out, the area is only there to be read. */
  onPress?: () => void;
}

const createStyles = ({ colors: { background }, spacing }: StyleContext) =>
  StyleSheet.create({
    pressed: { opacity: ACTIVE_OPACITY },
    inert: { cursor: "auto" },
    line: { height: 2, backgroundColor: background.primary },
    ends: { flexDirection: "row", gap: spacing.gapL },
  });

const doNothing = () => {};

export const JourneyArea = ({
  journey,
  bookingRef,
  isCancelled,
  disabled,
  onPress,
}: JourneyAreaProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Whether this yields a handler decides the role, the focus and the look of the area below.
  const press = usePressOnce(onPress);
  const { segments } = journey;
  // The text goes into both the badge and the spoken label, so the two can't disagree.
  const cancellation = isCancelled ? t("booking_cancelled") : describeCancelled(segments, t);
  // Each end is judged by its own flight. If only the second of two segments is cancelled, the
  // arrival is struck out and the departure isn't; a single cancelled segment strikes out both.
  // The check for undefined covers a journey without segments.
  const isStruckOut = (flight: BookingSegment | undefined) =>
    isCancelled || (flight !== undefined && isSegmentCancelled(flight));
  const date = getFormattedDateWithoutTimezone(journey.departure);
  // The names of the places fall back to the airport codes when they are missing or empty, as they
  // do in the drawn ends.
  const texts = getAccessibilityLabelAndHint(
    "bookingSummaryCard",
    {
      origin: journey.originText || journey.origin,
      destination: journey.destinationText || journey.destination,
      date,
      bookingRef,
    },
    t,
  );

  // Without a handler the area is a group that isn't accessible as one element, which leaves the
  // texts inside to be reached one by one, and the tab index of -1 takes it out of the keyboard's
  // order.
  return (
    <Touchable
      {...texts}
      accessibilityLabel={addSymbolsBetween([texts.accessibilityLabel, cancellation], ", ")}
      {...(press
        ? { accessibilityRole: "button" }
        : { role: "group", accessible: false, tabIndex: -1 })}
      disabled={disabled}
      // A press on the area never turns the card.
      onPress={press ?? doNothing}
      style={({ pressed }) => (press ? pressed && styles.pressed : styles.inert)}
    >
      <FlightInfoPanel origin={journey.origin} destination={journey.destination} />
      <Separator card style={styles.line} />
      {cancellation && (
        <>
          <AlertBadge
            status="error"
            label={cancellation}
            testID={getFaceTextID(isCancelled ? "booking_cancelled" : "flight_cancelled")}
          />
          <Spacer />
        </>
      )}
      <Text {...textLooks.heading} testID={getFaceTextID("departure_date")}>
        {date}
      </Text>
      <Spacer />
      <View style={styles.ends}>
        <JourneyEnd
          end="origin"
          airport={journey.originText || journey.origin}
          code={journey.origin}
          flightTime={journey.departure}
          isCancelled={isStruckOut(segments[0])}
        />
        <JourneyEnd
          end="destination"
          airport={journey.destinationText || journey.destination}
          code={journey.destination}
          flightTime={journey.arrival}
          isCancelled={isStruckOut(segments.at(-1))}
        />
      </View>
    </Touchable>
  );
};
