/*
 * Runs the last step of the check-in against a scripted backend and checks what is sent, what is
 * shown and where the buttons lead. A test puts a delivery into the query cache, scripts the
 * answers, opens the step and then compares the texts on the screen with the recorded requests.
 * The backend and the query cache are shared by all tests, so both are emptied after each one.
 */
import { act, cleanup, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { wait } from "@/common/wait";
import { bookingsSlice, fetchBookings } from "@/features/bookings";
import { createBooking } from "@/features/bookings/testing/createBooking";
import { i18n, languageReady } from "@/i18n/i18n";
import { deliveryHooks } from "@/services/backend/delivery/deliveryApi";
import type { DeliverableFlightItem } from "@/services/backend/delivery/itemRecords";
import type { Delivery } from "@/services/backend/delivery/records";
import { queryClient } from "@/services/backend/queryClient";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { createDelivery, createDeliveryPax } from "@/services/backend/testing/createDelivery";
import { showNotice } from "@/services/platform/notice";
import type { AppDispatch } from "@/state/RootState";
import { navigate, navigationRef } from "@/ui/navigation/navigationRef";
import type { RecordedRequest } from "../../../../sandbox";
import { createCheckInStore } from "../testing/createCheckInStore";
import { getOpenRoute, openCheckInStep } from "../testing/openCheckInStep";
import { OnlineCheckInSuccessScreen } from "./OnlineCheckInSuccessScreen";

// A fixed token spares the tests a sign-in, whose requests would only get in the way.
jest.mock("@/services/backend/guest-account/getValidAccessToken", () => ({
  getValidAccessToken: async () => "guest-token",
}));
// Notices don't become part of the rendered tree here, so the tests look at the calls of this
// mock.
jest.mock("@/services/platform/notice", () => ({ showNotice: jest.fn() }));

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
// The tests find texts and buttons by their English wording, so the language has to be settled
// before the first render.
beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
  sandbox = await connectSandbox();
});
// The screen is unmounted first, so that it can't react to the emptied cache with new requests.
// Taking the recorded requests last keeps them out of the next test's count.
afterEach(async () => {
  await cleanup();
  queryClient.clear();
  await sandbox.takeRequests();
});

const ann = createDeliveryPax(1);
/**
 * Ben is on the booking but not chosen for the check-in, so his open item must not be sent unless
 * a test selects him.
 */
const ben = createDeliveryPax(2, { firstName: "Ben", selected: false });

const createItem = (
  id: string,
  paxId: string,
  acceptanceState: DeliverableFlightItem["acceptanceState"] = "NOT_ACCEPTED",
): DeliverableFlightItem => ({
  id,
  paxId,
  acceptanceState,
  deliverableFlightId: "flight",
  deliverableSegments: [],
  recordLocator: "ABCDEF",
});

/**
 * Of these three items only "out" is to be accepted: "back" is done already and "other" belongs to
 * Ben, who isn't selected.
 */
const open = createDelivery({
  pax: [ann, ben],
  items: [
    createItem("out", ann.id),
    createItem("back", ann.id, "ACCEPTED"),
    createItem("other", ben.id),
  ],
});
const accepted: Delivery = {
  ...open,
  items: open.items.map((item) => ({ ...item, acceptanceState: "ACCEPTED" })),
};

const PASSES = "more>boarding-passes";
const Passes = () => null;

const path = "/services/deliveries";
const loading = { method: "GET", path };
const accepting = { method: "POST", path };
type Answer = Parameters<typeof sandbox.scriptAnswers>[0];

/** With the delivery as the earlier steps have left it in the cache. */
const openResultWith = async (
  store: ReturnType<typeof createCheckInStore>,
  cached: Delivery,
  ...answers: Answer[]
) => {
  // The answers of a test stand before the two defaults, an empty acceptance and a delivery in
  // which everybody is accepted. A test therefore scripts only what differs from a smooth
  // check-in.
  await sandbox.scriptAnswers(
    ...answers,
    { ...accepting, body: [] },
    { ...loading, body: accepted },
  );
  // Path, parameters and queries together make up the cache key. If they differed from those of
  // the screen's own query, the delivery set here would not be found.
  const config = { params: { deliveryId: open.id }, queries: { checkAcceptanceCriteria: true } };
  const key = deliveryHooks.getKeyByPath("get", "/deliveries/:deliveryId", config);
  queryClient.setQueryData(key, cached);
  return openCheckInStep({
    steps: { "online-check-in>success": OnlineCheckInSuccessScreen },
    modals: { [PASSES]: Passes },
    deliveryId: open.id,
    store,
  });
};
const openResult = (cached: Delivery, ...answers: Answer[]) =>
  openResultWith(createCheckInStore(), cached, ...answers);

