import { useTranslation } from "react-i18next";
import { getFlightSegmentDetails } from "../flight-rules/getFlightSegmentDetails";
import { mergeSeats } from "../loading/mergeSeats";
import { BaggageGroup } from "./BaggageGroup";
import { ExtraItemContainer } from "./ExtraItemContainer";
import { ExtraLines } from "./ExtraLines";
import { getMealLines, getOtherLines, getSeatLines } from "./extraLines";
import type { BookedFlight } from "./findBookedFlight";

/** What all passengers have booked for a flight, by groups. */
export const SegmentExtrasList = ({
  booking,
  details,
  segment,
  journeyIndex,
  segmentIndex,
}: BookedFlight) => {
  const { t } = useTranslation();
  const paxDetails = details.items[0]?.paxDetails ?? [];
  const { extras } = getFlightSegmentDetails(segment, paxDetails, details.paxes);
  const seats = mergeSeats(extras.seatData ?? [], booking, journeyIndex, segmentIndex);

  return (
    <>
      <ExtraItemContainer icon="SeatReservation" title={t("general:seats")}>
        <ExtraLines lines={getSeatLines(seats)} textWithoutLines={t("general:msg_no_seats")} />
      </ExtraItemContainer>
      <BaggageGroup baggage={extras.baggageCombinedData} />
      <ExtraItemContainer icon="Meal" title={t("general:meals")}>
        <ExtraLines
          lines={getMealLines(extras.mealData)}
          textWithoutLines={t("general:msg_no_meals")}
        />
      </ExtraItemContainer>
      <ExtraItemContainer icon="EntryRequirements" title={t("general:other_extras")}>
        <ExtraLines
          lines={getOtherLines(extras.otherData)}
          textWithoutLines={t("general:msg_no_extras")}
        />
      </ExtraItemContainer>
    </>
  );
};
