/*
 * Checks that a component which throws while it is drawn leaves its surroundings alone and is
 * drawn again once the store has what it needs. The same component stands in a screen wrapper and
 * in a background boundary, beside a plain text that must survive both failures.
 */
import { act, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { Provider } from "react-redux";
import { bookingsSlice } from "@/features/bookings";
import { languageReady } from "@/i18n/i18n";
import { createAppStore } from "@/state/createAppStore";
import { useAppSelector } from "@/state/hooks";
import { BackgroundBoundary } from "@/ui/components/DrawingBoundary";
import { drawWhenLoaded } from "@/ui/navigation/drawWhenLoaded";

beforeAll(() => languageReady);
// React reports errors caught by a boundary on the console, which would fill the test output.
beforeEach(() => jest.spyOn(console, "error").mockReturnValue());
afterEach(() => jest.restoreAllMocks());

const FirstBooking = ({ of: part }: { of: string }) => {
  const booking = useAppSelector(({ bookings }) => bookings.data[0]);
  if (!booking) throw new Error("No booking");
  return <Text>{`${part}: ${booking.bookingRef}`}</Text>;
};

test("what failed leaves the rest alone and comes back with other data", async () => {
  const { store } = createAppStore();
  await render(
    <Provider store={store}>
      <Text>header</Text>
      {drawWhenLoaded({ children: <FirstBooking of="screen" /> })}
      <BackgroundBoundary>
        <FirstBooking of="background" />
      </BackgroundBoundary>
    </Provider>,
  );
  expect(screen.getByText("header")).toBeOnTheScreen();
  // Two parts have failed, but only one notice may be drawn.
  expect(screen.getAllByText("Something went wrong")).toHaveLength(1);

  const booking = { bookingRef: "71000001", flightDate: "2025-01-01" };
  // The booking becomes data[0], so the component no longer throws. The test doesn't render anew:
  // the recovery has to come from the store change alone.
  await act(() => store.dispatch(bookingsSlice.actions.addBookingManually(booking)));
  expect(screen.getByText("screen: 71000001")).toBeOnTheScreen();
  expect(screen.getByText("background: 71000001")).toBeOnTheScreen();
  expect(screen.queryByText("Something went wrong")).toBeNull();
});
