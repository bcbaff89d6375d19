import { addMonths } from "date-fns/addMonths";
import { setDate } from "date-fns/setDate";
import {
  addDays,
  dateOnlyToDateObjectAtDeviceLocalMidnight,
  deviceLocalDateToDateOnly,
  getLaterDateOnly,
  isBefore,
} from "@/common/dates";
import type { FlightVacancy } from "@/services/backend/flight-offer/vacancyRecords";
import { LOWEST_DAYS_IN_MONTH, SLIDER_EXTENSION_DAYS } from "../constants";
import { FlightPosition } from "../FlightPosition";
import type { FlightSearchSelectedData } from "../state/FlightSearchSelectedData";
import type { ContinuousSliderItem } from "../vacancies/flightVacancies";

/** The last day that the flight service sells, counted from today. */
const LAST_DAY_ON_SALE = 729;

const getDayOfMonth = (date: string, monthOffset: number, day: number) =>
  deviceLocalDateToDateOnly(
    setDate(addMonths(dateOnlyToDateObjectAtDeviceLocalMidnight(date), monthOffset), day),
  );

/**
 * The strip's own prices also count flights that leave before the passenger could be there, and fares
 * that aren't sold to everybody. So the chosen day has the price of its list, and the first day back
 * none until it is chosen.
 */
export const matchListedFlights = (
  items: ContinuousSliderItem[],
  {
    chosenDay,
    cheapestFare,
    firstDayBack = "",
  }: {
    chosenDay: string;
    /** Undefined while it isn't known, null when the list has none. */
    cheapestFare?: Pick<FlightVacancy, "price" | "currencyId"> | null;
    firstDayBack?: string;
  },
): ContinuousSliderItem[] =>
  items.map((item) => {
    const { date, disabled } = item;
    if (date === chosenDay) {
      return {
        date,
        price: cheapestFare?.price,
        currencyId: cheapestFare?.currencyId,
        disabled: cheapestFare === null,
      };
    }
    return date > firstDayBack ? item : { date, disabled: disabled || date < firstDayBack };
  });

/** Days of the price strip, and the days whose prices it asks for: the same for a whole month. */
export const getSliderDays = (
  {
    outboundDate,
    inboundDate,
    journeyType,
  }: Pick<FlightSearchSelectedData, "outboundDate" | "inboundDate" | "journeyType">,
  flightPosition: FlightPosition,
  today: string,
) => {
  const isOutbound = flightPosition === FlightPosition.outbound;
  const chosenDay = (isOutbound ? outboundDate : inboundDate) || today;
  const earliestDay = isOutbound ? today : getLaterDateOnly(outboundDate || today, today);
  const windowEnd = getDayOfMonth(chosenDay, 1, SLIDER_EXTENSION_DAYS);
  const lastDayOnSale = addDays(today, LAST_DAY_ON_SALE);

  return {
    chosenDay,
    sliderStart: getLaterDateOnly(addDays(chosenDay, -SLIDER_EXTENSION_DAYS), earliestDay),
    sliderEnd: addDays(chosenDay, SLIDER_EXTENSION_DAYS),
    departureFrom: getLaterDateOnly(
      getDayOfMonth(chosenDay, -1, LOWEST_DAYS_IN_MONTH - SLIDER_EXTENSION_DAYS),
      today,
    ),
    departureTo: isBefore(lastDayOnSale, windowEnd) ? lastDayOnSale : windowEnd,
    /** Nobody leaves after the day of their return. */
    disableFromDateOnly: isOutbound && journeyType !== "ONE_WAY" ? inboundDate || today : undefined,
  };
};
