import { differenceInMinutes } from "date-fns/differenceInMinutes";
import { parseISO } from "date-fns/parseISO";
import type { TFunction } from "i18next";
import { getDifferenceInCalendarDaysConsideringRemoteTimezones } from "@/common/dates";
import { getFormattedDuration } from "@/i18n/durations";
import type { TimelineFlight } from "../vacancies/flightSchedule";

type FlightTimes = Pick<TimelineFlight, "departure" | "arrival">;

/** The time in the air and at stops, "" while one end is unknown. */
export const getTotalDuration = ({ departure, arrival }: Partial<FlightTimes>) =>
  departure && arrival
    ? getFormattedDuration(Math.max(0, differenceInMinutes(parseISO(arrival), parseISO(departure))))
    : "";

export const getStopsText = (stops: number, t: TFunction) => {
  if (stops === 0) return t("general:nonstop");
  return stops === 1 ? t("general:stop_count_one") : t("general:stop_count", { count: stops });
};

/** How many days later a flight lands by the calendars of the two airports. */
export const getDayLag = ({ departure, arrival }: FlightTimes, t: TFunction) => {
  if (!arrival) return "";
  const days = getDifferenceInCalendarDaysConsideringRemoteTimezones(arrival, departure);
  return days > 0 ? `+ ${t("general:days", { count: days })}` : "";
};

/** Who flies, and with whose aircraft when it is another's. */
export const getCarrierText = (
  { designators = [] }: Pick<TimelineFlight, "designators">,
  t: TFunction,
) =>
  designators
    .map(({ carrierId, flightNumber, aircraftOwner }) => {
      const operator =
        aircraftOwner && aircraftOwner !== carrierId
          ? t("general:operated_by", { carrier: t(`carriers:${aircraftOwner}`) })
          : "";
      return `${t(`carriers:${carrierId}`)} ${carrierId}${flightNumber}${operator}`;
    })
    .join(" · ");
