/*
 * Draws what is booked for one flight as four cards: seats, baggage, meals and other extras.
 * getFlightSegmentDetails gathers the extras of the passengers, and the line functions turn all
 * but the baggage into ExtraLine records. ExtraLines then draws these, or one sentence if there
 * are none; the baggage goes to BaggageGroup as it is.
 */
import { useTranslation } from "react-i18next";
import { toNameCase } from "@/common/names";
import { getFlightSegmentDetails } from "../flight-rules/getFlightSegmentDetails";
import { mergeSeats } from "../loading/mergeSeats";
import type { Seat } from "../records/BookingPax";
import type { MealExtra, OtherExtra } from "../records/SegmentExtras";
import { BaggageGroup } from "./BaggageGroup";
import { ExtraItemComponent, type ExtraLine } from "./ExtraItemComponent";
import { ExtraItemContainer } from "./ExtraItemContainer";
import type { BookedFlight } from "./findBookedFlight";

interface ExtraLinesProps {
  lines: readonly ExtraLine[];
  /** Said in place of lines when there are none. */
  textWithoutLines: string;
}

/**
 * The position serves as the key, which suffices because ExtraItemComponent keeps no state that
 * could end up with another line.
 */
const ExtraLines = ({ lines, textWithoutLines }: ExtraLinesProps) =>
  lines.length > 0 ? (
    // biome-ignore lint/suspicious/noArrayIndexKey: passengers and extras may have the same names
    lines.map((line, index) => <ExtraItemComponent key={`pax-${index}`} {...line} />)
  ) : (
    <ExtraItemComponent name={textWithoutLines} suppressDivider />
  );

/**
 * A count is added from two on: "Vegan Meal" with 2 becomes "Vegan Meal X 2", and with 1 it stays
 * as it is.
 */
const withCount = (text: string, quantity: number) =>
  quantity > 1 ? `${text} X ${quantity}` : text;

/**
 * Passengers without a seat get no line. If nobody has one, the list is empty and the card shows
 * its sentence instead.
 */
const getSeatLines = (seats: readonly Seat[]): ExtraLine[] =>
  seats
    .filter(({ seat }) => seat)
    .map(({ passengerName, seat }) => ({ name: toNameCase(passengerName), value: seat }));

/**
 * Missing meals count as none, which also leads to the sentence.
 */
const getMealLines = (meals: readonly MealExtra[] = []): ExtraLine[] =>
  meals.map(({ mealText, quantity }) => ({
    name: withCount(mealText, quantity),
    suppressDivider: quantity === 1,
  }));

/**
 * The otherData of an extra stands below its name, and ExtraItemComponent leaves that row out when
 * there is none.
 */
const getOtherLines = (extras: readonly OtherExtra[] = []): ExtraLine[] =>
  extras.map(({ extraText, quantity, otherData }, index) => ({
    name: withCount(extraText, quantity),
    value: otherData,
    suppressDivider: index === extras.length - 1,
  }));

/** What all passengers have booked for a flight, by groups. */
export const SegmentExtrasList = ({
  booking,
  details,
  segment,
  journeyIndex,
  segmentIndex,
}: BookedFlight) => {
  const { t } = useTranslation();
  // Passenger details are read from the first item only; without an item the list is empty and the
  // cards are still drawn.
  const paxDetails = details.items[0]?.paxDetails ?? [];
  const { extras } = getFlightSegmentDetails(segment, paxDetails, details.paxes);
  // Seats alone take this further step, which needs the booking and the flight's place in it. The
  // other extras are used as getFlightSegmentDetails returns them.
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
