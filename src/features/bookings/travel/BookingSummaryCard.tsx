import { type ComponentProps, memo } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { useAppSelector } from "@/state/hooks";
import { Card } from "@/ui/components/Card";
import { DrawingBoundary, DrawingFailure } from "@/ui/components/DrawingBoundary";
import { FlipCardWithSegment } from "@/ui/components/FlipCardWithSegment";
import { tID } from "@/ui/design-system/testIdentifiers";
import type { BookingDetails } from "../records/BookingDetails";
import type { BookingJourney } from "../records/BookingJourney";
import { getFlightJourneys } from "../records/getFlightJourneys";
import { getStartingFace } from "./getStartingFace";
import { SummaryCardItem } from "./SummaryCardItem";

interface BookingSummaryCardProps {
  booking: BookingDetails;
  /** The card stands in the flight history. */
  isArchived?: boolean;
  index: number;
}

const returnTabs = {
  labels: ["outbound", "inbound"],
  testIDs: ["outbound_flight_tab", "inbound_flight_tab"],
};
const singleTab = { labels: ["one_way"], testIDs: ["single_flight_text"] };

const PlainBookingSummaryCard = ({
  booking,
  isArchived = false,
  index,
}: BookingSummaryCardProps) => {
  const { t } = useTranslation();
  const bookingRef = booking.reference.reference;
  const isRefreshing = useAppSelector(({ bookings }) =>
    bookings.isAddingToCac.includes(bookingRef),
  );
  const [outbound, inbound] = getFlightJourneys(booking);
  if (!outbound) return null;

  const tabs = inbound ? returnTabs : singleTab;
  const drawFace = (journey: BookingJourney) => (
    <SummaryCardItem
      journey={journey}
      bookingRef={bookingRef}
      isCancelled={Boolean(booking.isCancelled)}
      notRetrievable={Boolean(booking._notRetrievable)}
      isArchived={isArchived}
    />
  );

  return (
    <View testID={tID(`booking_card_widget_${index}`)}>
      <FlipCardWithSegment
        // A card that shows the way back when a refresh takes that away would stay empty.
        key={tabs.labels.length}
        segmentValues={tabs.labels.map((label) => t(label))}
        segmentTestIDs={tabs.testIDs.map((id) => tID(id) ?? id)}
        preselectedIndex={getStartingFace(getFlightJourneys(booking))}
        disabled={!inbound}
        refreshing={isRefreshing}
        front={drawFace(outbound)}
        back={inbound && drawFace(inbound)}
      />
    </View>
  );
};

const CardFailure = (props: ComponentProps<typeof DrawingFailure>) => (
  <Card>
    <DrawingFailure {...props} />
  </Card>
);

const GuardedBookingSummaryCard = (props: BookingSummaryCardProps) => (
  <DrawingBoundary content={props.booking} Fallback={CardFailure}>
    <PlainBookingSummaryCard {...props} />
  </DrawingBoundary>
);
GuardedBookingSummaryCard.displayName = "BookingSummaryCard";

/**
 * A booking with its journey out and, on the other face, the one back. A list draws all its cards
 * again whenever it adds some, which long lists show while they are scrolled.
 */
export const BookingSummaryCard = memo(GuardedBookingSummaryCard);
