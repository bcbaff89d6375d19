import type { BottomSheetModalProps } from "@gorhom/bottom-sheet";
import { configureStore } from "@reduxjs/toolkit";
import { QueryClientProvider } from "@tanstack/react-query";
import { act, render, screen, userEvent } from "@testing-library/react-native";
import { createRef, type ReactNode, type Ref, useImperativeHandle, useState } from "react";
import { Provider } from "react-redux";
import { i18n, languageReady } from "@/i18n/i18n";
import { queryClient } from "@/services/backend/queryClient";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { systemSlice } from "@/state/system/systemSlice";
import type { BottomSheetHandle } from "../BottomSheet";
import { AnalyticsScreenProvider } from "../tracking";
import { CurrencyBottomSheet } from ".";

/** Opens and closes without the animations, which the tests' stand-in leaves out together with the rest. */
function MockSheet({
  ref,
  children,
  onDismiss,
}: Pick<BottomSheetModalProps, "onDismiss"> & {
  ref?: Ref<BottomSheetHandle>;
  children: ReactNode;
}) {
  const [isOpen, setIsOpen] = useState(false);
  useImperativeHandle(ref, () => ({
    present: () => setIsOpen(true),
    dismiss: () => {
      setIsOpen(false);
      onDismiss?.();
    },
  }));
  return isOpen && children;
}
jest.mock(
  "react-native-safe-area-context",
  () => jest.requireActual("react-native-safe-area-context/jest/mock").default,
);
jest.mock("@gorhom/bottom-sheet", () => ({
  ...jest.requireActual("@gorhom/bottom-sheet/mock"),
  BottomSheetModal: MockSheet,
}));

const store = configureStore({ reducer: { system: systemSlice.reducer } });
const sheet = createRef<BottomSheetHandle>();
const getCurrency = () => store.getState().system.preferredCurrency;
const open = () => act(async () => sheet.current?.present());
const close = () => act(async () => sheet.current?.dismiss());
const choose = async (id: string) => userEvent.press(await screen.findByText(new RegExp(id)));

beforeAll(async () => {
  await connectSandbox();
  await languageReady;
  await i18n.changeLanguage("de-DE");
});
afterAll(() => queryClient.clear());

test("stores the last choice of an opening when it closes, and only then", async () => {
  await render(
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <AnalyticsScreenProvider>
          <CurrencyBottomSheet ref={sheet} />
        </AnalyticsScreenProvider>
      </QueryClientProvider>
    </Provider>,
  );

  await open();
  expect(screen.getByText("Währung")).toBeOnTheScreen();
  expect(await screen.findByText("🇪🇺 EUR / €")).toBeOnTheScreen();
  expect(screen.getByRole("radio", { checked: true, name: /USD/ })).toBeOnTheScreen();
  await close();
  expect(getCurrency()._setByUser).toBeUndefined();

  await open();
  await choose("GBP");
  await userEvent.press(screen.getByTestId("currency_select_EUR"));
  expect(screen.getAllByRole("radio", { checked: true })).toHaveLength(1);
  expect(screen.getByRole("radio", { checked: true, name: /EUR/ })).toBeOnTheScreen();
  expect(getCurrency().id).toBe("USD");
  await close();
  expect(getCurrency()).toMatchObject({ id: "EUR", _setByUser: true });

  const franc = { id: "CHF", symbol: "CHF", cmsKey: "currencies/CHF" };
  await act(async () => store.dispatch(systemSlice.actions.setPreferredCurrency(franc)));
  await open();
  await close();
  expect(getCurrency().id).toBe("CHF");
});
