/*
 * Lays out the overview of one booking: the destination's picture, the origin, check-in,
 * magazines, and a card with flights on one face and passengers on the other. The booking supplies
 * the raw details, while the summary supplies what has been derived from them, such as the route
 * ahead and the next segment to fly. The component keeps no state of its own and only passes these
 * down, apart from setting the navigator's title.
 */
import { useLayoutEffect } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet } from "react-native";
import { apisRequiredForBooking } from "@/features/apis/shared";
import { CheckInAndBoardingPassButtons } from "@/features/check-in/shared";
import { Banner } from "@/ui/components/Banner";
import { Container } from "@/ui/components/Container";
import { FlipCardWithSegment } from "@/ui/components/FlipCardWithSegment";
import { Spacer } from "@/ui/components/Spacer";
import { TextLinkRow } from "@/ui/components/TextLinkRow";
import { tID } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { PassengersPanel } from "../passengers/PassengersPanel";
import type { BookingRetrieval } from "../records/BookingRetrieval";
import type { BookingSummary } from "../records/BookingSummary";
import { DestinationImage } from "./DestinationImage";
import { MagazinesButton } from "./MagazinesButton";
import { OriginPanel } from "./OriginPanel";
import { OverviewPanel } from "./OverviewPanel";
import { ScreenFlightHeader } from "./ScreenFlightHeader";
import { useCalendarSheet } from "./useCalendarSheet";

/**
 * Booking and summary have to describe the same booking, as the panels mix values from both.
 */
interface BookingOverviewProps {
  booking: BookingRetrieval;
  summary: BookingSummary;
  /** The reference that the screen was opened with. */
  bookingRef: string;
}

const createStyles = ({ colors: { background } }: StyleContext) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: background.primary },
    // The tickets would cover the rounded corners.
    face: { padding: 0, overflow: "hidden" },
  });

/**
 * The next segment is read without a check, so the summary must bring one. The booking's details
 * may be absent; the passengers' face is then left empty.
 */
export const BookingOverview = ({ booking, summary, bookingRef }: BookingOverviewProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const navigation = useAppNavigation();
  const { bookingDetails } = booking;
  const showCalendarSheet = useCalendarSheet(bookingDetails);
  // The reference for the check-in buttons is the one the screen was opened with, whereas the
  // origin panel shows the summary's.
  const { nextSegmentToFly, routeAhead, alphaNumericRef } = summary;
  // The codes go to the header and the picture, the texts are what is shown as names.
  const { origin, originText, destination, destinationText } = routeAhead;

  // A layout effect, so that the title is set before the screen is painted. While either airport
  // is unknown, the navigator keeps the title it has. The codes are dependencies, so a refresh
  // that changes the route changes the title too.
  useLayoutEffect(() => {
    if (!origin || !destination) return;
    navigation.setOptions({
      // A function, because the navigator hands in the tint that the title has to take on.
      headerTitle: ({ tintColor }) => (
        <ScreenFlightHeader origin={origin} destination={destination} tintColor={tintColor} />
      ),
    });
  }, [navigation, origin, destination]);

  return (
    <ScrollView style={styles.screen} testID={tID("booking_overview_details")}>
      <DestinationImage destination={destination} destinationText={destinationText} />
      <Container>
        <OriginPanel
          origin={originText}
          isCancelled={Boolean(summary.isCancelled)}
          bookingReference={summary.bookingRef}
        >
          <TextLinkRow
            icon="Calendar"
            label={t("general:add_to_calendar")}
            onPress={showCalendarSheet}
          />
        </OriginPanel>
        <Spacer />
        {summary.pendingForRebooking && (
          <>
            <Banner description={t("general:rebooking_info")} />
            <Spacer />
          </>
        )}
        <CheckInAndBoardingPassButtons
          showSpacer
          bookingRef={bookingRef}
          alphaNumericRef={alphaNumericRef}
          leg={nextSegmentToFly}
          apisRequired={apisRequiredForBooking(bookingDetails)}
          checkedIn={Boolean(nextSegmentToFly._checkedIn)}
        />
        <MagazinesButton booking={booking} departure={nextSegmentToFly.departure} />
        <FlipCardWithSegment
          disabledFlip
          segmentValues={[t("general:title_overview"), t("general:title_passengers")]}
          panelStyle={styles.face}
          front={<OverviewPanel bookingRetrieval={booking} navigate={navigation.navigate} />}
          back={bookingDetails && <PassengersPanel booking={bookingDetails} summary={summary} />}
        />
      </Container>
    </ScrollView>
  );
};
