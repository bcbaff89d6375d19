/*
 * Puts together the card of one leg: airline and options, route, terminal and date, times, gate,
 * then the buttons for contact details and check-in. The leg gives the schedule, and the check-in
 * summary fetched for it adds the terminal and has a say in the gate. The card and its options
 * open the same booking details. Which buttons are due is decided by the caller and arrives as
 * props.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { getFormattedDateWithoutTimezone } from "@/common/dates";
import {
  type BookingDetails,
  type BookingLeg,
  isFlightCancelled,
  isLanded,
} from "@/features/bookings";
import { BookingOptions, FlightInfoComponent, getLatestGate } from "@/features/bookings/shared";
import { CheckInAndBoardingPassButtons } from "@/features/check-in/shared";
import { getFormattedDuration } from "@/i18n/durations";
import { Card } from "@/ui/components/Card";
import { FlightInfoPanel } from "@/ui/components/FlightInfoPanel";
import { OverlayBanner } from "@/ui/components/OverlayBanner";
import { Separator } from "@/ui/components/Separator";
import { Spacer } from "@/ui/components/Spacer";
import { Text } from "@/ui/components/Text";
import { Tokens } from "@/ui/design-system/tokens";
import { useOpenBookingDetails } from "../useOpenBookingDetails";
import { ContactDataButton } from "./ContactDataButton";
import { FlightTimesBlock } from "./FlightTimesBlock";
import { useCheckInSummary } from "./useCheckInSummary";

interface UpcomingFlightDetailCardProps {
  leg: BookingLeg;
  booking: BookingDetails;
  /**
   * Passed on to the check-in buttons; opening the details and the contact data goes by
   * `bookingRef`.
   */
  alphaNumericRef: string;
  /** Passenger information is still owed for the booking. */
  apisRequired: boolean;
  /**
   * Chooses the wording of the contact button, not whether it is there; that is up to
   * `showContactDataButton`.
   */
  didEnterContactDetails: boolean;
  showContactDataButton: boolean;
  bookingRef: string;
}

/**
 * The airline takes the free width and pushes the options to the edge. The terminal may shrink, so
 * a long name gives way to the date beside it.
 */
const styles = StyleSheet.create({
  card: { width: "100%" },
  row: { flexDirection: "row", justifyContent: "space-between", gap: Tokens.spacing.gapS },
  airline: { flex: 1 },
  terminal: { flexShrink: 1 },
});

/**
 * Sets the times apart from what stands above and below them, with the same space on both sides of
 * the line.
 */
const CardWideSeparator = () => (
  <>
    <Spacer />
    <Separator card />
    <Spacer />
  </>
);

/** A flight of the next days, with all that is needed at the airport. */
export const UpcomingFlightDetailCard = ({
  leg,
  booking,
  alphaNumericRef,
  apisRequired,
  didEnterContactDetails,
  showContactDataButton,
  bookingRef,
}: UpcomingFlightDetailCardProps) => {
  const { t } = useTranslation();
  const openDetails = useOpenBookingDetails(bookingRef);
  // Can be undefined, so the card has to be complete without it: the terminal is then left empty
  // after its label.
  const summary = useCheckInSummary(leg);
  // A cancelled flight hasn't landed either, whatever the time.
  const hasLanded = !isFlightCancelled(leg) && isLanded(leg);
  // `||` also catches an empty gate, so the line never ends at the colon without a word.
  const gate = getLatestGate({ leg, booking, summary }) || t("general:gate_number_not_available");

  // The order matters at the end: the landed banner comes last and so lies over the content before
  // it. A missing or zero duration is left out instead of being formatted. The gate information
  // uses a ternary because `&&` would pass on an empty string, and React Native takes strings just
  // inside a `Text`.
  return (
    <Card
      // As one button it would hide those inside it; the options lead to the details as well.
      accessible={false}
      accessibilityRole={undefined}
      tabIndex={-1}
      onPress={openDetails}
      style={styles.card}
    >
      <View style={styles.row}>
        <FlightInfoComponent
          segment={leg}
          showFlightNumber
          showOperatingCarrier
          hideTimeInfo
          style={styles.airline}
        />
        <BookingOptions hideText bookingRef={bookingRef} onPress={openDetails} />
      </View>
      <Spacer size="gapS" />
      <Separator />
      <Spacer size="gapS" />
      <FlightInfoPanel
        origin={leg.origin}
        destination={leg.destination}
        duration={leg.flightDuration ? getFormattedDuration(leg.flightDuration) : undefined}
      />
      <View style={styles.row}>
        <Text style={styles.terminal}>
          {`${t("general:terminal")}: ${summary?.flightLegInformation.terminalName ?? ""}`}
        </Text>
        <Text>{getFormattedDateWithoutTimezone(leg.departure)}</Text>
      </View>
      <CardWideSeparator />
      <FlightTimesBlock leg={leg} />
      <CardWideSeparator />
      <Text>{`${t("general:gate_number")}: ${gate}`}</Text>
      {leg.legDOTStatus?.gateInfo ? <Text>{leg.legDOTStatus.gateInfo}</Text> : null}
      <Spacer />
      {showContactDataButton && (
        <>
          <ContactDataButton
            bookingRef={bookingRef}
            didEnterContactDetails={didEnterContactDetails}
          />
          <Spacer size="gapS" />
        </>
      )}
      <CheckInAndBoardingPassButtons
        alphaNumericRef={alphaNumericRef}
        apisRequired={apisRequired}
        leg={leg}
        bookingRef={bookingRef}
        checkedIn={Boolean(leg._checkedIn)}
      />
      {hasLanded && <OverlayBanner rounded message={t("general:is_landed")} />}
    </Card>
  );
};
