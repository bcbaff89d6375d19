/*
 * Wraps the ticket of one flight and gives it a button for managing the booking while the flight
 * is still to come. A press hands the flight's running number back to the parent, which decides
 * where to go.
 */
import { useTranslation } from "react-i18next";
import { ButtonName } from "@/services/platform/analytics";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { getExpectedSegmentDeparture } from "../flight-rules/expectedTimes";
import type { BookingSegment } from "../records/BookingJourney";
import { FlightOverviewComponent } from "./FlightOverviewComponent";

interface FlightOverviewCardProps {
  segment: BookingSegment;
  flightPositionNumber: number;
  isCancelled: boolean;
  onPress: (flightPositionNumber: number) => void;
}

/** A flight, which can be changed until it departs. */
export const FlightOverviewCard = ({
  segment,
  flightPositionNumber,
  isCancelled,
  onPress,
}: FlightOverviewCardProps) => {
  const { t } = useTranslation();
  // Read anew at each render, with no timer here, so the button goes at the first render after the
  // expected departure. Without it the child is false, and the ticket drops the space above it
  // too.
  const canBeChanged = !isCancelled && getExpectedSegmentDeparture(segment) > Date.now();

  return (
    <FlightOverviewComponent segment={segment} flightPositionNumber={flightPositionNumber}>
      {canBeChanged && (
        <ButtonWithClickLogging
          type="primary"
          name={ButtonName.MANAGE_BOOKING}
          label={t("general:manage_booking")}
          identityTag="manage_booking"
          onPress={() => onPress(flightPositionNumber)}
        />
      )}
    </FlightOverviewComponent>
  );
};
