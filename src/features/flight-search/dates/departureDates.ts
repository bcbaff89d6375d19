import { isValid } from "date-fns/isValid";
import {
  dateOnlyToDateObjectAtDeviceLocalMidnight,
  deviceLocalDateToDateOnly,
} from "@/common/dates";
import type { DepartureDate } from "@/services/backend/flight-offer/vacancyRecords";
import { FlightPosition } from "../FlightPosition";
import type { DateRange } from "./dateRange";

/** Departure days by the first day of their month, in the order of the answer. */
export type DepartureDatesByMonth = Record<string, string[]>;

interface Route {
  originIds: string[];
  destinationIds: string[];
}

interface RouteChoice extends Route {
  rangeSelectable: boolean;
  selectedDateRange: DateRange;
}

/** The way back is a flight of its own, from the journey's destination, once only its day is missing. */
export const selectAppropriateOriginAndDestination = ({
  originIds,
  destinationIds,
  rangeSelectable,
  selectedDateRange: { startDate, endDate },
}: RouteChoice): Route & { flightPosition?: FlightPosition } => {
  if (!rangeSelectable) return { originIds, destinationIds };
  if (!startDate || endDate) {
    return { originIds, destinationIds, flightPosition: FlightPosition.outbound };
  }
  return {
    originIds: destinationIds,
    destinationIds: originIds,
    flightPosition: FlightPosition.inbound,
  };
};

const getMonthKey = (departureDate: string) => {
  const date = dateOnlyToDateObjectAtDeviceLocalMidnight(departureDate);
  return isValid(date) ? `${deviceLocalDateToDateOnly(date).slice(0, 7)}-01` : undefined;
};

/** Days that can't be read are left out. */
export const selectDepartureDatesWithMonthKey = (
  answer: DepartureDate[] | undefined,
): DepartureDatesByMonth | undefined => {
  if (!answer) return undefined;
  const months: DepartureDatesByMonth = {};
  for (const { departureDate } of answer) {
    const monthKey = getMonthKey(departureDate);
    if (!monthKey) continue;
    months[monthKey] ??= [];
    months[monthKey].push(departureDate);
  }
  return months;
};
