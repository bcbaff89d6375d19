import { useMemo } from "react";
import { useAppSelector } from "@/state/hooks";
import { checkIfBritishAirports } from "../airports/airportRules";
import { useAirports } from "../airports/useAirports";
import { selectFlightSearchSelectedData } from "../selectors/selectors";
import { getFareType, listPaxTypes } from "./passengerFares";

/** The passenger types that need a fare of their own in this search. */
export const useFareTypes = () => {
  const { pax, origins, destinations } = useAppSelector(selectFlightSearchSelectedData);
  const ids = useMemo(() => [...origins, ...destinations], [origins, destinations]);
  const isBritish = checkIfBritishAirports(ids, useAirports(ids).airports);
  return useMemo(
    () => [...new Set(listPaxTypes(pax).map((type) => getFareType(type, isBritish)))],
    [pax, isBritish],
  );
};
