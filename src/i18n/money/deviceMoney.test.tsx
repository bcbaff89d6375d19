/*
 * Checks how the device's currency and number format reach the store, and how prices follow them.
 * The hooks run against a real store with the system slice alone and the app's shared query
 * client. Each test gets a new store, while the query cache lives on until the end.
 */
import { configureStore } from "@reduxjs/toolkit";
import { QueryClientProvider } from "@tanstack/react-query";
import { act, renderHook, waitFor } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { Provider } from "react-redux";
import { queryClient } from "@/services/backend/queryClient";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { getCurrencyCodes } from "@/services/platform/deviceLocale";
import { systemSlice } from "@/state/system/systemSlice";
import { connectStore } from "../storeConnection";
import { useFormatPrice } from "./useFormatPrice";
import { useInitializeCurrency } from "./useInitializeCurrency";
import { useNumberFormatSettings } from "./useNumberFormatSettings";

jest.mock("@/services/platform/deviceLocale", () => ({
  ...jest.requireActual("@/services/platform/deviceLocale"),
  getCurrencyCodes: jest.fn(),
}));

const createStore = () => configureStore({ reducer: { system: systemSlice.reducer } });
let store: ReturnType<typeof createStore>;
/**
 * Reads `store` when it renders, so it picks up the one that `beforeEach` has just made.
 */
const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </Provider>
);
const getCurrency = () => store.getState().system.preferredCurrency;

beforeAll(connectSandbox);
beforeEach(() => {
  store = createStore();
});
// Cached queries can hold timers that would keep Jest from ending.
afterAll(() => queryClient.clear());

// The device names CHF first, yet EUR wins because the service lists it earlier. For JPY, which
// isn't on offer, USD is taken.
test.each([
  ["the service's order decides", ["CHF", "EUR"], "EUR"],
  ["a currency that nobody offers", ["JPY"], "USD"],
])("%s", async (_case, deviceCurrencies, expected) => {
  jest.mocked(getCurrencyCodes).mockReturnValue(deviceCurrencies);
  await renderHook(useInitializeCurrency, { wrapper });
  const hasCurrency = () =>
    waitFor(() => expect(getCurrency()).toMatchObject({ id: expected, _setByUser: true }));
  await hasCurrency();
  // The reset wipes the currency while the hook stays mounted, so it has to notice and set the
  // currency again.
  await act(async () => store.dispatch(systemSlice.actions.reset()));
  await hasCurrency();
});

test("a chosen currency stays", async () => {
  const pound = { id: "GBP", symbol: "£", cmsKey: "currencies/GBP" };
  store.dispatch(systemSlice.actions.setPreferredCurrency(pound));
  jest.mocked(getCurrencyCodes).mockReturnValue(["CHF"]);
  await renderHook(useInitializeCurrency, { wrapper });
  // The hook could overwrite the choice only once its data is there. Checked sooner, the
  // expectation would pass without proving anything.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(getCurrency().id).toBe("GBP");
});

test("prices take the device's number format, once the first screen had its time", async () => {
  // The fake clock has to be in place before the hook renders, so that its delay is registered
  // there and can be run at once. The real clock returns before the wait for the result.
  jest.useFakeTimers();
  await renderHook(useNumberFormatSettings, { wrapper });
  jest.runOnlyPendingTimers();
  jest.useRealTimers();
  await waitFor(() =>
    expect(store.getState().system.numberFormatSettings?.decimalSeparator).toMatch(/^[.,]$/),
  );
});

test("a price from before the device has told its format is written anew", async () => {
  connectStore({
    // Reads the store at each call, so a price formatted later sees the settings of that moment.
    getNumberFormatSettings: () => store.getState().system.numberFormatSettings,
    setPreferredLocale: () => {},
  });
  const { result } = await renderHook(() => useFormatPrice()("406.99", "EUR"), { wrapper });
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  // Without settings the amount is written as a plain number, with a point and no symbol.
  expect(result.current).toBe("406.99");
  const german = { decimalSeparator: ",", groupingSeparator: ".", hasCurrencySpacing: true };
  const settings = { ...german, isPrefixCurrency: false };
  await act(async () => store.dispatch(systemSlice.actions.setNumberFormatSettings(settings)));
  // "406" and "99" are joined by the comma, and the symbol follows after a no-break space. Only
  // the store has changed, so the hook itself must have caused the new rendering.
  expect(result.current).toBe("406,99\u00a0€");
});
