/*
 * Renders the button that leads into the search flow. A tap logs the start, clears the airports
 * and flight data of the previous search in the store, and then opens the search modal at the
 * choice of the origin.
 */
import type { ComponentProps } from "react";
import { useTranslation } from "react-i18next";
import { ModalScreen, StackScreen } from "@/navigation/routeNames";
import { AnalyticsAction, AnalyticsEvent, ButtonName } from "@/services/platform/analytics";
import { useAppDispatch } from "@/state/hooks";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { useAnalyticsScreenContext } from "@/ui/components/tracking";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { flightSearchSlice } from "../state/flightSearchSlice";

/**
 * Callers can't pass the props that make this the search button, nor any icons; the rest goes
 * through to the underlying button.
 */
type FlightSearchButtonProps = Omit<
  ComponentProps<typeof ButtonWithClickLogging>,
  "name" | "label" | "onPress" | "leftIcon" | "rightIcon"
>;

/** Starts a new search; trip type and travellers stay as they were last chosen. */
export const FlightSearchButton = ({ type = "primary", ...props }: FlightSearchButtonProps) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { log } = useAnalyticsScreenContext();

  const startSearch = () => {
    log({
      event: AnalyticsEvent.Widget,
      category: "initiate_flight_search",
      action: AnalyticsAction.Open,
    });
    // Must come before navigate, so that the origin screen doesn't open with the airports of the
    // search before.
    dispatch(flightSearchSlice.actions.resetSelectedAirportsAndFlightData());
    navigate(ModalScreen.FlightSearchAndBook, {
      screen: StackScreen.FlightSearchOrigin,
      params: {},
    });
  };

  return (
    <ButtonWithClickLogging
      {...props}
      type={type}
      name={ButtonName.BOOK_FLIGHT}
      label={t(`routes:${StackScreen.FlightSearchLegacyBookWebview}`)}
      onPress={startSearch}
    />
  );
};
