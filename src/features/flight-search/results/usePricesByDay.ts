/*
 * Builds the price strip around the chosen day of a leg. The search parameters from the store are
 * widened from one day to a range and sent with an aggregation by day, and the answer becomes one
 * item for each day of the strip. The flights already listed for the chosen day then correct that
 * day's price, so the strip and the list agree.
 */
import { keepPreviousData } from "@tanstack/react-query";
import { useMemo, useState } from "react";
import { FlightVacancyAggregationType } from "@/services/backend/flight-offer/enumerations";
import { flightOfferHooks } from "@/services/backend/flight-offer/flightOfferApi";
import { useRecordedFailure } from "@/services/backend/queries/useRecordedFailure";
import { useToday } from "@/services/platform/appState";
import { useAppSelector } from "@/state/hooks";
import { FlightPosition } from "../FlightPosition";
import { makeSelectFlightVacancyParams } from "../selectors/makeSelectFlightVacancyParams";
import { selectFlightSearchSelectedData } from "../selectors/selectors";
import type { FlightVacancyGroup } from "../state/FlightSearchSelectedData";
import {
  findCheapestFare,
  getFirstDayBack,
  mapToContinuousSliderItems,
} from "../vacancies/flightVacancies";
import { listBookableFares } from "../vacancies/passengerFares";
import { useFareTypes } from "../vacancies/useFareTypes";
import { getSliderDays, matchListedFlights } from "./sliderDays";

/**
 * The days around the chosen one with their prices; old prices stay until new ones arrive. `flights` are
 * those listed for the chosen day.
 */
export const usePricesByDay = (
  flightPosition: FlightPosition,
  flights: FlightVacancyGroup[] | undefined,
) => {
  const today = useToday();
  const selected = useAppSelector(selectFlightSearchSelectedData);
  // The initialiser runs once per mounted component, which gives each its own memoised selector; a
  // shared one would lose its result whenever two legs asked in turn.
  const [selectParams] = useState(makeSelectFlightVacancyParams);
  const params = useAppSelector((state) => selectParams(state, flightPosition));
  const { chosenDay, departureFrom, departureTo, sliderStart, sliderEnd, disableFromDateOnly } =
    getSliderDays(selected, flightPosition, today);

  // The range must follow the spread, since params carries departureFrom and departureTo of the
  // chosen day alone.
  const { data, error, isPlaceholderData } = flightOfferHooks.useGetFlightVacancies(
    {
      queries: {
        ...params,
        departureFrom,
        departureTo,
        aggregationType: FlightVacancyAggregationType.DAY,
      },
    },
    { placeholderData: keepPreviousData },
  );
  useRecordedFailure("PriceSlider>getFlightVacancies", error, { flightPosition });

  const fareTypes = useFareTypes();
  // Undefined means not known yet, null means nothing to sell. An empty list gives null even
  // before the fare types have come, and so does a list without a bookable fare;
  // matchListedFlights disables the chosen day only for null.
  const cheapestFare = useMemo(() => {
    if (flights?.length === 0) return null;
    if (!flights || !fareTypes) return undefined;
    const fares = flights.flatMap(({ vacancies }) => listBookableFares(vacancies, fareTypes));
    return findCheapestFare(fares) ?? null;
  }, [flights, fareTypes]);
  const { outboundVacancy } = selected;
  const isInbound = flightPosition === FlightPosition.inbound;
  const firstDayBack = isInbound && outboundVacancy ? getFirstDayBack(outboundVacancy) : undefined;

  const items = useMemo(() => {
    const days = mapToContinuousSliderItems({
      flights: data ?? [],
      sliderStart,
      sliderEnd,
      disableFromDateOnly,
    });
    return matchListedFlights(days, { chosenDay, cheapestFare, firstDayBack });
  }, [data, sliderStart, sliderEnd, disableFromDateOnly, chosenDay, cheapestFare, firstDayBack]);
  // A refetch that fails while earlier data is still held doesn't count as a failure, because the
  // strip can still show prices.
  return {
    chosenDay,
    items,
    /** Only an answer for these days tells that one of them has no flights. */
    isAnswered: data !== undefined && !isPlaceholderData,
    hasFailed: data === undefined && error !== null,
  };
};
