import { useMemo } from "react";
import { useAppSelector } from "@/state/hooks";
import { useSearchedAirports } from "../airports/useSearchedAirports";
import { selectFlightSearchSelectedData } from "../selectors/selectors";
import { getFareType, listPaxTypes } from "./passengerFares";

/** The passenger types that need a fare of their own in this search. Undefined while that isn't known. */
export const useFareTypes = () => {
  const { pax } = useAppSelector(selectFlightSearchSelectedData);
  const { isBritish, areFaresKnown } = useSearchedAirports();
  return useMemo(
    () =>
      areFaresKnown
        ? [...new Set(listPaxTypes(pax).map((type) => getFareType(type, isBritish)))]
        : undefined,
    [pax, isBritish, areFaresKnown],
  );
};
