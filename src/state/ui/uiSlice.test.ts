/*
 * Feeds lists of actions through the reducer and compares the resulting state, without a store.
 * Covered are the banner queue, the single alert, the loading indicator's defaults and the flags
 * that let modals close.
 */
import { uiSlice } from "./uiSlice";

const { actions, getInitialState, reducer } = uiSlice;
/**
 * Each call starts from the initial state again, so nothing carries over between two expectations.
 */
const run = (...dispatched: Parameters<typeof reducer>[1][]) =>
  dispatched.reduce(reducer, getInitialState());

test("shows banners one after the other", () => {
  const [first, second] = [{ message: "first" }, { message: "second" }];
  const queued = [actions.queueBannerNotification(first), actions.queueBannerNotification(second)];
  const dispose = actions.disposeBannerNotification();

  expect(run(...queued).pendingBannerNotifications).toEqual([first, second]);
  expect(run(...queued, dispose).pendingBannerNotifications).toEqual([second]);
  // Disposing with nothing queued must leave an empty list and not fail.
  expect(run(dispose).pendingBannerNotifications).toEqual([]);
});

test("keeps one alert only", () => {
  const alerts = ["old", "new"].map((title) => actions.postAlert({ title, message: "" }));

  expect(run(...alerts).alert?.title).toBe("new");
  expect(run(...alerts, actions.dismissAlert()).alert).toBeUndefined();
});

// Each row is a payload and the state it leads to. Missing fields get their defaults, and hiding
// drops the text and the cancelability even when the payload brings them.
test.each([
  [{ visible: true }, { visible: true, text: "", isCancelable: false }],
  [
    { visible: true, text: "x", isCancelable: true },
    { visible: true, text: "x", isCancelable: true },
  ],
  [
    { visible: false, text: "x", isCancelable: true },
    { visible: false, text: "", isCancelable: false },
  ],
])("turns the loading indicator %j into %j", (payload, loadingPopUp) => {
  expect(run(actions.toggleLoadingIndicator(payload)).loadingPopUp).toEqual(loadingPopUp);
});

test("frees each modal by its own flag until the reset", () => {
  const flags = {
    finishedBooking: actions.setFinishedBooking,
    finishedOnlineCheckin: actions.setFinishedOnlineCheckin,
    finishedAddPersonalData: actions.setFinishedAddPersonalData,
    finishedAddBillingContact: actions.setFinishedAddBillingContact,
    finishedAddPassengerDetails: actions.setFinishedAddPassengerDetails,
    finishedAddSepaDetails: actions.setFinishedAddSepaDetails,
  };
  const initialFlags = getInitialState().preventCloseStates;

  // Catches a setter wired to the wrong flag: only its own flag may differ from the initial ones.
  // The optional flags have no initial entry, so setting one adds a key that the reset has to
  // remove again.
  for (const [flag, set] of Object.entries(flags)) {
    expect(run(set(true)).preventCloseStates).toEqual({ ...initialFlags, [flag]: true });
    expect(run(set(true), actions.reset())).toEqual(getInitialState());
  }
});
