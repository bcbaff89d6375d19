/*
 * Runs the whole start of the app against a sandbox backend and the real store, with the device's
 * services mocked. The tests look at what the start leaves behind: recorded failures, loaded data
 * and the listeners it has registered. As many steps aren't awaited by the start, results are
 * mostly awaited with waitFor. The store is shared, so state passes from one test to the next.
 */
import { waitFor } from "@testing-library/react-native";
import { AppState } from "react-native";
import { bookingsSlice, fetchBooking, fetchBookings } from "@/features/bookings";
import { i18n, languageReady } from "@/i18n/i18n";
import { handleInitialOAuth } from "@/services/backend/guest-account/handleInitialOAuth";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { deviceMessaging } from "@/services/platform/deviceMessaging";
import { logError } from "@/services/platform/logging";
import { marketingPush } from "@/services/platform/marketingPush";
import { subscribeToNetwork } from "@/services/platform/network";
import { store } from "@/state/store";
import { systemSlice } from "@/state/system/systemSlice";
import { servicesAddressed } from "./configuration";
import { runInitialisation } from "./runInitialisation";

jest.mock("@/services/platform/logging", () => ({
  ...jest.requireActual("@/services/platform/logging"),
  logError: jest.fn(),
}));

jest.mock("@/services/platform/deviceMessaging", () => ({
  deviceMessaging: {
    register: async () => {},
    getToken: async () => "token",
    subscribe: jest.fn(),
  },
}));

/**
 * One folder that the start has to delete and one that it has to leave. Jest lifts its mocks above
 * the imports and lets their factories use outer variables only if the names begin with "mock".
 */
const mockFolders = new Set(["cache/ImageManipulator", "cache/other"]);
jest.mock("expo-file-system", () => ({
  ...jest.requireActual("expo-file-system"),
  Paths: { cache: "cache" },
  // A plain function can be called with new, which then yields the returned object; an arrow
  // function couldn't.
  Directory: function Directory(...path: string[]) {
    const mockUri = path.join("/");
    return { exists: mockFolders.has(mockUri), delete: () => mockFolders.delete(mockUri) };
  },
}));

jest.mock("@/services/platform/network", () => ({ subscribeToNetwork: jest.fn() }));

// Runs the real sign-in unless a test replaces its answer.
jest.mock("@/services/backend/guest-account/handleInitialOAuth", () => {
  const actual = jest.requireActual("@/services/backend/guest-account/handleInitialOAuth");
  return { handleInitialOAuth: jest.fn(actual.handleInitialOAuth) };
});

const { setNetworkState } = systemSlice.actions;
const getTariffs = () => store.getState().system.availableTariffs;
/**
 * Other modules may log failures of their own, so only names with the start's prefix count.
 */
const failedSteps = () =>
  jest
    .mocked(logError)
    .mock.calls.map(([{ functionName }]) => functionName)
    .filter((name) => name.startsWith("init>"));

test("a start without a network records what fails and makes up for it later", async () => {
  await languageReady;
  const sandbox = await connectSandbox();
  await sandbox.scriptAnswers({ path: "/", drop: true });
  // True stands for being offline: the tariffs come once false is dispatched further down.
  store.dispatch(setNetworkState(true));
  // The fourth step of the start waits for this promise, and all later ones would wait with it.
  servicesAddressed.settle();
  // A search that stays pending, to show that the start's clearing of bookings leaves its flag
  // alone.
  const runningSearch = fetchBooking.pending("search", {
    lastName: {},
    bookingRef: {},
    deptDate: {},
  });
  store.dispatch(runningSearch);

  // Never resolves, like a question that nobody answers; the start has to reach its end all the
  // same.
  const askForConsent = jest.fn(() => new Promise<void>(() => {}));
  await runInitialisation(askForConsent);
  expect(askForConsent).toHaveBeenCalledTimes(1);
  // Strips of a passport's picture, from an app that was closed while it read.
  expect([...mockFolders]).toEqual(["cache/other"]);
  // The sign-in isn't awaited, so its failure may come after the start has returned. The names are
  // sorted because their order is open.
  await waitFor(() =>
    expect(failedSteps().sort()).toEqual([
      "init>asyncStuff>asyncSystemActions.checkTariffs",
      "init>setupAppServices>handleInitialOAuth",
    ]),
  );
  expect(getTariffs()).toBeUndefined();
  expect(store.getState().bookings.isFetchingSingle).toBe(true);

  await sandbox.scriptAnswers();
  // The return of the network alone has to bring the tariffs; the start isn't run again.
  store.dispatch(setNetworkState(false));
  await waitFor(() => expect(getTariffs()).toBeDefined());
});

test("nothing waits for a silent identity pool", async () => {
  // If the start awaited the sign-in, this promise would hold it forever and the test would time
  // out.
  jest.mocked(handleInitialOAuth).mockReturnValueOnce(new Promise(() => {}));

  await expect(runInitialisation(async () => {})).resolves.toBeUndefined();
});

test("messages reach the inbox when they come, on return to the app and with the network", async () => {
  const sandbox = await connectSandbox();
  const listenToState = jest.spyOn(AppState, "addEventListener");
  const getTitles = () => store.getState().inbox.entries.map(({ title }) => title);
  await runInitialisation(async () => {});
  expect(await marketingPush.isPushEnabled()).toBe(true);

  // The last calls belong to the start above; earlier tests have run the start and registered
  // handlers, too.
  const [onMessage] = jest.mocked(deviceMessaging.subscribe).mock.lastCall ?? [];
  const [, onState] = listenToState.mock.lastCall ?? [];
  const [onNetwork] = jest.mocked(subscribeToNetwork).mock.lastCall ?? [];
  const moments = {
    "while the app is open": () => onMessage?.(),
    "in the background": () => onState?.("active"),
    "without a network": () => {
      // The listener takes the network as connected at first, so only a loss followed by a return
      // loads the inbox.
      onNetwork?.(false);
      onNetwork?.(true);
    },
  };
  for (const [title, passMoment] of Object.entries(moments)) {
    await sandbox.control("POST", "/push", { title, body: "Now B42" });
    // Shows that the message isn't there by itself, so that it must be the moment below that loads
    // it.
    expect(getTitles()).not.toContain(title);
    passMoment();
    await waitFor(() => expect(getTitles()).toContain(title));
  }
});

test("bookings name cities in a newly chosen language, also when a refresh in the old one runs", async () => {
  await i18n.changeLanguage("en-GB");
  const sandbox = await connectSandbox();
  await runInitialisation(async () => {});
  store.dispatch(bookingsSlice.actions.reset());
  const trips: Record<string, string>[] = await (await sandbox.control("GET", "/trips")).json();
  const trip = trips.find(({ name }) => name === "partner");
  const form = {
    lastName: { value: trip?.lastName },
    bookingRef: { value: trip?.bookingCode },
    deptDate: { value: trip?.departureDate },
  };
  await store.dispatch(fetchBooking(form));
  const getBookings = () => JSON.stringify(store.getState().bookings.data);
  expect(getBookings()).toContain("Vienna");

  // Not awaited, so the refresh is still under way when the language changes. The start's listener
  // waits for its end before it asks again, so the German answer comes last.
  void store.dispatch(fetchBookings());
  await i18n.changeLanguage("de-DE");
  await waitFor(() => expect(getBookings()).toContain("Wien"));
  expect(getBookings()).not.toContain("Vienna");
});
