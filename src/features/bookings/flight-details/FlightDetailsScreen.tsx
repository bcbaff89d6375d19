/*
 * Draws the page of one booked flight: the ticket, the extras and the way to change them. The
 * route only names the flight; findBookedFlight looks it up among the stored bookings on each
 * render, so a refresh reaches the page through the store. Each focus of the screen starts such a
 * refresh. When the flight is not found, the screen draws nothing and useReturnToList is told to
 * leave.
 */
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useLayoutEffect, useRef } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet } from "react-native";
import { useRemoteConfigVersion } from "@/config/useRemoteConfigVersion";
import type { StackScreen } from "@/navigation/routeNames";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { Card } from "@/ui/components/Card";
import { Container } from "@/ui/components/Container";
import { Spacer } from "@/ui/components/Spacer";
import { Text } from "@/ui/components/Text";
import { tID } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { selectAllBookings } from "../bookingListSelectors";
import { FlightOverviewComponent } from "../detail/FlightOverviewComponent";
import { ScreenFlightHeader } from "../detail/ScreenFlightHeader";
import { fetchBookings } from "../fetchBookings";
import { fetchChangedBookings } from "../fetchChangedBookings";
import { iatachiCompliant } from "../loading/iatachiCompliant";
import { BagTag } from "../passengers/BagTag";
import { useReturnToList } from "../useReturnToList";
import { EditBookingCard } from "./EditBookingCard";
import { findBookedFlight } from "./findBookedFlight";
import { PartnerAirlineHint } from "./PartnerAirlineHint";
import { SegmentExtrasList } from "./SegmentExtrasList";

interface FlightDetailsScreenProps {
  route: AppRoute<typeof StackScreen.BookingOverviewFlightDetails>;
}

const createStyles = ({ colors: { content }, spacing }: StyleContext) =>
  StyleSheet.create({
    page: { flex: 1 },
    // The ticket has an inner space of its own.
    card: { padding: 0, backgroundColor: content.inversePrimary },
    // Leaves the card its round corners.
    ticket: { backgroundColor: "transparent" },
    bagTags: { marginHorizontal: spacing.gapL },
  });

/**
 * Refreshes the bookings when the screen opens, and whenever the passenger returns to it from where a
 * booking can be changed.
 */
const useBookingsRefresh = (): void => {
  const dispatch = useAppDispatch();
  // A ref, because setting it needs no new render. It keeps its value while another screen lies on
  // top, which tells a return from the first opening.
  const hasOpened = useRef(false);

  // The focus effect runs again whenever its function changes. Without useCallback, each render of
  // the focused screen would start another refresh, and the refreshed store would cause the next
  // render.
  useFocusEffect(
    useCallback(() => {
      // On the first focus nothing has been changed from here, so a plain refresh is enough. On a
      // return, fetchChangedBookings first waits for a refresh under way, whose answer may predate
      // the change, and then asks again. The promise is dropped because the result arrives through
      // the store.
      void dispatch(hasOpened.current ? fetchChangedBookings() : fetchBookings());
      hasOpened.current = true;
    }, [dispatch]),
  );
};

/** One flight of a booking with everything that is booked for it. */
export const FlightDetailsScreen = ({ route: { params } }: FlightDetailsScreenProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const navigation = useAppNavigation();
  const flight = findBookedFlight(useAppSelector(selectAllBookings), params);
  useRemoteConfigVersion();
  useBookingsRefresh();
  useReturnToList(!flight);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the title names the flight that was opened
  useLayoutEffect(() => {
    // Runs once, before the first paint, so the header does not show another title first. Later
    // refreshes leave it as it was.
    if (!flight) return;
    const { origin, destination } = flight.segment;
    navigation.setOptions({
      headerTitle: (props) => (
        <ScreenFlightHeader {...props} origin={origin} destination={destination} />
      ),
    });
  }, []);

  // Has to stay below all the hooks: React needs the same hooks in the same order on each render,
  // also on the one where the booking has just gone.
  if (!flight) return null;
  const { booking, segment } = flight;

  // The flight is spread into SegmentExtrasList because that takes a BookedFlight as its props,
  // including the journey and segment index it needs for the seats.
  return (
    <ScrollView style={styles.page} testID={tID("booking_flight_details")}>
      <Container>
        {!iatachiCompliant(segment.carrier) && <PartnerAirlineHint />}
        <Card style={styles.card}>
          <FlightOverviewComponent
            segment={segment}
            flightPositionNumber={params.flightPositionNumber}
            style={styles.ticket}
          />
          <BagTag bookingRef={booking.bookingRef} style={styles.bagTags} />
        </Card>
        <Spacer size="gapXxl" />
        <Text accessibilityRole="header" {...textLooks.pageTitle}>
          {t("general:extras")}
        </Text>
        <Spacer size="gapXxl" />
        <SegmentExtrasList {...flight} />
        <Spacer />
        <EditBookingCard booking={booking} />
      </Container>
    </ScrollView>
  );
};
