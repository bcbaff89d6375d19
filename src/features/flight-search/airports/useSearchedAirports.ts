import { useMemo } from "react";
import { useAppSelector } from "@/state/hooks";
import { selectFlightSearchSelectedData } from "../selectors/selectors";
import { checkIfBritishAirports } from "./airportRules";
import { useAirports } from "./useAirports";

/**
 * The airports of the search, and whether young adults have fares of their own between them. As long as
 * the airports are missing, what is sold to young adults isn't known.
 */
export const useSearchedAirports = () => {
  const { origins, destinations, pax } = useAppSelector(selectFlightSearchSelectedData);
  const ids = useMemo(() => [...origins, ...destinations], [origins, destinations]);
  const query = useAirports(ids);
  return {
    ...query,
    isBritish: checkIfBritishAirports(ids, query.airports),
    areFaresKnown: pax.adolescents === 0 || query.airports !== undefined,
  };
};
