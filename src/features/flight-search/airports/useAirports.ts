import { useMemo } from "react";
import { masterdataHooks } from "@/services/backend/master-data/masterdataApi";
import { useQueryWithExtensions } from "@/services/backend/queries/useQueryWithExtensions";
import { useRecordedFailure } from "@/services/backend/queries/useRecordedFailure";

const EVERYWHERE = { queries: { embed: ["country" as const] } };

/** Everybody asks for the same list, so there is one answer for all. */
const useAllAirports = () => useQueryWithExtensions(masterdataHooks, "getAirports", EVERYWHERE);

/** The airports of these codes, or all of them without a code. */
export const useAirports = (airportIds: string[]) => {
  const { data, ...query } = useAllAirports();
  useRecordedFailure("useAirports", query.error, { airportIds });
  const airports = useMemo(
    () => (airportIds.length > 0 ? data?.filter(({ id }) => airportIds.includes(id)) : data),
    [data, airportIds],
  );
  return { ...query, airports };
};

export const useSingleAirport = (airportId: string | undefined) => {
  const { data, error, refetch, isRefetching } = useAllAirports();
  useRecordedFailure("useSingleAirport", error, { airportId });
  return { airport: data?.find(({ id }) => id === airportId), refetch, isRefetching, error };
};
