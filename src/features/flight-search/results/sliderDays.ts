import { addMonths } from "date-fns/addMonths";
import { setDate } from "date-fns/setDate";
import {
  addDays,
  dateOnlyToDateObjectAtDeviceLocalMidnight,
  deviceLocalDateToDateOnly,
  getLaterDateOnly,
  isBefore,
} from "@/common/dates";
import { LOWEST_DAYS_IN_MONTH, SLIDER_EXTENSION_DAYS } from "../constants";
import { FlightPosition } from "../FlightPosition";
import type { FlightSearchSelectedData } from "../state/FlightSearchSelectedData";

/** The last day that the flight service sells, counted from today. */
const LAST_DAY_ON_SALE = 729;

const getDayOfMonth = (date: string, monthOffset: number, day: number) =>
  deviceLocalDateToDateOnly(
    setDate(addMonths(dateOnlyToDateObjectAtDeviceLocalMidnight(date), monthOffset), day),
  );

/** Days of the price strip, and the days whose prices it asks for: the same for a whole month. */
export const getSliderDays = (
  {
    outboundDate,
    inboundDate,
    journeyType,
  }: Pick<FlightSearchSelectedData, "outboundDate" | "inboundDate" | "journeyType">,
  flightPosition: FlightPosition,
  now = new Date(),
) => {
  const today = deviceLocalDateToDateOnly(now);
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
