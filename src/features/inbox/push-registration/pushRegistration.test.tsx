/*
 * Runs the registration hook against a sandbox backend and checks which requests reach it. Each
 * test starts the hook over a store of made-up bookings, changes the store or plays a return to
 * the app, and then compares the recorded requests by their number of flights. Only the push token
 * and the error log are mocked at module level, so the request itself goes through the real client
 * code.
 */
import { act, renderHook, waitFor } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { AppState } from "react-native";
import { Provider } from "react-redux";
import { wait } from "@/common/wait";
import {
  bookingsSlice,
  fetchBookings,
  getFlightJourneys,
  removeBooking,
} from "@/features/bookings";
import { createBooking } from "@/features/bookings/testing/createBooking";
import { createBookingsStore } from "@/features/bookings/testing/createBookingsStore";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { logError } from "@/services/platform/logging";
import { marketingPush } from "@/services/platform/marketingPush";
import { useUpdatePushRegistration } from "./useUpdatePushRegistration";

// The rest of the logging module stays real; logError alone is replaced so that the tests can
// count and inspect its calls.
jest.mock("@/services/platform/logging", () => ({
  ...jest.requireActual("@/services/platform/logging"),
  logError: jest.fn(),
}));
jest.mock("@/services/platform/marketingPush", () => ({
  marketingPush: { getSystemToken: jest.fn() },
}));

const PATH = "/services/pushNotifications/registrations";

/** A booking whose flights leave late in the evening, east of here. */
const createTrip = (bookingRef: string, filekey: string, flights: number, tourOperator = "AMA") => {
  const booking = createBooking({ bookingRef, journeys: [Array(flights).fill(100)] });
  for (const journey of booking.bookingDetails.items[0]?.flightJourneys ?? []) {
    // The first reference has no tour operator and has to be passed over. With another operator
    // than AMA, or an empty file key, the trip's flights are left out of the registration.
    journey.bookingRefs = [{ reference: "other" }, { reference: filekey, tourOperator }];
    for (const segment of journey.segments) segment.departure = "2026-03-01T23:30:00+13:00";
  }
  return booking;
};

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
beforeAll(async () => {
  sandbox = await connectSandbox();
});
// The hook's own module state, the chain of registrations and the failure flag, isn't reset here
// and carries over from one test to the next.
beforeEach(async () => {
  jest.mocked(marketingPush.getSystemToken).mockResolvedValue("system-token");
  jest.mocked(logError).mockClear();
  await sandbox.control("POST", "/reset");
});

/**
 * The sandbox lists requests of all paths, so the others are filtered out.
 */
const getRegistrations = async () => {
  const requests: { at: string; path: string; body: { bookedFlightSegments: object[] } }[] = await (
    await sandbox.control("GET", "/requests")
  ).json();
  return requests.filter(({ path }) => path === PATH);
};
/**
 * Takes the flights of each request in order of arrival: (1, 3) means one request with one flight,
 * then one with three. The whole list is compared, so a surplus request fails too, but only if it
 * arrives before the lists match.
 */
const waitForRegistrations = (...flights: number[]) =>
  waitFor(async () => {
    const sent = (await getRegistrations()).map(({ body }) => body.bookedFlightSegments.length);
    expect(sent).toEqual(flights);
  });

const start = async (...trips: Parameters<typeof createBookingsStore>) => {
  const bookings = createBookingsStore(...trips);
  const { unmount } = await renderHook(useUpdatePushRegistration, {
    wrapper: ({ children }: PropsWithChildren) => (
      <Provider store={bookings.store}>{children}</Provider>
    ),
  });
  return { ...bookings, unmount };
};

test("registers all flights at the start and whenever their number changes", async () => {
  // The second trip has an empty file key, so just one flight is registered.
  const { dispatch } = await start(createTrip("1", "AAAAAA", 1), createTrip("2", "", 1));
  await waitForRegistrations(1);
  expect((await getRegistrations())[0]?.body).toEqual({
    pushToken: "system-token",
    devicePlatform: "android",
    bookedFlightSegments: [
      {
        pnrFilekey: "AAAAAA",
        carrierCode: "QV",
        flightNumber: "1504",
        departureDate: "2026-03-01",
        originAirport: "FRA",
        destinationAirport: "PMI",
      },
    ],
  });

  const { addBookingManually } = bookingsSlice.actions;
  // These three flights belong to another operator and are dropped. The list stays as it was, and
  // no request follows.
  await act(() => dispatch(addBookingManually(createTrip("3", "CCCCCC", 3, "OTHER"))));
  // Two flights join the one of the first trip, which makes 3. Removing that trip below leaves 2.
  await act(() => dispatch(addBookingManually(createTrip("4", "DDDDDD", 2))));
  await waitForRegistrations(1, 3);
  await act(() => dispatch(removeBooking("1")));
  await waitForRegistrations(1, 3, 2);
});

