/*
 * Sends the analytics of the airport search screen. An effect reports the text searched for, and
 * the returned function reports the airport chosen from the list. Both derive their category from
 * whether the list is a preselection and whether nearby airports are known, and both send the same
 * modal event. The effect holds back until the tracking context carries the name this hook sets
 * itself, so it needs a later render with that name.
 */
import { useEffect, useRef } from "react";
import type { Airport } from "@/services/backend/master-data/records";
import {
  AnalyticsAction,
  AnalyticsEvent,
  AnalyticsParam,
  AnalyticsScreen,
  commonFlightSearchAnalyticsScreenData,
} from "@/services/platform/analytics";
import { useAppSelector } from "@/state/hooks";
import { selectInstallationId } from "@/state/system/selectors";
import { useAnalyticsScreenContext, useSetAnalyticsScreen } from "@/ui/components/tracking";

interface AirportSearchState {
  isDestination: boolean;
  searchText: string;
  isPreselection: boolean;
  hasNearbyAirports: boolean;
}

/** Reports what is searched for; the result reports a choice. */
export const useAirportSearchLog = ({
  isDestination,
  searchText,
  isPreselection,
  hasNearbyAirports,
}: AirportSearchState) => {
  const { screenName, log } = useAnalyticsScreenContext();
  const installationId = useAppSelector(selectInstallationId);
  // Undefined differs even from the empty text, so a screen opened with nothing typed is reported
  // too.
  const reportedText = useRef<string>(undefined);
  const ownName = AnalyticsScreen[isDestination ? "AirportDestination" : "AirportOrigin"];
  useSetAnalyticsScreen(ownName, commonFlightSearchAnalyticsScreenData);

  const logModal = (category: string | undefined, action: AnalyticsAction, otherParams: object) =>
    log({ event: AnalyticsEvent.Modal, category, action, otherParams });

  // Without a dependency list this runs after each render; the comparison with the ref is what
  // limits it to one event per change of the text.
  useEffect(() => {
    // Until the screen has its name, the event would count for the one before it.
    if (screenName !== ownName || reportedText.current === searchText) return;
    reportedText.current = searchText;
    const preselected = hasNearbyAirports ? "location_based_airport_empty" : undefined;
    logModal(isPreselection ? preselected : "search_airport_empty", AnalyticsAction.Show, {
      [AnalyticsParam.SearchQuery]: searchText,
    });
  });

  return ({ id }: Airport) => {
    const preselected = hasNearbyAirports ? "location_based_airport" : "pre_selected_airport";
    const client = { [AnalyticsParam.ClientId]: installationId };
    logModal(isPreselection ? preselected : "search_based_airport", AnalyticsAction.Select, {
      [AnalyticsParam.Origin]: id,
      ...client,
    });
    // A choice after typing sends two events, the airport and then the text that led to it; a
    // choice with nothing typed sends only the first.
    if (!searchText) return;
    logModal("search_bar", AnalyticsAction.SearchInput, {
      [AnalyticsParam.Value]: searchText,
      ...client,
    });
  };
};
