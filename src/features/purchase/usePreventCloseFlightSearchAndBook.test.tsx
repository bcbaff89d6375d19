/*
 * Checks when the forms of the purchase ask before they close, and that a late answer does no
 * harm. Each test opens a purchase at the passenger step, pushes a form and goes back from it with
 * the real navigation. The question itself is mocked, so it stays open until a test presses one of
 * its buttons.
 */
import { StackActions } from "@react-navigation/native";
import { act, cleanup } from "@testing-library/react-native";
import { i18n, languageReady } from "@/i18n/i18n";
import { ModalScreen, StackScreen } from "@/navigation/routeNames";
import { queryClient } from "@/services/backend/queryClient";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { createCart } from "@/services/backend/testing/createCart";
import { askToLeave } from "@/services/platform/dialog";
import { uiSlice } from "@/state/ui/uiSlice";
import { navigationRef } from "@/ui/navigation/navigationRef";
import { showTravelTab } from "@/ui/navigation/showTravelTab";
import { openPurchaseStep } from "./testing/openPurchaseStep";
// Loaded now, the forms open without a wait.
import "./billing-contact/AddBillingContactModal";
import "./passengers/AddPassengerDetailsModal";
import "./payment/sepa/AddSEPADetailsModal";

// Replaces the whole module, so requests get a fixed token and no guest account has to be made.
jest.mock("@/services/backend/guest-account/getValidAccessToken", () => ({
  getValidAccessToken: async () => "guest-token",
}));
jest.mock("@react-native-community/datetimepicker", () => "DateTimePicker");
// Only the question is replaced; the other dialogs stay real.
jest.mock("@/services/platform/dialog", () => ({
  ...jest.requireActual("@/services/platform/dialog"),
  askToLeave: jest.fn(),
}));

// The tests compare English button texts, so the language is set once the translations are ready.
beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
  await connectSandbox();
});
// Screens are unmounted before the cache under them is emptied. The calls are cleared because each
// test counts its questions from zero.
afterEach(async () => {
  await cleanup();
  queryClient.clear();
  jest.mocked(askToLeave).mockClear();
});

const cart = createCart();

test.each([
  [ModalScreen.AddPassengerDetailsModal, "Continue booking"],
  [ModalScreen.AddBillingContactModal, "Continue booking"],
  [ModalScreen.AddSEPADetailsModal, "Keep editing"],
])("%s asks in its own words, unless a link brings a booking", async (form, stay) => {
  const store = await openPurchaseStep(StackScreen.FlightBookPassengerDetails, cart);
  await act(async () =>
    navigationRef.dispatch(StackActions.push(form, { cartId: cart.id, paxId: "1" })),
  );
  // The form holds this back and asks, so it is still the current route below.
  await act(() => navigationRef.goBack());
  // Matches exactly one question with exactly two buttons, the first of which stays in the form.
  expect(jest.mocked(askToLeave).mock.calls).toMatchObject([[{ buttons: [{ text: stay }, {}] }]]);
  expect(navigationRef.getCurrentRoute()?.name).toBe(form);

  // Leaves the form and the purchase without a second question, so the count remains at one.
  await act(() => showTravelTab(store.dispatch));
  expect(askToLeave).toHaveBeenCalledTimes(1);
  expect(navigationRef.getCurrentRoute()?.name).toBe(StackScreen.TabNavigation);
});

test("a form that is saved while it asks closes alone, whatever is answered then", async () => {
  const store = await openPurchaseStep(StackScreen.FlightBookPassengerDetails, cart);
  const form = ModalScreen.AddBillingContactModal;
  await act(async () => navigationRef.dispatch(StackActions.push(form, { cartId: cart.id })));
  await act(() => navigationRef.goBack());
  // Marks the form as saved while the first question is still open, so the next step back closes
  // it without asking.
  await act(async () => store.dispatch(uiSlice.actions.setFinishedAddBillingContact(true)));
  await act(() => navigationRef.goBack());

  // The default lets a missing question reach the count below, which then fails with a clear
  // message.
  const [[question] = []] = jest.mocked(askToLeave).mock.calls;
  // The last button is the one that leaves. Pressed after the form has closed, it must not take
  // the passenger step with it.
  await act(async () => question?.buttons.at(-1)?.onPress?.());
  expect(askToLeave).toHaveBeenCalledTimes(1);
  expect(navigationRef.getCurrentRoute()?.name).toBe(StackScreen.FlightBookPassengerDetails);
});
