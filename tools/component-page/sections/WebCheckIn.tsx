/*
 * Runs the app's own navigation inside the component page and offers a button for each chosen
 * sandbox trip. The trips are fetched when the section mounts. A press loads the booking into the
 * app's store and then navigates the embedded app to the check-in screen, so the buttons and the
 * embedded screens meet through the store and the navigation ref.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { fetchBooking } from "@/features/bookings";
import { handleUnhandledAction } from "@/navigation/handleUnhandledAction";
import { StackScreen } from "@/navigation/routeNames";
import { StackNavigation } from "@/navigation/StackNavigation";
import { useAppWindow } from "@/services/platform/appWindow";
import { useAppDispatch } from "@/state/hooks";
import { Button } from "@/ui/components/Button";
import { NavContainer } from "@/ui/navigation/NavContainer";
import { navigate } from "@/ui/navigation/navigationRef";
import { Specimen } from "../Specimen";

interface Trip {
  name: string;
  bookingCode: string;
  lastName: string;
  departureDate: string;
}

/**
 * Picks trips by name; the order of the buttons follows the response, not this list. A name the
 * sandbox does not return simply has no button.
 */
const names = ["web-check-in", "family", "united-states", "no-pass", "one-way"];

const useTrips = () => {
  const [trips, setTrips] = useState<Trip[]>([]);
  // The empty dependency list makes this run on mount and not on each render. Until the response
  // arrives the list is empty and no buttons show.
  useEffect(() => {
    void fetch("/sandbox/trips")
      .then((response) => response.json())
      .then(setTrips);
  }, []);
  return trips.filter(({ name }) => names.includes(name));
};

/** The app's own screens, so that what follows a check-in is seen as well. */
export const WebCheckIn = () => {
  const dispatch = useAppDispatch();
  // The embedded app gets the full height of the window, since inside a scrolling page it has no
  // height of its own to fill.
  const { height } = useAppWindow();

  const checkIn = async ({ bookingCode, lastName, departureDate }: Trip) => {
    // Awaited so that the request has settled before the check-in screen opens and looks for the
    // booking by its code.
    await dispatch(
      fetchBooking({
        lastName: { value: lastName },
        bookingRef: { value: bookingCode },
        deptDate: { value: departureDate },
      }),
    );
    navigate(StackScreen.LegacyOnlineCheckin, { bookingRef: bookingCode });
  };

  return (
    <Specimen state="adds a trip of the sandbox and opens its check-in">
      {useTrips().map((trip) => (
        <Button key={trip.name} label={trip.name} onPress={() => checkIn(trip)} />
      ))}
      <View style={{ height }} testID="app">
        <NavContainer onUnhandledAction={handleUnhandledAction}>
          <StackNavigation />
        </NavContainer>
      </View>
    </Specimen>
  );
};
