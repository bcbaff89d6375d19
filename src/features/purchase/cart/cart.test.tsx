/*
 * Drives the purchase hooks against a sandbox of the backend and checks what they request, cache,
 * log and show in dialogs. The store, the query client and the sandbox are shared by all tests, so
 * each test starts with a fresh cart, the standard answers and empty records, and ends with an
 * empty cache. Tests script a failure or a delay with scriptAnswers, act through a hook, and then
 * take the requests made since the last look.
 */
import { configureStore } from "@reduxjs/toolkit";
import { onlineManager, QueryClientProvider } from "@tanstack/react-query";
import { act, cleanup, renderHook, waitFor } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Provider } from "react-redux";
import { flightSearchSlice } from "@/features/flight-search";
import type { FlightVacancyGroup } from "@/features/flight-search/shared";
import { i18n, languageReady } from "@/i18n/i18n";
import { cartApi } from "@/services/backend/cart/cartApi";
import type { Cart } from "@/services/backend/cart/records";
import { queryClient } from "@/services/backend/queryClient";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { customerAddress as address } from "@/services/backend/testing/createCart";
import { showDialog } from "@/services/platform/dialog";
import { logger } from "@/services/platform/logging";
import { systemSlice } from "@/state/system/systemSlice";
import { chooseFare } from "../testing/chooseFare";
import { useCart } from "./useCart";
import { useCartAndCheckout } from "./useCartAndCheckout";
import { useCheckout } from "./useCheckout";

// No guest account is needed for a token, and its fixed text can be searched for in the log.
jest.mock("@/services/backend/guest-account/getValidAccessToken", () => ({
  getValidAccessToken: async () => "guest-token",
}));

jest.mock("@/services/platform/dialog", () => ({ showDialog: jest.fn() }));

const store = configureStore({
  reducer: { flightSearch: flightSearchSlice.reducer, system: systemSlice.reducer },
});
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </Provider>
);

/**
 * Two adults on the same fare; only the second has a title, which gives the first test something
 * to clear.
 */
const createCart = () => {
  const items = [{ itemType: "CartFlightItem", productId: chooseFare().id }];
  const passenger = { paxTypeId: "ADULT" as const, items };
  const customer = { agencyId: "46897", currencyId: "EUR", localeId: "en-GB" };
  return cartApi.createCart({ ...customer, pax: [passenger, { ...passenger, title: "DR" }] });
};

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
let stored: Cart;
let lines: unknown[];
beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
  sandbox = await connectSandbox();
  // The callback reads the variable at each call, so it writes to the new list that every test
  // gets.
  logger.subscribe({ id: "test", severity: 1, callback: (...line) => lines.push(line.join(" ")) });
});
beforeEach(async () => {
  // One test goes offline; if it stopped halfway, the requests of the next ones would wait
  // forever.
  onlineManager.setOnline(true);
  await sandbox.scriptAnswers();
  stored = await createCart();
  // Takes the creation of the cart off the record, so that a test counts only its own requests.
  await sandbox.takeRequests();
  lines = [];
  jest.mocked(showDialog).mockClear();
});
// The screens go first, so that none still watches the cache when it is emptied.
afterEach(async () => {
  await cleanup();
  queryClient.clear();
});

/**
 * Waits until the cart is loaded and equals the stored one. A test that has changed the cart at
 * the service must therefore read it into `stored` again before calling this.
 */
const openCart = async (paxId?: string) => {
  const screen = await renderHook(useCart, {
    initialProps: { cartId: stored.id, paxId },
    wrapper,
  });
  await waitFor(() => expect(screen.result.current.cartQuery.data).toEqual(stored));
  return screen;
};

/**
 * Starts without a checkout and pays by credit card. `choose` gives back the new checkout's id,
 * and `turnTo` hands it to the hook as a screen would; from then on, another choice replaces that
 * checkout.
 */
const openWithCheckout = async () => {
  const checkout = await renderHook(useCheckout, { initialProps: {}, wrapper });
  const choice = { cartId: stored.id, cartVersion: stored.version };
  const choose = async (type: string) =>
    act(() =>
      checkout.result.current.selectPaymentMethodType({
        ...choice,
        paymentMethodType: `PaymentMethod${type}`,
      }),
    );
  const turnTo = async (checkoutId: string) => {
    await checkout.rerender({ checkoutId });
    await waitFor(() => expect(checkout.result.current.checkoutQuery.data?.id).toBe(checkoutId));
  };
  await turnTo(await choose("CreditCard"));
  return { checkout, choose, turnTo };
};

