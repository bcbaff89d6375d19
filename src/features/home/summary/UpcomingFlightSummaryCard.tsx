/*
 * Draws the home card of a journey in one of three states: cancelled, landed or still to come. The
 * state is derived anew on each render from the leg and the flights of its journey, and it picks
 * both what lies on the picture and which parts follow below. Cancellation goes before landing,
 * and landing before the countdown. The picture and the panel with the reference lead to the
 * booking's details, while buttons for passenger data and for removal stand apart.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { apisRequiredForBooking } from "@/features/apis/shared";
import {
  type BookingSegment,
  getDurationUntilNextDeparture,
  getFlightJourneys,
  isLanded,
} from "@/features/bookings";
import {
  DestinationImage,
  describeCancelled,
  isSegmentCancelled,
  PlaneTeaser,
} from "@/features/bookings/shared";
import { StackScreen } from "@/navigation/routeNames";
import { ButtonName } from "@/services/platform/analytics";
import { AlertBadge } from "@/ui/components/AlertBadge";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { Card } from "@/ui/components/Card";
import { OverlayBanner } from "@/ui/components/OverlayBanner";
import { Spacer } from "@/ui/components/Spacer";
import { Text } from "@/ui/components/Text";
import { Touchable } from "@/ui/components/Touchable";
import { ACTIVE_OPACITY } from "@/ui/design-system/pressable";
import { tID } from "@/ui/design-system/testIdentifiers";
import { textLooks } from "@/ui/design-system/typography";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import type { BookedFlight } from "../useFlightOnHome";
import { useOpenBookingDetails } from "../useOpenBookingDetails";
import { BookingInfoPanel } from "./BookingInfoPanel";
import { CountdownComponent } from "./CountdownComponent";
import { describeCountdown } from "./describeCountdown";
import { ImageOverlay } from "./ImageOverlay";
import { RemoveBookingComponent } from "./RemoveBookingComponent";

const styles = StyleSheet.create({
  pressed: { opacity: ACTIVE_OPACITY },
  remove: { position: "absolute", top: 0, right: 0 },
});

/** The next journey while it is far away, and its end. */
export const UpcomingFlightSummaryCard = ({ booking, leg }: BookedFlight) => {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const bookingRef = booking.reference.reference;
  const openDetails = useOpenBookingDetails(bookingRef);
  const { destination, departure, aircraft } = leg;
  // An empty name falls back to the destination's code too, which ?? wouldn't do.
  const destinationText = leg.destinationText || destination;
  // Legs are compared by identity, so leg has to come from this very booking object. An equal copy
  // would match no flight, and a cancellation would go unnoticed.
  const isShown = ({ legs }: BookingSegment) => legs.includes(leg);
  // Only the journey with the shown leg counts; a cancelled return flight doesn't mark the outward
  // journey.
  const flights =
    getFlightJourneys(booking).find(({ segments }) => segments.some(isShown))?.segments ?? [];
  const cancellation = describeCancelled(flights, t);
  // This asks about the shown flight alone, whereas cancellation covers the whole journey. If the
  // second of two flights is cancelled while the first is shown, the countdown stays and a badge
  // below tells of the other.
  const isCancelled = flights.some((flight) => isShown(flight) && isSegmentCancelled(flight));
  // A cancelled flight never counts as landed, so it gets no welcome.
  const hasLanded = !isCancelled && isLanded(leg);
  const duration = getDurationUntilNextDeparture(leg);
  // Each part joins a number and its unit, such as "3 days" and "4 hours".
  const countdown = describeCountdown(duration).map(({ value, unit }) => `${value} ${t(unit)}`);
  const arrival = hasLanded && t("general:msg_welcome_to", { destination: destinationText });
  // The picture gets its state as text as well, such as "3 days 4 hours". arrival is false until
  // the leg has landed, which lets the countdown through.
  const state = isCancelled ? cancellation : arrival || countdown.join(" ");

  // The removal button is positioned absolutely and comes last, so it lies on top of the picture
  // and takes the presses in its corner.
  return (
    <Card>
      <View>
        <DestinationImage
          destination={destination}
          destinationText={destinationText}
          overlayText={state}
          onPress={openDetails}
        >
          {hasLanded && (
            <ImageOverlay>
              <Text
                center
                status="inverted"
                {...textLooks.heading}
                testID={tID("text_upcoming_flight_summary_card_destination_reached")}
              >
                {state}
              </Text>
            </ImageOverlay>
          )}
          {!hasLanded && !isCancelled && <CountdownComponent duration={duration} />}
        </DestinationImage>
        {isCancelled && <OverlayBanner type="error" message={state} />}
      </View>
      {!hasLanded && !isCancelled && cancellation && (
        <>
          <Spacer />
          <AlertBadge status="error" label={cancellation} />
        </>
      )}
      {!hasLanded && (
        <Touchable
          accessibilityRole="button"
          onPress={openDetails}
          style={({ pressed }) => pressed && styles.pressed}
        >
          <Spacer />
          <BookingInfoPanel bookingRef={bookingRef} departure={departure} />
        </Touchable>
      )}
      <PlaneTeaser planeType={aircraft} />
      {!isCancelled && apisRequiredForBooking(booking) && (
        <>
          <Spacer />
          <ButtonWithClickLogging
            name={ButtonName.ADD_APIS}
            label={t("general:add_apis")}
            identityTag="add_apis"
            onPress={() => navigate(StackScreen.ApisEntry, { bookingRef })}
          />
        </>
      )}
      <RemoveBookingComponent bookingRef={bookingRef} style={styles.remove} />
    </Card>
  );
};
