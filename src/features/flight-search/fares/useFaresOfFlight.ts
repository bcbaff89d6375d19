/*
 * Brings together the vacancies of the chosen flight, the descriptions of its products and the
 * fare types, and derives from them the fares of one cabin. The flight comes from the store, the
 * cabin is local state. Vacancies are narrowed first to the flight and then to the cabin, and each
 * adult vacancy left becomes a fare. The queries behind this are merged into one loading state,
 * one failure and one retry.
 */
import { useCallback, useMemo, useState } from "react";
import type { FlightVacancy } from "@/services/backend/flight-offer/vacancyRecords";
import { CompartmentId } from "@/services/backend/master-data/enumerations";
import { retryTogether } from "@/services/backend/queries/useQueryWithExtensions";
import { useAppSelector } from "@/state/hooks";
import { useSearchedAirports } from "../airports/useSearchedAirports";
import { FlightPosition } from "../FlightPosition";
import { selectFlightSearchSelectedData } from "../selectors/selectors";
import { optionalFlightVacancyFields } from "../vacancies/flightSchedule";
import { listExcludedTypes } from "../vacancies/passengerFares";
import { useFareTypes } from "../vacancies/useFareTypes";
import { useFlightVacancies } from "../vacancies/useFlightVacancies";
import { getFareProducts, listAdultVacancies, listOfferedCompartments } from "./fareRules";
import { useFareProductsViews } from "./useFareProductsViews";

/** The fares of a leg's chosen flight in one cabin, with what they include. */
export const useFaresOfFlight = (flightPosition: FlightPosition) => {
  const isOutbound = flightPosition === FlightPosition.outbound;
  const { outboundVacancy, inboundVacancy } = useAppSelector(selectFlightSearchSelectedData);
  const flightId = (isOutbound ? outboundVacancy : inboundVacancy)?.flightId ?? "";
  const chosenBefore = useAppSelector(
    ({ flightSearch }) => flightSearch.selectedTariffCompartments.outbound,
  );
  // The inbound leg starts with the cabin chosen for the outbound one, otherwise with economy.
  // This is only the initial state: a later change in the store doesn't move it.
  const [compartment, showCompartment] = useState<CompartmentId>(
    (!isOutbound && chosenBefore) || CompartmentId.ECONOMY,
  );

  const fareTypes = useFareTypes();
  const airportQuery = useSearchedAirports();
  const productsQuery = useFareProductsViews(flightPosition, flightId);
  const vacanciesQuery = useFlightVacancies({
    flightPosition,
    fields: optionalFlightVacancyFields,
    functionName: "TariffSelection>getFlightVacancies",
    select: useCallback(
      (vacancies: FlightVacancy[]) => vacancies.filter((vacancy) => vacancy.flightId === flightId),
      [flightId],
    ),
  });
  const { data: flightVacancies } = vacanciesQuery;
  const { data: productsViews } = productsQuery;

  const offeredCompartments = useMemo(
    () => listOfferedCompartments(flightVacancies ?? []),
    [flightVacancies],
  );
  const [firstOffered] = offeredCompartments;
  // State is set during rendering, so React renders again with the offered cabin before it shows
  // the other. The condition then no longer holds, which prevents a loop. While nothing is
  // offered, as during loading, the cabin stays as it is.
  if (firstOffered && !offeredCompartments.includes(compartment)) showCompartment(firstOffered);

  const vacancies = useMemo(
    () => (flightVacancies ?? []).filter(({ compartmentId }) => compartmentId === compartment),
    [flightVacancies, compartment],
  );
  const fares = useMemo(() => {
    // Without fare types the excluded ones can't be listed, so there are no fares until they
    // arrive.
    if (!fareTypes) return [];
    return listAdultVacancies(vacancies).map((vacancy) => ({
      vacancy,
      productDetails: getFareProducts(productsViews ?? [], vacancy),
      excludedTypes: listExcludedTypes(vacancies, vacancy, fareTypes),
    }));
  }, [vacancies, productsViews, fareTypes]);
  // An empty answer counts as a failure once there are fares to describe. While the answer is
  // still undefined, this stays false.
  const lacksDescriptions = fares.length > 0 && productsViews?.length === 0;

  // The airports matter here only as long as fareTypes is missing; after that, their loading or
  // failure no longer affects the result.
  const queries = [productsQuery, vacanciesQuery, ...(fareTypes ? [] : [airportQuery])];
  return {
    fares,
    vacancies,
    compartment,
    showCompartment,
    offeredCompartments,
    isLoading: queries.some(
      ({ isPending, error, isManuallyRefetching }) => (isPending && !error) || isManuallyRefetching,
    ),
    hasFailed: lacksDescriptions || queries.some(({ error }) => error),
    errorCode: queries.find(({ errorCode }) => errorCode)?.errorCode,
    // Covers the same queries that loading and failure are judged by.
    retry: () => retryTogether(queries),
  };
};
