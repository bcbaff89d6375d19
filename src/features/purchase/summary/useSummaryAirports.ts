import { useMemo } from "react";
import {
  checkIfBritishAirports,
  selectFlightSearchSelectedData,
  useAirports,
} from "@/features/flight-search/shared";
import { useAppSelector } from "@/state/hooks";

/** The airports of the search, and whether young adults have fares of their own between them. */
export const useSummaryAirports = () => {
  const { origins, destinations } = useAppSelector(selectFlightSearchSelectedData);
  const ids = useMemo(() => [...origins, ...destinations], [origins, destinations]);
  const query = useAirports(ids);
  return { ...query, isBritish: checkIfBritishAirports(ids, query.airports) };
};
