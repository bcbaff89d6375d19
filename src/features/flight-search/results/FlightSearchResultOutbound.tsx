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

export const FlightSearchResultOutbound = () => {
  const { navigate } = useAppNavigation();
  useSetAnalyticsScreen(
    AnalyticsScreen.SearchResultDeparture,
    commonFlightSearchAnalyticsScreenData,
  );
  const showFares = useCallback(
    () => navigate(StackScreen.FlightSearchTariffSelectionOutbound),
    [navigate],
  );
  return (
    <FlightSearchResults flightPosition={FlightPosition.outbound} onFlightSelected={showFares} />
  );
};
