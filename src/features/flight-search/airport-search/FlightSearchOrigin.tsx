/*
 * Puts the chosen airport into the store as the only origin and then goes on to the next step.
 */
import { StackScreen } from "@/navigation/routeNames";
import { useAppDispatch } from "@/state/hooks";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { flightSearchSlice } from "../state/flightSearchSlice";
import { AirportSearch } from "./AirportSearch";

export const FlightSearchOrigin = ({
  route,
}: {
  route: AppRoute<typeof StackScreen.FlightSearchOrigin>;
}) => {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();

  return (
    <AirportSearch
      onSelect={({ id }) => {
        dispatch(flightSearchSlice.actions.updateSelectedData({ origins: [id] }));
        // The destination is the usual next step. With skipDestination set the days follow at
        // once; missing params count as not set.
        navigate(
          route.params?.skipDestination
            ? StackScreen.FlightSearchDate
            : StackScreen.FlightSearchDestination,
        );
      }}
    />
  );
};