/** Those of the check-in itself: the refresh of an earlier test's bookings may still be going on. */
const takeCalls = async () =>
  (await sandbox.takeRequests())
    .filter((request) => request.path.startsWith(path))
    .map(({ method, body }) => (method === "POST" ? body : method));
/**
 * Lets 600 ms pass, so that the next press on the same button isn't taken for a double tap.
 */
const waitOutDoubleTap = () => act(() => wait(600));
const untilTheTestEnds = { timeout: 25_000 };
const findButton = (name: string) => screen.findByRole("button", { name });

// Covers the plain case: one POST with "out" alone, followed by one GET that loads the outcome.
test("accepts what is open of the chosen passengers, once, and ends the check-in", async () => {
  const store = await openResult(open);
  await screen.findByText("Check-in successful");
  expect(await takeCalls()).toEqual([[{ deliverableFlightItemId: "out" }], "GET"]);
  expect(store.getState().ui.preventCloseStates.finishedOnlineCheckin).toBe(true);

  // A single step back leaves the whole check-in, because the screen has removed the steps below
  // it from the stack.
  await fireEvent.press(await findButton("Done"));
  expect(getOpenRoute()?.name).toBe("tab-navigation");
});

// With nothing left to accept the POST is skipped, yet the delivery is still loaded for the
// result.
test("who is checked in already isn't sent again", async () => {
  await openResult(accepted);
  await screen.findByText("Check-in successful");
  expect(await takeCalls()).toEqual(["GET"]);
});

// Standby counts as open, so "out" is sent although its state begins with ACCEPTED.
test("who is on standby is asked for again", async () => {
  const items = [
    createItem("out", ann.id, "ACCEPTED_STANDBY"),
    createItem("back", ann.id, "ACCEPTED"),
  ];
  await openResult({ ...open, items });
  await screen.findByText("Check-in successful");
  expect(await takeCalls()).toEqual([[{ deliverableFlightItemId: "out" }], "GET"]);
});

// A failed POST leaves it unclear what has been accepted. The screen asks with a GET instead of
// posting again, and a retry repeats the GET alone, hence one POST and two GETs at the end.
test.each([409, 500])(
  "after the answer %i the service is asked what has been accepted, until it tells",
  async (status) => {
    await openResult(open, { ...accepting, status }, { ...loading, status: 500, times: 1 });
    const retry = await findButton("Try again");
    // As long as the outcome is unknown, the user is not offered a way to finish as if it were
    // settled.
    expect(screen.queryByRole("button", { name: "Done" })).toBeNull();

    await fireEvent.press(retry);
    await screen.findByText("Check-in successful");
    expect(await takeCalls()).toEqual([[{ deliverableFlightItemId: "out" }], "GET", "GET"]);
  },
);

// A closed check-in can't be helped by trying again, so "Done" is the button that remains.
test("a check-in that has closed meanwhile says so", async () => {
  const closed = { ...open, messageCodes: ["ACCEPTANCE_CLOSED"] };
  await openResult(open, { ...accepting, status: 409 }, { ...loading, body: closed });
  await screen.findByText("Check-in closed");
  expect(screen.queryByRole("button", { name: "Try again" })).toBeNull();

  await fireEvent.press(await findButton("Done"));
  expect(getOpenRoute()?.name).toBe("tab-navigation");
});

// The connection drops during the POST, and the reloaded delivery has Ann accepted, Ben open and
// the check-in closed. A partial result goes before the closing message: Ann gets to her pass and
// the text names Ben alone.
test("a check-in that closes before the last one is accepted names only those who are left out", async () => {
  const pax = open.pax.map((passenger) => ({ ...passenger, selected: true }));
  const items = open.items.map((item) =>
    item.paxId === ann.id ? { ...item, acceptanceState: "ACCEPTED" } : item,
  );
  const closed = { ...open, pax, items, messageCodes: ["ACCEPTANCE_CLOSED"] };
  await openResult({ ...open, pax }, { ...accepting, drop: true }, { ...loading, body: closed });
  await screen.findByText("Check-in incomplete");
  await screen.findByText(/could not be checked-in successfully: Ben Sample\./);
  await findButton("View boarding pass");
});

