/*
 * Runs `handleDeepLink` with the real store against the sandbox, replacing only alerts and
 * navigation. It follows a link from waiting for signals, addresses, the network or another search
 * up to its outcome: a stored trip, an alert or a banner. The store and the signals are shared by
 * all tests and outlive each one, so the first has to stay first, and later ones count on what
 * earlier ones left or reset.
 */
import { waitFor } from "@testing-library/react-native";
import { Alert } from "react-native";
import { wait } from "@/common/wait";
import { remoteConfig } from "@/config/remoteConfig";
import { bookingsSlice, fetchBooking } from "@/features/bookings";
import { i18n, languageReady } from "@/i18n/i18n";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { setCrashCollectionEnabled } from "@/services/platform/records";
import { store } from "@/state/store";
import { systemSlice } from "@/state/system/systemSlice";
import { uiSlice } from "@/state/ui/uiSlice";
import { navigationRef } from "@/ui/navigation/navigationRef";
import { ensureAddresses } from "../configuration";
import { storedDataShown } from "../StoredDataGate";
import { handleDeepLink } from "./handleDeepLink";
import { screensReady } from "./screensReady";

type Sandbox = Awaited<ReturnType<typeof connectSandbox>>;
type Trip = Record<"name" | "bookingCode" | "lastName" | "departureDate", string>;

/** Its day has passed, so that no record's own time holds it. */
const booking = { bookingRef: "71999999", lastName: "Da Costa", deptDate: "2020-01-02" };
/**
 * Reads the store at each call, since a state object kept from before would not show later
 * changes.
 */
const getLoadingWindow = () => store.getState().ui.loadingPopUp;

/**
 * Turns a trip of the sandbox into the fields that a link carries.
 */
const getTrip = async (sandbox: Sandbox, name: string) => {
  const trips: Trip[] = await (await sandbox.control("GET", "/trips")).json();
  const trip = trips.find((one) => one.name === name);
  if (!trip) throw new Error(`The sandbox has no trip "${name}".`);
  return { bookingRef: trip.bookingCode, lastName: trip.lastName, deptDate: trip.departureDate };
};

// Returning the promise makes Jest wait for the texts, which the tests compare with the alerts and
// banners.
beforeAll(() => languageReady);
afterEach(() => jest.restoreAllMocks());

test("on a first start a link waits, in a window that can be closed, until it can ask a service", async () => {
  const sandbox = await connectSandbox();
  await setCrashCollectionEnabled(true);
  const alert = jest.spyOn(Alert, "alert").mockImplementation(() => {});
  jest.spyOn(navigationRef, "navigate").mockImplementation(() => {});
  // The answer names a passenger on purpose, so that the last check can tell whether the message
  // gets into the records.
  const body = { code: "RT_1001", message: "No booking for Ada Da Costa" };
  await sandbox.scriptAnswers({ path: "/api/booking", body });

  // Kept so that it can be given back below; until then there is no address to ask.
  const address = remoteConfig.getString("api_url");
  await sandbox.configure({ api_url: null });

  // No gate is drawn here, so the test settles the signal itself. The later tests settle neither
  // this one nor `screensReady`, and so come after this test.
  storedDataShown.settle();
  // Not awaited, because the link can't finish before the address is back.
  const handling = handleDeepLink({ booking }, "add_booking");
  const closableWindow = { visible: true, isCancelable: true };
  await waitFor(() => expect(getLoadingWindow()).toMatchObject(closableWindow));
  // Now the screens are ready too, and the missing address alone holds the link back.
  screensReady.settle();
  void ensureAddresses();
  expect(alert).not.toHaveBeenCalled();
  expect(await sandbox.takeRequests()).toEqual([]);

  await sandbox.configure({ api_url: address });
  await handling;
  expect(await sandbox.takeRequests()).toHaveLength(1);
  expect(alert).toHaveBeenCalledTimes(1);
  expect(getLoadingWindow().visible).toBe(false);

  const readRecords = async () => (await sandbox.control("GET", "/records")).text();
  // Records arrive some time after the link is done, so this asks until they are there.
  await waitFor(async () => expect(await readRecords()).toContain("handleDeepLink"));
  // Covers all that could identify the booking: both names, the code and the date.
  expect(await readRecords()).not.toMatch(/Ada|Costa|71999999|2020-01-02/);
});

test("a link whose answer tells that the trip is there already shows it without an alert", async () => {
  const sandbox = await connectSandbox();
  const alert = jest.spyOn(Alert, "alert").mockImplementation(() => {});
  const navigate = jest.spyOn(navigationRef, "navigate").mockImplementation(() => {});
  const trips: Trip[] = await (await sandbox.control("GET", "/trips")).json();
  const { bookingCode, lastName, departureDate } = trips[0] as Trip;
  const link = { bookingRef: bookingCode, lastName, deptDate: departureDate };
  // Stores the trip first, so that the second link meets one that is already there.
  await handleDeepLink({ booking: link }, "add_booking");
  const [stored] = store.getState().bookings.data;
  // Answers any code with the stored trip itself. The second link therefore asks for a code that
  // the app doesn't know, and only the answer shows that the trip is the same.
  const body = { code: "200", message: "", data: [stored?.bookingDetails] };
  await sandbox.scriptAnswers({ path: "/api/booking", body });
  // Forgets the navigation of the first link, so that the count below is the second one's alone.
  navigate.mockClear();

  await handleDeepLink({ booking: { ...link, bookingRef: "UNKNWN" } }, "add_booking");
  expect(store.getState().bookings.data).toEqual([stored]);
  expect(navigate).toHaveBeenCalledTimes(1);
  expect(alert).not.toHaveBeenCalled();
  expect(getLoadingWindow().visible).toBe(false);
  // The next test expects exactly one booking in the store, and real answers from the sandbox.
  store.dispatch(bookingsSlice.actions.reset());
  await sandbox.scriptAnswers();
});

