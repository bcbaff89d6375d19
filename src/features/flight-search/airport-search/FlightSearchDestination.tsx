/*
 * Puts the chosen airport into the store as the only destination and then opens the choice of
 * days.
 */
import { StackScreen } from "@/navigation/routeNames";
import { useAppDispatch } from "@/state/hooks";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { flightSearchSlice } from "../state/flightSearchSlice";
import { AirportSearch } from "./AirportSearch";

export const FlightSearchDestination = () => {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();

  return (
    <AirportSearch
      isDestination
      onSelect={({ id }) => {
        // Stored before navigating, so the next screen finds the destination already there.
        dispatch(flightSearchSlice.actions.updateSelectedData({ destinations: [id] }));
        navigate(StackScreen.FlightSearchDate);
      }}
    />
  );
};