// The reloaded delivery has no items any more, so the acceptance is known from the answer to the
// POST alone and must outlast the reload.
test("who was accepted in the last minute stays so when the check-in closes", async () => {
  const answer = [{ deliverableFlightItemId: "out", paxId: ann.id, acceptanceState: "ACCEPTED" }];
  const closed = { ...open, items: [], messageCodes: ["ACCEPTANCE_CLOSED"] };
  await openResult(open, { ...accepting, body: answer }, { ...loading, body: closed });
  await screen.findByText("Check-in successful");
});

// Both passengers are selected, and the answer accepts Ann but not Ben, which is enough for
// "incomplete". The first reload carries an unknown code and counts as failed; the next one comes
// without a press and brings the waiting list hint.
test("the answer tells the result until the delivery can be loaded, which has the hints", async () => {
  const everybody = open.pax.map((passenger) => ({ ...passenger, selected: true }));
  const cached: Delivery = { ...open, pax: everybody, messageCodes: ["ADC_STATUS_PREVENTS_BP"] };
  const answer = [
    { deliverableFlightItemId: "out", paxId: ann.id, acceptanceState: "ACCEPTED" },
    { deliverableFlightItemId: "other", paxId: ben.id, acceptanceState: "NOT_ACCEPTED" },
  ];
  const reloaded = { ...open, messageCodes: ["STATUS_CHANGE_CONFIRMED_TO_WAITLIST"] };
  await openResult(
    cached,
    { ...accepting, body: answer },
    { ...loading, body: { ...reloaded, messageCodes: ["UNKNOWN_CODE"] }, times: 1 },
    { ...loading, body: reloaded },
  );
  await screen.findByText("Check-in incomplete");
  await screen.findByText(/could not be checked-in successfully: Ben Sample\./);
  await screen.findByText("You are currently on waiting list.", {}, { timeout: 9000 });
});

// The POST takes 500 ms, and meanwhile the user goes back and opens the check-in again. The second
// visit has to join the running acceptance, so just one POST may be recorded.
test("a check-in that is confirmed again waits for the acceptance that is under way", async () => {
  await openResult(open, { ...accepting, body: [], delayMs: 500 });
  await act(async () => navigationRef.goBack());
  await act(async () => navigate("online-check-in", { bookingRef: "ABCDEF" }));
  await screen.findByText("Check-in successful");
  const posts = (await takeCalls()).filter((call) => call !== "GET");
  expect(posts).toEqual([[{ deliverableFlightItemId: "out" }]]);
});

// The calls for passes and bookings are held, so they can't finish by themselves. The result and
// "Done" must be usable all the same, while the button for the passes shows that it is busy.
test("nobody waits for passes and bookings, except who wants to see the passes", async () => {
  const store = createCheckInStore(createBooking({ journeys: [[20]] }));
  const slow = { hold: true };
  await openResultWith(
    store,
    open,
    { path: "/online-check-in", ...slow },
    { path: "/api/booking", ...slow },
  );
  await screen.findByText("Check-in successful");
  expect(await findButton("View boarding pass")).toBeBusy();
  expect(await findButton("Done")).toBeEnabled();
  // This script no longer holds those calls, so the loading can end and the button becomes free.
  await sandbox.scriptAnswers({ ...loading, body: accepted });
  await waitFor(
    async () => expect(await findButton("View boarding pass")).not.toBeBusy(),
    untilTheTestEnds,
  );
});

// Without "back" there is no accepted item left, neither in the cache nor after the reload. That
// makes the check-in failed rather than incomplete.
test("a failed check-in has no passes to show", async () => {
  const refused = { ...open, items: open.items.filter(({ id }) => id !== "back") };
  await openResult(refused, { ...loading, body: refused });
  await screen.findByText("Check-in failed");
  await findButton("Done");
  expect(screen.queryByRole("button", { name: "View boarding pass" })).toBeNull();
});

