/*
 * Mounts the panel by itself inside the providers it needs, without the Home screen around it, and
 * checks its texts by the hours until the flights. A new store is made for each rendering, while
 * the query client is shared and emptied after each test. The last test plays a return to the app
 * by calling the collected app state listeners, with no action sent to the store.
 */
import { QueryClientProvider } from "@tanstack/react-query";
import { act, render, screen } from "@testing-library/react-native";
import { AppState } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { createBooking } from "@/features/bookings/testing/createBooking";
import { createCheckInStore } from "@/features/check-in/testing/createCheckInStore";
import { i18n, languageReady } from "@/i18n/i18n";
import { queryClient } from "@/services/backend/queryClient";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { ActionSheetProvider } from "@/services/platform/actionSheet";
import { NavContainer } from "@/ui/navigation/NavContainer";
import { UpcomingFlightPanel } from "./UpcomingFlightPanel";

/**
 * One sixtieth of an hour, the unit in which `open` takes its numbers.
 */
const MINUTES = 1 / 60;
const HOUR = 3_600_000;

beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
  await connectSandbox();
});
// The last test replaces both the clock and a method of `AppState`; left in place, they would
// reach into whatever runs next.
afterEach(() => {
  queryClient.clear();
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/**
 * In a test nothing measures the screen, and the safe area provider holds back its children until
 * it has measurements, so they are given from the start.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 412, height: 915 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** With the hours until each flight of a booking; every flight takes two. */
const open = (...hours: number[]) => openBooking(createBooking({ journeys: [hours] }));

/**
 * The panel reads the store and can navigate, so it gets both here. `render` is returned for the
 * caller to await.
 */
const openBooking = (booking: ReturnType<typeof createBooking>) =>
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={createCheckInStore(booking)}>
        <QueryClientProvider client={queryClient}>
          <ActionSheetProvider>
            <NavContainer>
              <UpcomingFlightPanel />
            </NavContainer>
          </ActionSheetProvider>
        </QueryClientProvider>
      </Provider>
    </SafeAreaProvider>,
  );

const COUNTDOWN = "Hours";
/**
 * Matches the start of the line, whichever gate or substitute text follows.
 */
const CARD = /^Gate: /;
const CONTACT = "Enter contact details";

// At 49 hours and one minute there is still a countdown, at 48 hours and 59 minutes there are
// cards. The contact button disappears in the same way between 25:01 and 24:59. A flight at -1
// lands in an hour and so carries no banner yet.
test.each([
  [[49 + MINUTES], [COUNTDOWN], [CARD]],
  [[49 - MINUTES], [CARD, CONTACT], [COUNTDOWN]],
  [[25 + MINUTES], [CARD, CONTACT], []],
  [[25 - MINUTES], [CARD], [CONTACT]],
  [[-1], [CARD], [COUNTDOWN, "Flight is landed"]],
])("flights in %j hours show %j and not %j", async (hours, shown, missing) => {
  await open(...hours);
  const hidden = { includeHiddenElements: true };
  for (const text of shown) {
    // Waits until the cards have been loaded, which the check for missing texts below relies on.
    expect((await screen.findAllByText(text, hidden)).length).toBeGreaterThan(0);
  }
  for (const text of missing) expect(screen.queryByText(text, hidden)).toBeNull();
});

test.each([
  ["has landed", undefined, 1],
  ["was cancelled", "CNL", 0],
])("another flight that %s says so", async (_case, operationalState, banners) => {
  // Without a layout the list draws nothing that stands before the current flight.
  const booking = createBooking({ journeys: [[-1, -5, 5]] });
  // This is the flight at -5, which ended three hours ago; the ones at -1 and 5 have not landed.
  // Any banner found therefore belongs to it.
  const leg = booking.bookingDetails.items[0]?.flightJourneys?.[0]?.segments[1]?.legs[0];
  Object.assign(leg ?? {}, { operationalState });
  await openBooking(booking);
  const hidden = { includeHiddenElements: true };
  expect(await screen.findAllByText(CARD, hidden)).toHaveLength(3);
  expect(screen.queryAllByText("Flight is landed", hidden)).toHaveLength(banners);
  // The two banners exclude each other: a cancelled flight isn't called landed, although its time
  // has passed.
  expect(screen.queryAllByText("Cancelled", hidden)).toHaveLength(1 - banners);
});

test("whoever comes back after the landing is welcomed, though nothing has been refreshed", async () => {
  const listeners: ((state: never) => void)[] = [];
  // Has to be in place before the panel is rendered, or listeners registered on mount would miss
  // the array. The returned `remove` is there for effects that clean up after themselves.
  jest.spyOn(AppState, "addEventListener").mockImplementation((_event, listener) => {
    listeners.push(listener);
    return { remove: () => {} };
  });
  await open(-1);
  await screen.findByText(CARD);

  // Moved after the card has appeared, so loading ran on real timers. The landing was one hour
  // ahead and is now one hour past.
  jest.useFakeTimers({ now: Date.now() + 2 * HOUR });
  // The app goes to the background first, so that "active" is a change of state. `act` lets the
  // resulting updates finish before the text is looked up.
  await act(async () => {
    for (const state of ["background", "active"]) {
      for (const listener of listeners) listener(state as never);
    }
  });
  expect(screen.getByText("Welcome to Palma")).toBeOnTheScreen();
});
