/*
 * Runs the countries hook against a sandbox in this process, with the app's shared query client
 * and a small store that holds only the locale. The sandbox is connected before the hook renders,
 * because HTTP clients keep the transport they start with.
 */
import { configureStore, createSlice } from "@reduxjs/toolkit";
import { QueryClientProvider } from "@tanstack/react-query";
import { act, cleanup, renderHook, waitFor } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Provider } from "react-redux";

import { queryClient } from "../queryClient";
import { connectSandbox } from "../testing/connectSandbox";
import { useCountries } from "./useCountries";

const system = createSlice({
  name: "system",
  initialState: { preferredLocale: { id: "en_GB" } },
  reducers: { chooseGerman: () => ({ preferredLocale: { id: "de_DE" } }) },
});
const store = configureStore({ reducer: { system: system.reducer } });
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </Provider>
);

afterEach(async () => {
  await cleanup();
  // The client outlives the test, so lists left in it would answer a later one from the cache.
  queryClient.clear();
});

test("the countries follow the preferred locale and stay while the next list loads", async () => {
  const sandbox = await connectSandbox();
  const greece = { id: "GR", name: "Greece", cmsKey: "countries/GR", isoCode3L: "GRC" };
  await sandbox.scriptAnswers({ path: "/services/countries", body: [greece] });
  const { result } = await renderHook(useCountries, { wrapper });
  expect(result.current).toBeUndefined();
  await waitFor(() => expect(result.current).toEqual([greece]));

  const translated = { ...greece, name: "Griechenland" };
  // The 50 ms keep the German request open long enough for the next expectation to see the Greek
  // list of the former locale.
  await sandbox.scriptAnswers({ path: "/services/countries", body: [translated], delayMs: 50 });
  await act(async () => store.dispatch(system.actions.chooseGerman()));
  expect(result.current).toEqual([greece]);
  await waitFor(() => expect(result.current).toEqual([translated]));

  // Two entries also show that each locale was asked for once, in order.
  const requests = await sandbox.takeRequests();
  expect(requests.map(({ query }) => query)).toEqual([
    { localeId: "en_GB" },
    { localeId: "de_DE" },
  ]);
});
