import { useCallback } from "react";
import { StackScreen } from "@/navigation/routeNames";
import {
  AnalyticsScreen,
  commonFlightSearchAnalyticsScreenData,
} from "@/services/platform/analytics";
import { useSetAnalyticsScreen } from "@/ui/components/tracking";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { FlightPosition } from "../FlightPosition";
import { FlightSearchResults } from "./FlightSearchResults";

export const FlightSearchResultInbound = () => {
  const { navigate } = useAppNavigation();
  useSetAnalyticsScreen(
    AnalyticsScreen.SearchResultDestination,
    commonFlightSearchAnalyticsScreenData,
  );
  const showFares = useCallback(
    () => navigate(StackScreen.FlightSearchTariffSelectionInbound),
    [navigate],
  );
  return (
    <FlightSearchResults flightPosition={FlightPosition.inbound} onFlightSelected={showFares} />
  );
};
