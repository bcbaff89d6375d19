/*
 * Lets the user choose the fare of the outbound flight and decides how the search goes on. A
 * one-way journey leads to the summary, while any other journey type leads to the list of inbound
 * flights.
 */
import { StackScreen } from "@/navigation/routeNames";
import {
  AnalyticsScreen,
  commonFlightSearchAnalyticsScreenData,
} from "@/services/platform/analytics";
import { useAppSelector } from "@/state/hooks";
import { useSetAnalyticsScreen } from "@/ui/components/tracking";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { FlightPosition } from "../FlightPosition";
import { selectJourneyType } from "../selectors/selectors";
import { FlightSearchTariffSelect } from "./FlightSearchTariffSelect";
import { useOpenSummary } from "./useOpenSummary";

export const FlightSearchTariffSelectionOutbound = () => {
  useSetAnalyticsScreen(
    AnalyticsScreen.TariffSelectionOutbound,
    commonFlightSearchAnalyticsScreenData,
  );
  const isOneWay = useAppSelector(selectJourneyType) === "ONE_WAY";
  const { navigate } = useAppNavigation();
  // Called for return journeys too, because hooks must run in the same order on each render; the
  // choice between the two callbacks is made below.
  const openSummary = useOpenSummary("outbound>handleTariffSelection>ensureOAuthUser");

  return (
    <FlightSearchTariffSelect
      flightPosition={FlightPosition.outbound}
      onTariffSelected={
        isOneWay ? openSummary : () => navigate(StackScreen.FlightSearchResultInbound)
      }
    />
  );
};
