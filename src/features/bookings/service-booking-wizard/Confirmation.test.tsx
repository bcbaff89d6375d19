/*
 * Confirms a trip that can't be added and reads the reason from the alert in the store, once for a
 * booking that is stored already and once for a request that fails.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { i18n, languageReady } from "@/i18n/i18n";
import { renderScreen } from "@/ui/navigation/testing/renderScreen";
import { connectTrips } from "../testing/connectTrips";
import { createBooking } from "../testing/createBooking";
import { createBookingsStore } from "../testing/createBookingsStore";
import { Confirmation } from "./Confirmation";

test.each([
  ["is stored already", "71000001", /^You already have retrieved this booking/],
  ["can't be asked for", "71000002", /issue contacting the server/],
])("says why a trip that %s isn't added", async (_case, bookingReference, message) => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
  const sandbox = await connectTrips();
  // Requests to this path are dropped in both cases, so the stored booking has to be recognised
  // without an answer from there.
  await sandbox.scriptAnswers({ path: "/api/serviceBooking", drop: true });
  const { store, getState } = createBookingsStore(createBooking({ bookingRef: "71000001" }));
  const trip = { language: "en", tourOperator: "SOL", flights: [], pax: [] };
  const serviceBooking = { ...trip, bookingReference, departure: "2999-01-01", lastName: "Falk" };
  await renderScreen(store, <Confirmation serviceBooking={serviceBooking} onBack={() => {}} />);
  await fireEvent.press(screen.getByRole("button", { name: "Yes" }));
  // The alert is posted only after the thunk has ended, hence the wait.
  await waitFor(() => expect(getState().ui.alert?.message).toMatch(message));
});