test("registers the new flight of a changed booking, and nothing when only the order changes", async () => {
  const [first, second] = [createTrip("1", "AAAAAA", 1), createTrip("2", "BBBBBB", 1)];
  const { dispatch, getRefs } = await start(first, second);
  await waitForRegistrations(2);

  // Same booking, same number of flights, but another flight number: comparing counts alone would
  // miss this change.
  const changed = createTrip("2", "BBBBBB", 1);
  Object.assign(getFlightJourneys(changed.bookingDetails)[0]?.segments[0] ?? {}, {
    flightNumber: "1506",
  });
  const meta = { archivedRefs: [], refreshed: [changed] };
  // Dispatched by hand in place of a real fetch; the changed booking travels in the action's meta.
  await act(() => dispatch({ type: fetchBookings.fulfilled.type, meta }));
  await waitForRegistrations(2, 2);
  expect((await getRegistrations())[1]?.body.bookedFlightSegments).toMatchObject([
    { flightNumber: "1504" },
    { flightNumber: "1506" },
  ]);

  const type = "bookings/refreshCheckInStatusOfBooking/fulfilled";
  await act(() => dispatch({ type, payload: first }));
  // Proves that the order really changed; otherwise the check below would mean nothing.
  expect(getRefs()).toEqual(["2", "1"]);
  // This removal is sure to send a request with one flight. Had the new order sent one as well,
  // the list would read 2, 2, 2, 1.
  await act(() => dispatch(removeBooking("1")));
  await waitForRegistrations(2, 2, 1);
});

test("a failed registration is repeated on the return to the app, a successful one isn't", async () => {
  await sandbox.scriptAnswers({ path: PATH, status: 503, times: 1 });
  await start(createTrip("1", "AAAAAA", 1));
  await waitFor(() => expect(logError).toHaveBeenCalledTimes(1));
  // Picks the newest focus listener, so that the test can play the return to the app by calling
  // it.
  const [, returnToApp] =
    jest.mocked(AppState.addEventListener).mock.calls.findLast(([event]) => event === "focus") ??
    [];
  returnToApp?.("active");
  // The first return clears the failure flag before it registers again, so this second one sends
  // nothing.
  returnToApp?.("active");
  await waitForRegistrations(1, 1);
  returnToApp?.("active");
  // The expected list is already complete, and waitFor would pass at once; the pause gives an
  // unwanted third request time to arrive.
  await wait(50);
  await waitForRegistrations(1, 1);
});

test("a slow registration isn't overtaken by the next one", async () => {
  await sandbox.scriptAnswers({ path: PATH, delayMs: 300, times: 1 });
  const { dispatch } = await start();
  // No bookings still means a registration, with an empty list. Only undefined, before the
  // segments are worked out, sends nothing.
  await waitForRegistrations(0);
  await act(() => dispatch(bookingsSlice.actions.addBookingManually(createTrip("1", "AAAAAA", 1))));
  await waitForRegistrations(0, 1);
  // The second request may leave only after the first answer, which takes 300 ms. The limit of 290
  // allows for small inaccuracies of the clocks.
  const [first = 0, second = 0] = (await getRegistrations()).map(({ at }) => Date.parse(at));
  expect(second - first).toBeGreaterThanOrEqual(290);
});

test("a failed registration is recorded without token and file keys", async () => {
  await sandbox.scriptAnswers({ path: PATH, status: 503, body: { message: "closed" } });
  await start(createTrip("1", "AAAAAA", 2));
  await waitFor(() => expect(logError).toHaveBeenCalledTimes(1));
  // The additional info is compared as a whole, so a token or file key in it would fail the test.
  // The flights appear only as their number.
  expect(logError).toHaveBeenCalledWith({
    functionName: "useUpdatePushRegistration/createPushNotificationRegistration",
    error: expect.objectContaining({ isAxiosError: true }),
    additionalInfo: { devicePlatform: "android", flights: 2 },
  });
});

test("without a system token nothing is sent", async () => {
  jest.mocked(marketingPush.getSystemToken).mockResolvedValue(undefined);
  await start();
  await waitFor(() => expect(logError).toHaveBeenCalledTimes(1));
  expect(jest.mocked(logError).mock.lastCall?.[0]).toMatchObject({
    functionName: "useUpdatePushRegistration/getCommonSubscribeParameters",
    error: new Error("Unable to retrieve system token"),
  });
  // After this error registerFlights returns without a request, so there is nothing left to wait
  // for.
  expect(await getRegistrations()).toEqual([]);
});
