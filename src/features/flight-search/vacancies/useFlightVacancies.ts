import { useState } from "react";
import type { FlightVacancyOptionalFields } from "@/services/backend/flight-offer/enumerations";
import { flightOfferHooks } from "@/services/backend/flight-offer/flightOfferApi";
import type { FlightVacancy } from "@/services/backend/flight-offer/vacancyRecords";
import { useQueryWithExtensions } from "@/services/backend/queries/useQueryWithExtensions";
import { useRecordedFailure } from "@/services/backend/queries/useRecordedFailure";
import { useAppSelector } from "@/state/hooks";
import type { FlightPosition } from "../FlightPosition";
import { makeSelectFlightVacancyParams } from "../selectors/makeSelectFlightVacancyParams";

/**
 * The fares of one leg on its chosen day. Whoever asks for the same fields in the same order shares
 * one answer. `select` is called again whenever it is another function.
 */
export const useFlightVacancies = <Data = FlightVacancy[]>({
  flightPosition,
  fields,
  functionName,
  select,
}: {
  flightPosition: FlightPosition;
  fields: FlightVacancyOptionalFields[];
  /** Under this name a failure is recorded, once. */
  functionName: string;
  select?: (vacancies: FlightVacancy[]) => Data;
}) => {
  const [selectParams] = useState(makeSelectFlightVacancyParams);
  const queries = useAppSelector((state) => selectParams(state, flightPosition, fields));
  const query = useQueryWithExtensions(
    flightOfferHooks,
    "getFlightVacancies",
    { queries },
    // Fares of another search could be chosen, so none stay while new ones load.
    { placeholderData: undefined, select },
  );
  useRecordedFailure(functionName, query.error, { flightPosition });
  return query;
};
