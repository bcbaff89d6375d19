/*
 * Decides which airports the search list shows. Candidates come from the top destinations or the
 * nearby airports, with a fixed list behind each, and are narrowed to those in the given list.
 * With typed text, or when no candidate is left, the whole translated list goes through the text
 * filter instead.
 */
import { useMemo } from "react";
import { useTranslation } from "react-i18next";
import type { Airport } from "@/services/backend/master-data/records";
import { useAppSelector } from "@/state/hooks";
import { filterAirports, translateAirport } from "../airports/airportRules";
import { GERMAN_AIRPORTS, RECOMMENDED_DESINATIONS } from "../constants";
import { selectTopDestinationIds } from "../selectors/selectors";

interface AirportsRequest {
  airports: Airport[];
  searchText: string;
  isDestination: boolean;
  nearbyIds: string[];
}

/** The airports to choose from; while nothing is typed only a few likely ones, if they are served. */
export const useOfferedAirports = ({
  airports,
  searchText,
  isDestination,
  nearbyIds,
}: AirportsRequest) => {
  const { t } = useTranslation();
  const topDestinationIds = useAppSelector(selectTopDestinationIds);
  const [knownIds, otherIds] = isDestination
    ? [topDestinationIds, RECOMMENDED_DESINATIONS]
    : [nearbyIds, GERMAN_AIRPORTS];
  // The fixed list replaces an empty one and never tops it up: a single nearby airport is offered
  // alone.
  const likelyIds = knownIds.length > 0 ? knownIds : otherIds;
  // Kept apart from the filtering, so that typing doesn't translate every airport again.
  const translatedAirports = useMemo(() => airports.map(translateAirport(t)), [airports, t]);

  return useMemo(() => {
    // The result keeps the order of the airport list, not that of the likely codes.
    const likelyAirports = translatedAirports.filter(({ id }) => likelyIds.includes(id));
    const isPreselection = !searchText && likelyAirports.length > 0;
    return {
      isPreselection,
      offeredAirports: isPreselection
        ? likelyAirports
        : filterAirports(translatedAirports, searchText),
    };
  }, [translatedAirports, searchText, likelyIds]);
};
