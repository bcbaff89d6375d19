/*
 * Lets the user choose the fare of the return flight, the last choice of the search. It reports
 * the screen to analytics and hands the shared fare list a callback that opens the summary once
 * the fare is stored.
 */
import {
  AnalyticsScreen,
  commonFlightSearchAnalyticsScreenData,
} from "@/services/platform/analytics";
import { useSetAnalyticsScreen } from "@/ui/components/tracking";
import { FlightPosition } from "../FlightPosition";
import { FlightSearchTariffSelect } from "./FlightSearchTariffSelect";
import { useOpenSummary } from "./useOpenSummary";

export const FlightSearchTariffSelectionInbound = () => {
  useSetAnalyticsScreen(
    AnalyticsScreen.TariffSelectionInbound,
    commonFlightSearchAnalyticsScreenData,
  );
  const openSummary = useOpenSummary("inbound>handleTariffSelection>ensureOAuthUser");

  return (
    <FlightSearchTariffSelect
      flightPosition={FlightPosition.inbound}
      onTariffSelected={openSummary}
    />
  );
};