/**
 * Lists the changes since the last call, without reads. "/services/carts/7" splits into "",
 * "services", "carts" and "7", so a PATCH there becomes "PATCH /carts".
 */
const takeChanges = async () =>
  (await sandbox.takeRequests()).flatMap(({ method, path }) =>
    method === "GET" ? [] : `${method} /${path.split("/")[2]}`,
  );

test("a passenger's change shows on every screen, and what was cleared is gone", async () => {
  const [first, second] = stored.pax ?? [];
  const step = await openCart(second?.id);
  // This one may not fetch, so what it shows can only come from the shared cache.
  const reader = await renderHook(() => useCart({ cartId: stored.id, shouldFetchData: false }), {
    wrapper,
  });
  const onSuccess = jest.fn();

  await act(async () =>
    step.result.current.mutateCartPax({ firstName: "Ada", title: null }, { onSuccess }),
  );

  await waitFor(() => expect(onSuccess).toHaveBeenCalled());
  // The title was sent as null, so it has to be missing afterwards rather than be null.
  const { title: _, ...rest } = second ?? {};
  const pax = [first, { ...rest, firstName: "Ada" }];
  expect(reader.result.current.cartQuery.data).toEqual({ ...stored, pax });
  expect(reader.result.current.priceBreakdown).toMatchObject({ totalAmountExtras: "0.00" });
});

test("a change keeps its passenger when the screen turns to the next one", async () => {
  const [first, second] = stored.pax ?? [];
  const { rerender, result } = await openCart(first?.id);
  // The delay leaves time to turn to the second passenger before the answer for the first one
  // arrives.
  await sandbox.scriptAnswers({ path: "/services/carts", method: "PATCH", delayMs: 50 });

  await act(async () => result.current.mutateCartPax({ firstName: "Ada" }));
  await rerender({ cartId: stored.id, paxId: second?.id });

  await waitFor(() =>
    expect(result.current.cartQuery.data?.pax).toEqual([{ ...first, firstName: "Ada" }, second]),
  );
});

test("a refused passenger can be sent again; without a passenger nothing is sent", async () => {
  const path = "/services/carts";
  // Only the first attempt fails, so that sending again can succeed.
  await sandbox.scriptAnswers({ path, method: "PATCH", status: 500, times: 1 });
  const { result } = await openCart(stored.pax?.[0]?.id);
  await act(async () => result.current.mutateCartPax({ firstName: "Ada" }));
  await waitFor(() => expect(result.current.cartPaxMutation.errorCode).toBe("other"));
  await act(async () => result.current.cartPaxMutation.manuallyRefetch());
  await waitFor(() => expect(result.current.cartQuery.data?.pax?.[0]?.firstName).toBe("Ada"));

  await cleanup();
  const stranger = await renderHook(() => useCart({ cartId: stored.id }), { wrapper });
  await sandbox.takeRequests();
  await act(async () => stranger.result.current.mutateCartPax({ firstName: "Eve" }));
  // The whole log is compared, so this also shows that the refused change above wrote nothing to
  // it.
  expect(lines).toEqual(["mutateCartPax called without paxId"]);
  expect(await takeChanges()).toEqual([]);
});

test("a new address brings the whole cart along; a failure tells nobody the address", async () => {
  const { result } = await openCart();
  await act(async () => result.current.mutateCartCustomerAddress(address));
  await waitFor(() => expect(result.current.cartQuery.data?.customerAddress).toEqual(address));
  // The new version shows that the answer replaced the whole cart, not just the address.
  expect(result.current.cartQuery.data?.version).toBe(stored.version + 1);

  await sandbox.scriptAnswers({ path: "/services/carts", method: "PATCH", status: 500 });
  const onError = jest.fn();
  await act(async () => result.current.mutateCartCustomerAddress(address, { onError }));
  await waitFor(() => expect(onError).toHaveBeenCalled());
  expect(lines[0]).toMatch(/^Error while updating cart customer addressRequest failed/);
  // Neither the address that was sent nor the token may turn up in any line.
  expect(lines.join()).not.toMatch(/Berg|ada@|guest-token/);
});

test("another way to pay gives up the first one, and a failure to do so changes nothing", async () => {
  const { checkout, choose, turnTo } = await openWithCheckout();
  expect(checkout.result.current.priceBreakdown?.totalAmountFees).toBe("5.00");
  expect(await takeChanges()).toEqual(["POST /checkouts"]);

  await sandbox.scriptAnswers({ path: "/services/checkouts", method: "PATCH", status: 500 });
  // Giving up the first checkout fails, so the choice rejects and no POST follows: the old
  // checkout stays the only one.
  await expect(choose("BankTransfer")).rejects.toThrow("500");
  expect(await takeChanges()).toEqual(["PATCH /checkouts"]);

  await sandbox.scriptAnswers();
  await turnTo(await choose("BankTransfer"));
  expect(await takeChanges()).toEqual(["PATCH /checkouts", "POST /checkouts"]);
  expect(checkout.result.current.priceBreakdown?.totalAmountFees).toBe("0.00");
});

