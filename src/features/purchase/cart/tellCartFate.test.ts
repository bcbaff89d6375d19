/*
 * Runs `tellCartFate` against a real flight search store while a sandbox plays the cart service.
 * Each test has `startAfter` script one answer per cart name and remember the carts in the store,
 * then calls `tell` and reads back two things: the title of the alert and the ids still
 * remembered. All tests share the one sandbox that is connected before the first of them.
 */
import { flightSearchSlice } from "@/features/flight-search";
import type { FlightVacancyGroup } from "@/features/flight-search/shared";
import { createFlightSearchStore } from "@/features/flight-search/testing/createFlightSearchStore";
import { i18n, languageReady } from "@/i18n/i18n";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { createCart } from "@/services/backend/testing/createCart";
import type { RootState } from "@/state/RootState";
import { uiSlice } from "@/state/ui/uiSlice";
import { tellCartFate } from "./tellCartFate";

jest.mock("@/services/backend/guest-account/getValidAccessToken", () => ({
  getValidAccessToken: async () => "guest-token",
}));

/**
 * Months count from zero, so this is noon on 1 May 2030 in device time. A departure on 2030-05-01
 * still counts as open and is asked about, whereas 2030-04-30 is already past.
 */
const now = new Date(2030, 4, 1, 12);
const { updateSelectedData, rememberHandedOverCart, forgetHandedOverCartsOfDay } =
  flightSearchSlice.actions;

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
  sandbox = await connectSandbox();
});

/** An app that has ended over the booking pages of these carts, named after what the service says of them. */
const startAfter = async (...carts: [name: string, departureDay: string][]) => {
  await sandbox.scriptAnswers(
    { path: "/services/carts/failing", status: 500 },
    { path: "/services/carts/later", status: 500 },
    { path: "/services/carts/gone", status: 404 },
    ...(["ORDERABLE", "IN_CHECKOUT", "IN_ORDER", "ORDERED"] as const).map((state) => ({
      path: `/services/carts/${state}`,
      body: createCart({ id: state, state }),
    })),
  );
  await sandbox.takeRequests();
  const store = createFlightSearchStore();
  for (const [name, departureDay] of carts) {
    const outboundVacancy = { departure: `${departureDay}T06:00:00+02:00` } as FlightVacancyGroup;
    store.dispatch(updateSelectedData({ outboundVacancy }));
    store.dispatch(rememberHandedOverCart(name));
  }
  return {
    ...store,
    // `tell` builds a fresh thunk on each call, so a second call acts like a later start over the
    // same store.
    tell: () => tellCartFate(now)(store.dispatch, store.getState as () => RootState),
    getTitle: () => store.getState().ui.alert?.title,
    listRemembered: () => store.getState().flightSearch.handedOverCarts.map(({ id }) => id),
  };
};

// Columns are cart name, departure day, expected alert title and ids still remembered. Only a cart
// that was told of or whose day has passed is forgotten; the last row shows the latter, without an
// alert.
test.each([
  ["gone", "2030-05-01", "Already paid?", []],
  ["ORDERED", "2030-05-01", "Already paid?", []],
  ["IN_ORDER", "2030-05-01", "A booking is under way", []],
  ["IN_CHECKOUT", "2030-05-01", undefined, ["IN_CHECKOUT"]],
  ["ORDERABLE", "2030-05-01", undefined, ["ORDERABLE"]],
  ["failing", "2030-05-01", undefined, ["failing"]],
  ["gone", "2030-04-30", undefined, []],
])("a cart that is %s, for a flight on %s: %s", async (name, day, title, remembered) => {
  const { tell, getTitle, listRemembered } = await startAfter([name, day]);
  await tell();
  expect([getTitle(), listRemembered()]).toEqual([title, remembered]);
});

test("two alerts never replace each other, and a failure keeps no other cart from being told of", async () => {
  const day = "2030-06-01";
  // The order matters: the failure comes first to show that the loop goes on, and "gone" comes
  // last so that it meets the alert of "IN_ORDER" and has to wait.
  const app = await startAfter(["failing", day], ["IN_ORDER", day], ["gone", day]);
  await app.tell();
  expect(app.getTitle()).toBe("A booking is under way");
  expect(app.listRemembered()).toEqual(["failing", "gone"]);

  app.dispatch(uiSlice.actions.dismissAlert());
  await app.tell();
  expect(app.getTitle()).toBe("Already paid?");
});

test("a booking that is reported while the service is asked needs no question", async () => {
  const app = await startAfter(["gone", "2030-06-01"], ["later", "2030-06-02"]);
  // Not awaited yet: the cart's day is forgotten while the first answer is still out, so the check
  // after that answer finds nothing left to tell.
  const telling = app.tell();
  app.dispatch(forgetHandedOverCartsOfDay("2030-06-01"));
  await telling;
  expect(app.getTitle()).toBeUndefined();
  expect(app.listRemembered()).toEqual(["later"]);
});
