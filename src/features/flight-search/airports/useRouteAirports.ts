import { useMemo } from "react";
import type { OriginOrDestination } from "@/services/backend/master-data/enumerations";
import { masterdataHooks } from "@/services/backend/master-data/masterdataApi";
import type { Airport } from "@/services/backend/master-data/records";
import {
  retryTogether,
  useQueryWithExtensions,
} from "@/services/backend/queries/useQueryWithExtensions";
import { useRecordedFailure } from "@/services/backend/queries/useRecordedFailure";
import { useAppSelector } from "@/state/hooks";
import { selectGetAirportsQuery } from "../selectors/selectGetAirportsQuery";
import { selectJourneyType } from "../selectors/selectors";

/** Airports of another route could be chosen, so none stay while new ones load. */
const OPTIONS = { retry: false, placeholderData: undefined };

const listServedBothWays = (airports: Airport[] = [], inverse: Airport[] = []) => {
  const ids = new Set(inverse.map(({ id }) => id));
  return airports.filter(({ id }) => ids.has(id));
};

/**
 * The airports that one side of the search can choose, given the other side; for a round trip, those
 * that are served both ways. `select` is called again whenever it is another function.
 */
export const useRouteAirports = <Data = Airport[]>({
  originOrDestination,
  select,
}: {
  originOrDestination: OriginOrDestination;
  select?: (airports: Airport[]) => Data;
}) => {
  const isRoundTrip = useAppSelector(selectJourneyType) === "ROUND_TRIP";
  const queries = useAppSelector((state) => selectGetAirportsQuery(state, originOrDestination));
  const inverseQueries = useAppSelector((state) =>
    selectGetAirportsQuery(state, originOrDestination, true),
  );
  const main = useQueryWithExtensions(masterdataHooks, "getAirports", { queries }, OPTIONS);
  const inverseQuery = useQueryWithExtensions(
    masterdataHooks,
    "getAirports",
    { queries: inverseQueries },
    { ...OPTIONS, enabled: isRoundTrip },
  );
  /** An answer or a failure of an earlier round trip doesn't count for a one-way trip. */
  const inverse = isRoundTrip ? inverseQuery : undefined;
  useRecordedFailure("useRouteAirports>mainCall", main.error, queries);
  useRecordedFailure("useRouteAirports>inverseCall", inverse?.error ?? null, inverseQueries);

  const data = useMemo(() => {
    const airports = isRoundTrip
      ? listServedBothWays(main.data, inverseQuery.data)
      : (main.data ?? []);
    return (select ? select(airports) : airports) as Data;
  }, [isRoundTrip, main.data, inverseQuery.data, select]);

  return {
    data,
    error: main.error ?? inverse?.error ?? null,
    errorCode: main.errorCode ?? inverse?.errorCode,
    isLoading: main.isLoading || Boolean(inverse?.isLoading),
    isFetching: main.isFetching || Boolean(inverse?.isFetching),
    isRefetching: main.isRefetching || Boolean(inverse?.isRefetching),
    isManuallyRefetching: main.isManuallyRefetching || Boolean(inverse?.isManuallyRefetching),
    manuallyRefetch: () =>
      retryTogether([main, ...(inverse ? [inverse] : [])].filter(({ error }) => error)),
  };
};