test("whoever has closed the window stays where they are, and hears what became of the link", async () => {
  const sandbox = await connectSandbox();
  const alert = jest.spyOn(Alert, "alert").mockImplementation(() => {});
  const navigate = jest.spyOn(navigationRef, "navigate").mockImplementation(() => {});
  const { toggleLoadingIndicator } = uiSlice.actions;
  // Plays a passenger who closes the window as soon as that is possible. The dispatch calls this
  // listener again, so closing must also clear `isCancelable`, or the two would go on without end.
  const stopClosing = store.subscribe(() => {
    if (getLoadingWindow().isCancelable) store.dispatch(toggleLoadingIndicator({ visible: false }));
  });
  const found = await getTrip(sandbox, "family");
  // One after the other, as the banners below are compared in order: first the trip found, then
  // the unknown one.
  for (const wanted of [found, booking]) await handleDeepLink({ booking: wanted }, "add_booking");
  // A later test waits for a window that can be closed, which this listener would shut at once.
  stopClosing();

  expect(getLoadingWindow().visible).toBe(false);
  expect(navigate).not.toHaveBeenCalled();
  expect(alert).not.toHaveBeenCalled();
  expect(store.getState().bookings.data).toHaveLength(1);
  expect(store.getState().ui.pendingBannerNotifications).toEqual([
    { message: i18n.t("general:msg_booking_added"), isFailure: false },
    { message: i18n.t("general:booking_not_found"), isFailure: true },
  ]);
});

test("without a network links wait for it, then each adds its trip", async () => {
  const sandbox = await connectSandbox();
  const alert = jest.spyOn(Alert, "alert").mockImplementation(() => {});
  jest.spyOn(navigationRef, "navigate").mockImplementation(() => {});
  const { setNetworkState } = systemSlice.actions;
  // True means that there is no network.
  store.dispatch(setNetworkState(true));
  const countBookings = () => store.getState().bookings.data.length;
  // The trip of the previous test is still stored, so only the difference counts.
  const countBefore = countBookings();
  // Takes away earlier requests, so that the empty list below speaks of these links alone.
  await sandbox.takeRequests();

  // Both links start without waiting for each other, and neither can end until the network is
  // back.
  const additions = ["one-way", "connection"].map(async (name) =>
    handleDeepLink({ booking: await getTrip(sandbox, name) }, "add_booking"),
  );
  await waitFor(() => expect(getLoadingWindow()).toMatchObject({ isCancelable: true }));
  // Leaves time for a request that was sent too early to show up.
  await wait(50);
  expect(await sandbox.takeRequests()).toEqual([]);

  store.dispatch(setNetworkState(false));
  expect(await Promise.all(additions)).toEqual([true, true]);
  expect(countBookings()).toBe(countBefore + 2);
  expect(alert).not.toHaveBeenCalled();
  expect(getLoadingWindow().visible).toBe(false);
});

test("a link that comes during another search waits until that has ended", async () => {
  const sandbox = await connectSandbox();
  const alert = jest.spyOn(Alert, "alert").mockImplementation(() => {});
  jest.spyOn(navigationRef, "navigate").mockImplementation(() => {});
  store.dispatch(bookingsSlice.actions.reset());
  const { bookingRef, lastName, deptDate } = await getTrip(sandbox, "partner");
  const form = {
    bookingRef: { value: bookingRef },
    lastName: { value: lastName },
    deptDate: { value: deptDate },
  };
  const link = await getTrip(sandbox, "family");
  // Only the first request is slow, which is that of the search, so the link arrives while the
  // search is still under way.
  await sandbox.scriptAnswers({ path: "/api/booking", delayMs: 50, times: 1 });
  const search = store.dispatch(fetchBooking(form));
  expect(await handleDeepLink({ booking: link }, "add_booking")).toBe(true);
  // The link neither cancels the search nor takes its place: both trips end up in the store.
  expect((await search).meta.requestStatus).toBe("fulfilled");
  expect(store.getState().bookings.data).toHaveLength(2);
  expect(alert).not.toHaveBeenCalled();
  expect(getLoadingWindow().visible).toBe(false);
});

// The last column is the handler's result. False means that no usable answer came, and the same
// link may then be tried again; a login page counts as that, since its HTML is no booking answer.
// An unknown booking is an answer, so it gives true.
test.each([
  ["nobody answers", { drop: true }, "err_booking_retrieval_server_error", false],
  ["a network's login page answers", { body: "<h1>" }, "err_booking_retrieval_server_error", false],
  ["no booking is known", { body: { code: "RT_1001", message: "" } }, "booking_not_found", true],
])("when %s, the link says so", async (_case, answer, text, isAnswered) => {
  const sandbox = await connectSandbox();
  const alert = jest.spyOn(Alert, "alert").mockImplementation(() => {});
  jest.spyOn(navigationRef, "navigate").mockImplementation(() => {});
  await sandbox.scriptAnswers({ path: "/api/booking", ...answer });
  expect(await handleDeepLink({ booking }, "add_booking")).toBe(isAnswered);
  // The second argument of `Alert.alert` is the message, after the title.
  expect(alert.mock.calls[0]?.[1]).toBe(i18n.t(`general:${text}`));
});
