/*
 * Lists a booking's flights as cards and puts the bag tag below them. The nested journeys are
 * first flattened into one numbered list that remembers where each flight came from. A card
 * reports its press, and the panel then opens the flight's own screen with that place, the running
 * number and what identifies the booking.
 */
import { Fragment } from "react";
import { StyleSheet } from "react-native";
import { StackScreen } from "@/navigation/routeNames";
import { Separator } from "@/ui/components/Separator";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import type { OpenRoute } from "@/ui/navigation/RouteParams";
import { BagTag } from "../passengers/BagTag";
import type { BookingDetails } from "../records/BookingDetails";
import type { BookingRetrieval } from "../records/BookingRetrieval";
import { getFlightJourneys } from "../records/getFlightJourneys";
import { FlightOverviewCard } from "./FlightOverviewCard";

interface OverviewPanelProps {
  bookingRetrieval: BookingRetrieval;
  navigate: OpenRoute;
}

const createStyles = ({ spacing }: StyleContext) =>
  StyleSheet.create({
    separator: { height: spacing.gapXxs },
    bagTags: { marginHorizontal: spacing.gapL },
  });

/** All flights in the order of the booking, with their places in it and a running number from 1. */
const numberFlights = (booking: BookingDetails | undefined) => {
  // Numbers are given after flattening, because an index inside the inner map starts again at 0
  // for each journey. Journeys of two flights and one flight give the numbers 1, 2 and 3, and the
  // third has journeyIndex 1 and segmentIndex 0.
  const journeys = getFlightJourneys(booking);
  return journeys
    .flatMap(({ segments }, journeyIndex) =>
      segments.map((segment, segmentIndex) => ({
        segment,
        journeyIndex,
        segmentIndex,
        isInLastJourney: journeyIndex === journeys.length - 1,
      })),
    )
    .map((flight, index) => ({ ...flight, flightPositionNumber: index + 1 }));
};

/** The face with the flights of a booking. */
export const OverviewPanel = ({ bookingRetrieval, navigate }: OverviewPanelProps) => {
  const styles = useThemeAwareObject(createStyles);
  // The surname and the flight date may be missing; the route then gets empty strings in their
  // place.
  const { bookingRef, surname, flightDate, bookingDetails } = bookingRetrieval;

  // The card's isCancelled stands for the whole booking and takes away its button, while the
  // ticket finds out for itself whether its flight is cancelled. The running number is unique
  // across journeys, unlike segmentIndex, and so can serve as the key.
  return (
    <>
      {numberFlights(bookingDetails).map(
        ({ segment, journeyIndex, segmentIndex, flightPositionNumber, isInLastJourney }) => (
          <Fragment key={flightPositionNumber}>
            <FlightOverviewCard
              segment={segment}
              flightPositionNumber={flightPositionNumber}
              isCancelled={Boolean(bookingDetails?.isCancelled)}
              onPress={() =>
                navigate(StackScreen.BookingOverviewFlightDetails, {
                  journeyIndex,
                  segmentIndex,
                  flightPositionNumber,
                  bookingRef: {
                    lastName: surname ?? "",
                    reference: bookingRef,
                    departure: flightDate ?? "",
                  },
                })
              }
            />
            {!isInLastJourney && <Separator style={styles.separator} />}
          </Fragment>
        ),
      )}
      <BagTag bookingRef={bookingRef} style={styles.bagTags} />
    </>
  );
};
