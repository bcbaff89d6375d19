import { keepPreviousData } from "@tanstack/react-query";
import { useMemo, useState } from "react";
import { FlightVacancyAggregationType } from "@/services/backend/flight-offer/enumerations";
import { flightOfferHooks } from "@/services/backend/flight-offer/flightOfferApi";
import { useRecordedFailure } from "@/services/backend/queries/useRecordedFailure";
import { useAppSelector } from "@/state/hooks";
import type { FlightPosition } from "../FlightPosition";
import { makeSelectFlightVacancyParams } from "../selectors/makeSelectFlightVacancyParams";
import { selectFlightSearchSelectedData } from "../selectors/selectors";
import { mapToContinuousSliderItems } from "../vacancies/flightVacancies";
import { getSliderDays } from "./sliderDays";

/** The days around the chosen one with their prices; old prices stay until new ones arrive. */
export const usePricesByDay = (flightPosition: FlightPosition) => {
  const selected = useAppSelector(selectFlightSearchSelectedData);
  const [selectParams] = useState(makeSelectFlightVacancyParams);
  const params = useAppSelector((state) => selectParams(state, flightPosition));
  const { chosenDay, departureFrom, departureTo, sliderStart, sliderEnd, disableFromDateOnly } =
    getSliderDays(selected, flightPosition);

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

  const items = useMemo(
    () =>
      mapToContinuousSliderItems({
        flights: data ?? [],
        sliderStart,
        sliderEnd,
        disableFromDateOnly,
      }),
    [data, sliderStart, sliderEnd, disableFromDateOnly],
  );
  return {
    chosenDay,
    items,
    /** Only an answer for these days tells that one of them has no flights. */
    isAnswered: data !== undefined && !isPlaceholderData,
    hasFailed: data === undefined && error !== null,
  };
};