// The bookings are being loaded when the acceptance ends, and that load may have started too early
// to contain the new state. A second request is therefore expected after the first, whether the
// POST succeeds or fails.
test.each([200, 500])(
  "after the answer %i the bookings load again, also when they were loading before",
  async (status) => {
    const bookings = { path: "/api/booking", hold: true };
    const store = await openResult(open, { ...accepting, status, body: [], hold: true }, bookings);
    // A booking of its own: the refresh of an earlier test may still be going on.
    const bookingRef = `71000${status}`;
    store.dispatch(bookingsSlice.actions.addBookingManually(createBooking({ bookingRef })));
    const waitForRequests = (count: number) =>
      waitFor(async () => {
        // Reads the record without emptying it, unlike takeRequests, so the count can grow from 1
        // to 2 over the test.
        const requests: RecordedRequest[] = await (
          await sandbox.control("GET", "/requests")
        ).json();
        const own = requests.filter(({ query }) => query.bookingReference === bookingRef);
        expect(own).toHaveLength(count);
      }, untilTheTestEnds);
    // Not awaited, because its answer is held and the test would hang here.
    void (store.dispatch as AppDispatch)(fetchBookings());
    await waitForRequests(1);

    // Lets the POST go but keeps the bookings held, so the result appears while their first
    // request is still open.
    await sandbox.scriptAnswers(
      bookings,
      { ...accepting, status, body: [] },
      { ...loading, body: accepted },
    );
    await screen.findByText("Check-in successful", {}, untilTheTestEnds);
    await waitForRequests(1);
    // An empty script releases the held bookings, and only then may the second request follow.
    await sandbox.scriptAnswers();
    await waitForRequests(2);
  },
);

// The default answer to the POST is empty and each GET fails, so nothing is known about Ann. The
// screen must offer another try instead of guessing a result.
test("no result is told without a delivery or an answer that names everybody", async () => {
  await openResult(open, { ...loading, status: 500 });
  await findButton("Try again");
  await takeCalls();

  await fireEvent.press(await findButton("Try again"));
  await waitFor(() =>
    expect(showNotice).toHaveBeenCalledWith(
      expect.objectContaining({ message: "The check-in failed again. Please try again later." }),
    ),
  );
  // The calls were taken before the press, so this covers the retry alone: it loads the delivery
  // and doesn't post again.
  expect(await takeCalls()).toEqual(["GET"]);

  await sandbox.scriptAnswers({ ...loading, body: accepted });
  // The button has to be free again and the double tap time over, otherwise the next press would
  // have no effect.
  await waitFor(async () => expect(await findButton("Try again")).toBeEnabled());
  await waitOutDoubleTap();
  await fireEvent.press(await findButton("Try again"));
  await screen.findByText("Check-in successful");
});

// An empty list must not pass for "everybody accepted", and there is nothing to ask the service
// for either.
test("a delivery without flights checks nobody in", async () => {
  await openResult({ ...open, items: [] });
  await findButton("Try again");
  expect(await takeCalls()).toEqual([]);
});

// The POST takes 2000 ms, which leaves time to mark the query as failed while it runs. The spinner
// has to stay, since that error says nothing about the acceptance.
test("what the search of an earlier step has failed with is no failure of the check-in", async () => {
  await openResult(open, { ...accepting, body: [], delayMs: 2000 });
  // The cache is emptied after each test, so the first entry is the delivery that openResultWith
  // has put there.
  const query = queryClient.getQueryCache().getAll()[0];
  await act(async () => query?.setState({ status: "error", error: new Error("earlier") }));
  expect(screen.getByTestId("loadingindicator_spinner")).toBeOnTheScreen();
  await screen.findByText("Check-in successful", {}, { timeout: 10_000 });
});

// The pass service fails first, so the press ends in a notice; the second press finds a pass,
// stores it and opens the passes.
test("the way to the passes loads them when they are missing, again after a failure", async () => {
  const passService = "/online-check-in/boardingPass";
  // A day in the coming year lies ahead whenever the test runs, so the pass doesn't count as an
  // old one.
  const arrivalDate = `05MAR ${new Date().getFullYear() + 1}`;
  const pass = { flight: "QV1504", arrivalDate, arrivalTime: "14:30" };
  const passenger = { firstName: "Ann", lastName: "Sample", bookingReference: "ABCDEF" };
  const store = await openResult(open, { path: passService, status: 500 });
  store.dispatch(bookingsSlice.actions.addBookingManually(createBooking({ journeys: [[5]] })));
  const press = async () => fireEvent.press(await findButton("View boarding pass"));
  const message = expect.stringMatching(/^Sorry, something went wrong/);

  await press();
  await waitFor(() =>
    expect(showNotice).toHaveBeenCalledWith(expect.objectContaining({ message })),
  );
  // A failed load leaves the user on the result, where the button can be pressed again.
  expect(getOpenRoute()?.name).toBe("online-check-in>success");

  await sandbox.scriptAnswers({
    path: passService,
    body: { checkinData: [{ ...passenger, passes: [pass] }] },
  });
  await waitOutDoubleTap();
  await press();
  await waitFor(() => expect(getOpenRoute()?.name).toBe(PASSES));
  expect(store.getState().boardingpasses.boardingPasses).toHaveLength(1);
});