/**
 * Starts leaving once all loading has settled and the record is empty. The promise comes back
 * inside an object, because an async function that returned it directly would wait for it, and
 * nothing could happen in between.
 */
const leave = async () => {
  const screen = await renderHook((cartId?: string) => useCartAndCheckout(cartId), {
    initialProps: stored.id,
    wrapper,
  });
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  await sandbox.takeRequests();
  const left = screen.result.current.deleteCartWithCheckoutGracefully();
  return { left, screen };
};

test("leaving gives up the checkout and then the cart, though the screen is gone", async () => {
  await openWithCheckout();
  // Read again, since openCart compares with `stored` and a checkout has been made for the cart
  // since.
  stored = await cartApi.getCart({ params: { cartId: stored.id } });
  await openCart();
  // React Query holds mutations back while offline, so the screen can be gone before the first
  // request leaves.
  onlineManager.setOnline(false);
  const { left, screen } = await leave();
  await screen.rerender(undefined);
  await screen.unmount();
  expect(await takeChanges()).toEqual([]);

  await act(async () => {
    onlineManager.setOnline(true);
    await left;
  });

  // The order counts: the checkout is given up before its cart is deleted.
  expect(await takeChanges()).toEqual(["PATCH /checkouts", "DELETE /carts"]);
  expect(lines).toEqual(["Checkout successfully deleted", "Cart successfully deleted"]);
});

test("leaving never fails, and deletes nothing that was not loaded", async () => {
  // Neither the cart nor a checkout is in the cache yet, so both steps end without a request, and
  // still each writes its line.
  const early = await leave();
  await act(async () => early.left);
  expect(await takeChanges()).toEqual([]);
  expect(lines).toHaveLength(2);

  await openWithCheckout();
  stored = await cartApi.getCart({ params: { cartId: stored.id } });
  await openCart();
  // The path is the beginning of both carts and checkouts, so both requests fail; the cart's
  // deletion is tried even so.
  await sandbox.scriptAnswers({ path: "/services/c", status: 500 });
  const { left } = await leave();
  await act(async () => left);
  expect(await takeChanges()).toEqual(["PATCH /checkouts", "DELETE /carts"]);
});

describe.each([
  ["was at the booking pages", true],
  ["never got there", false],
])("whoever leaves a cart that %s", (_, wasHandedOver) => {
  const { replaceSelectedData, rememberHandedOverCart } = flightSearchSlice.actions;

  // Each row holds the status of the deletion, what the dialog must say, and how many carts stay
  // remembered if the cart was handed over. An empty pattern means no dialog. Only a 500 leaves
  // the question open, as it tells nothing about the cart.
  test.each([
    [204, /^$/, 0],
    [409, /A booking is under way/, 0],
    [404, wasHandedOver ? /Already paid/ : /^$/, 0],
    [500, /^$/, 1],
  ])("hears with %s what that means: %s", async (status, notice, openQuestions) => {
    const { selectedData } = flightSearchSlice.getInitialState();
    const outboundVacancy = { departure: chooseFare().departure } as FlightVacancyGroup;
    store.dispatch(replaceSelectedData({ ...selectedData, outboundVacancy }));
    if (wasHandedOver) store.dispatch(rememberHandedOverCart(stored.id));
    await openCart();
    await sandbox.scriptAnswers({ path: "/services/carts", method: "DELETE", status });
    const { left } = await leave();
    await act(async () => left);
    // Without a dialog this list is empty and joins to "", which is what /^$/ asks for.
    const said = jest
      .mocked(showDialog)
      .mock.calls.flatMap(([{ title, message }]) => [title, message]);
    expect(said.join(" ")).toMatch(notice);
    const { handedOverCarts } = store.getState().flightSearch;
    // A cart that was never handed over is not remembered, whatever the row says: a 500 expects 1
    // after the booking pages and 0 otherwise.
    expect(handedOverCarts).toHaveLength(wasHandedOver ? openQuestions : 0);
    // The store outlives the test, and a remembered cart would be counted in the next row.
    store.dispatch(flightSearchSlice.actions.reset());
  });
});
