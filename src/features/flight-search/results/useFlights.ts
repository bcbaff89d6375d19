/*
 * Loads the flights of one leg, groups their compartments into flights for display and offers a
 * single way to retry after a failure. The leg decides whether the chosen outbound flight from the
 * store narrows the list, and the narrowing and grouping are handed to the query as its select
 * step. The caller gets the query's own fields plus a refresh that also reaches failed queries
 * elsewhere in the cache.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useCallback } from "react";
import { FlightVacancyOptionalFields } from "@/services/backend/flight-offer/enumerations";
import type { FlightVacancy } from "@/services/backend/flight-offer/vacancyRecords";
import { QueryKeys } from "@/services/backend/QueryKeys";
import { useAppSelector } from "@/state/hooks";
import { FlightPosition } from "../FlightPosition";
import { selectFlightSearchSelectedData } from "../selectors/selectors";
import {
  getAvailableInboundFlightVacancies,
  groupCompartmentsByFlightVacancy,
} from "../vacancies/flightVacancies";
import { useFlightVacancies } from "../vacancies/useFlightVacancies";

const FIELDS = [
  FlightVacancyOptionalFields.$flightDetails,
  FlightVacancyOptionalFields.priceComponents,
];

/** The flights of a leg; those back leave after the chosen outbound flight has landed. */
export const useFlights = (flightPosition: FlightPosition) => {
  const queryClient = useQueryClient();
  // Stays undefined for the outbound leg, so a new choice there doesn't change the list it was
  // made from.
  const outboundFlight = useAppSelector((state) =>
    flightPosition === FlightPosition.inbound
      ? selectFlightSearchSelectedData(state).outboundVacancy
      : undefined,
  );
  // Keeps its identity until the outbound flight or the leg changes; a new function on each render
  // would make React Query select again each time.
  const listFlights = useCallback(
    (vacancies: FlightVacancy[]) =>
      groupCompartmentsByFlightVacancy(
        outboundFlight ? getAvailableInboundFlightVacancies(vacancies, outboundFlight) : vacancies,
        flightPosition,
      ),
    [outboundFlight, flightPosition],
  );
  const query = useFlightVacancies({
    flightPosition,
    fields: FIELDS,
    functionName: "useGetFlightVacancies",
    select: listFlights,
  });

  /** Prices by day, airports and currencies that failed to load have no retry of their own. */
  const refresh = () => {
    void query.refetch();
    for (const api of [QueryKeys.Api.FlightOffer, QueryKeys.Api.Masterdata]) {
      void queryClient.refetchQueries({
        queryKey: [{ api }],
        type: "active",
        // Queries that hold a good answer are left alone; only mounted ones whose last fetch ended
        // in an error are asked again.
        predicate: ({ state }) => state.status === "error",
      });
    }
  };
  return { ...query, refresh };
};
