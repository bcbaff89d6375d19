import { useMemo } from "react";
import { useAppSelector } from "@/state/hooks";
import { selectFlightSearchSelectedData } from "../selectors/selectors";
import { checkIfBritishAirports } from "./airportRules";
import { useAirports } from "./useAirports";

/** The airports of the search, and whether young adults have fares of their own between them. */
export const useSearchedAirports = () => {
  const { origins, destinations } = useAppSelector(selectFlightSearchSelectedData);
  const ids = useMemo(() => [...origins, ...destinations], [origins, destinations]);
  const query = useAirports(ids);
  return { ...query, isBritish: checkIfBritishAirports(ids, query.airports) };
};
