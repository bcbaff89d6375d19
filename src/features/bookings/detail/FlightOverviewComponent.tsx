/*
 * Lays out one flight as a ticket: number and product in the header, then date, airports, times,
 * stops and airline, with the caller's children and a plane teaser at the end. Everything shown is
 * derived from the segment during render. Cancellation is worked out here once and handed to the
 * times, so that the badge and the struck-out times appear together.
 */
import type { PropsWithChildren } from "react";
import { useTranslation } from "react-i18next";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { getFormattedDateWithoutTimezone } from "@/common/dates";
import { addSymbolsBetween } from "@/common/texts";
import { AlertBadge } from "@/ui/components/AlertBadge";
import { conceal } from "@/ui/components/accessibility";
import { Spacer } from "@/ui/components/Spacer";
import { Text } from "@/ui/components/Text";
import { Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";
import { isSegmentCancelled } from "../flight-rules/isFlightCancelled";
import { PlaneTeaser } from "../new-plane/PlaneTeaser";
import type { BookingSegment } from "../records/BookingJourney";
import { getFlightName } from "../records/getFlightName";
import { FlightInfoComponent } from "./FlightInfoComponent";
import { FlightInfographic } from "./FlightInfographic";
import { FlightTimes } from "./FlightTimes";
import { TicketCard } from "./TicketCard";

interface FlightOverviewComponentProps {
  /**
   * Cancellation is read from this segment, so one flight can be marked as cancelled while the
   * others of the booking are not.
   */
  segment: BookingSegment;
  /** Counts all flights of the booking, from 1. */
  flightPositionNumber: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * Both ends may shrink, so that long airport names wrap within the row instead of pushing each
 * other out. The right one is aligned to the right to keep its wrapped lines at the edge.
 */
const styles = StyleSheet.create({
  ends: { flexDirection: "row", justifyContent: "space-between", gap: Tokens.spacing.gapL },
  name: { flexShrink: 1 },
  lastName: { flexShrink: 1, textAlign: "right" },
});

/** The ticket of one flight; what is given as children stands below its facts. */
export const FlightOverviewComponent = ({
  segment,
  flightPositionNumber,
  style,
  children,
}: PropsWithChildren<FlightOverviewComponentProps>) => {
  const { t } = useTranslation();
  // The flight's place in the booking, as in the first or second flight. The airline's own flight
  // number comes from getFlightName and is joined to it in the header.
  const flight = t("general:flight", { flightNumber: flightPositionNumber });
  const isCancelled = isSegmentCancelled(segment);
  // One less than the legs: three legs make 2 stops, a single leg makes 0. Missing legs give -1,
  // which is why the text below asks for more than 0 and otherwise says nonstop.
  const stops = (segment.legs?.length ?? 0) - 1;

  // Airport names fall back to the codes with `||`, so an empty name is replaced as well as a
  // missing one. The spacer before the children is drawn only with them, so a child that is false
  // leaves no gap.
  return (
    <TicketCard
      style={style}
      header={
        <View style={styles.ends}>
          <Text {...textLooks.heading} style={styles.name}>
            {addSymbolsBetween([flight, getFlightName(segment)], " - ")}
          </Text>
          <Text style={styles.lastName}>{segment.compartmentProductText}</Text>
        </View>
      }
    >
      {isCancelled && (
        <>
          <AlertBadge status="error" label={t("general:msg_cancelled")} />
          <Spacer />
        </>
      )}
      <Text>{getFormattedDateWithoutTimezone(segment.departure)}</Text>
      <Spacer />
      <View style={styles.ends}>
        <Text
          {...textLooks.title}
          accessibilityHint={t("general:origin_airport")}
          style={styles.name}
        >
          {segment.originText || segment.origin}
        </Text>
        <Text
          {...textLooks.title}
          accessibilityHint={t("general:destination_airport")}
          style={styles.lastName}
        >
          {segment.destinationText || segment.destination}
        </Text>
      </View>
      <View {...conceal(true)} style={styles.ends}>
        <Text {...textLooks.heading}>{segment.origin}</Text>
        <Text {...textLooks.heading}>{segment.destination}</Text>
      </View>
      <Spacer size="gapS" />
      <FlightTimes segment={segment} isCancelled={isCancelled} />
      <Spacer size="gapXs" />
      <FlightInfographic
        lowerText={stops > 0 ? t("general:stop_count", { count: stops }) : t("general:nonstop")}
      />
      <Spacer />
      <FlightInfoComponent segment={segment} showOperatingCarrier />
      {children ? (
        <>
          <Spacer size="gapXxl" />
          {children}
        </>
      ) : null}
      <PlaneTeaser planeType={segment.aircraft} />
    </TicketCard>
  );
};
