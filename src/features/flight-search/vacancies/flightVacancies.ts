import { addHours } from "date-fns/addHours";
import { parseISO } from "date-fns/parseISO";
import {
  addDays,
  differenceInCalendarDays,
  getLocalTime,
  isAfter,
  removeTime,
} from "@/common/dates";
import type { FlightVacancy } from "@/services/backend/flight-offer/vacancyRecords";
import type { FlightPosition } from "../FlightPosition";
import type { FlightVacancyGroup } from "../state/FlightSearchSelectedData";

const HOURS_AT_DESTINATION = 2;

/** The flights behind a list of fares, in the order of the list. */
export const groupCompartmentsByFlightVacancy = (
  vacancies: FlightVacancy[],
  flightPosition: FlightPosition,
): FlightVacancyGroup[] => {
  const flights = new Map<string, FlightVacancyGroup>();
  for (const vacancy of vacancies) {
    const { flightId, currencyId, originId, destinationId, departure, arrival } = vacancy;
    const { segments: designators = [], stops } = vacancy;
    const flight = flights.get(flightId);
    if (flight) flight.vacancies.push(vacancy);
    else {
      flights.set(flightId, {
        flightId,
        currencyId,
        designators,
        originId,
        destinationId,
        departure,
        arrival,
        stops,
        vacancies: [vacancy],
        flightPosition,
      });
    }
  }
  return [...flights.values()];
};

export const findCheapestFare = <Fare extends Pick<FlightVacancy, "price">>(fares: Fare[]) =>
  fares.reduce<Fare | undefined>(
    (cheapest, fare) =>
      cheapest && Number(cheapest.price) <= Number(fare.price) ? cheapest : fare,
    undefined,
  );

/** The first day with a flight back that can be reached, by the clock of the place where it leaves. */
export const getFirstDayBack = ({ arrival }: Pick<FlightVacancyGroup, "arrival">): string => {
  const hour = Number(getLocalTime(arrival).slice(0, 2)) + HOURS_AT_DESTINATION;
  return addDays(removeTime(arrival), hour < 24 ? 0 : 1);
};

/** Those that leave late enough after the outbound flight has landed. */
export const getAvailableInboundFlightVacancies = (
  inboundVacancies: FlightVacancy[],
  outboundFlight: Pick<FlightVacancyGroup, "arrival">,
): FlightVacancy[] => {
  const earliest = addHours(parseISO(outboundFlight.arrival), HOURS_AT_DESTINATION);
  return inboundVacancies.filter(({ departure }) => parseISO(departure) > earliest);
};

/** One day of the price slider; without a flight it has no price. */
export interface ContinuousSliderItem {
  date: string;
  price?: string;
  currencyId?: string;
  disabled: boolean;
}

/** Every day from start to end, both included. */
export const mapToContinuousSliderItems = ({
  flights,
  sliderStart,
  sliderEnd,
  disableFromDateOnly,
}: {
  flights: Pick<FlightVacancy, "departure" | "price" | "currencyId">[];
  sliderStart: string;
  sliderEnd: string;
  /** The last day that can be chosen. */
  disableFromDateOnly?: string;
}): ContinuousSliderItem[] => {
  const length = Math.max(0, differenceInCalendarDays(sliderEnd, sliderStart) + 1);
  return Array.from({ length }, (_, index) => {
    const date = addDays(sliderStart, index);
    const flight = flights.find(({ departure }) => removeTime(departure) === date);
    if (!flight) return { date, disabled: true };
    const { price, currencyId } = flight;
    const disabled = Boolean(disableFromDateOnly) && isAfter(date, disableFromDateOnly ?? "");
    return { date, price, currencyId, disabled };
  });
};
