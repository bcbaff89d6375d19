/*
 * Drives the payment step through the real screens, against a sandbox in place of the backend. A
 * press on a row opens it and a press on its button chooses that way to pay; the tests then check
 * the total, the Continue button, the dialogs and the order of the changing requests. Every test
 * starts with a new cart, and the requests for creating it are taken away first. Sandbox, query
 * cache and log lines are shared between tests and are reset around each one.
 */
import { onlineManager } from "@tanstack/react-query";
import { act, cleanup, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { flightSearchSlice } from "@/features/flight-search";
import { i18n, languageReady } from "@/i18n/i18n";
import { StackScreen } from "@/navigation/routeNames";
import { cartApi } from "@/services/backend/cart/cartApi";
import type { Cart } from "@/services/backend/cart/records";
import { queryClient } from "@/services/backend/queryClient";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { showDialog } from "@/services/platform/dialog";
import { logger } from "@/services/platform/logging";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { navigationRef } from "@/ui/navigation/navigationRef";
import { chooseFare } from "../testing/chooseFare";
import { openPurchaseStep } from "../testing/openPurchaseStep";
// Loaded now, the screens open without a wait.
import "../closing/BookingOverviewScreen";
import "./PaymentSelectionScreen";
import "./sepa/AddSEPADetailsModal";

jest.mock("@/services/backend/guest-account/getValidAccessToken", () => ({
  getValidAccessToken: async () => "guest-token",
}));
// Only showDialog is replaced. Counting its calls shows whether the passenger was told of a
// failure.
jest.mock("@/services/platform/dialog", () => ({
  ...jest.requireActual("@/services/platform/dialog"),
  showDialog: jest.fn(),
}));

/**
 * The IBAN stands here as it is stored, in capitals and without spaces; the form is given other
 * spellings of it.
 */
const account = { accountHolder: "Ada Berg", iban: "DE89370400440532013000" };

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
let cart: Cart;
/**
 * Collects what is logged, since some outcomes, such as a deleted checkout, are checked by their
 * log line.
 */
const lines: string[] = [];
beforeAll(async () => {
  sandbox = await connectSandbox();
  await languageReady;
  await i18n.changeLanguage("en-GB");
  logger.subscribe({ id: "test", severity: 1, callback: (...line) => lines.push(line.join(" ")) });
});
beforeEach(async () => {
  cart = await cartApi.createCart({
    ...{ agencyId: "46897", currencyId: "EUR", localeId: "en-GB" },
    pax: [
      { paxTypeId: "ADULT", items: [{ itemType: "CartFlightItem", productId: chooseFare().id }] },
    ],
  });
  // Takes the POST that created the cart, so that takeChanges doesn't report it.
  await sandbox.takeRequests();
  jest.mocked(showDialog).mockClear();
  // Empties the array in place, because the logger's callback goes on pushing into this same one.
  lines.length = 0;
});
afterEach(async () => {
  await cleanup();
  queryClient.clear();
  // One test switches the connection off, and the setting would otherwise carry over to the next.
  onlineManager.setOnline(true);
  await sandbox.scriptAnswers();
});

const getID = (...parts: string[]) =>
  generateTestID(["payment_method_screen", "price_selection_card", ...parts]) ?? "";
const press = (...parts: string[]) => fireEvent.press(screen.getByTestId(getID(...parts)));
/**
 * Has a long timeout, because one test holds an answer back for three seconds before the overview
 * can open.
 */
const findOverview = () => screen.findByText("Booking Overview", undefined, { timeout: 10_000 });
const getContinue = () => screen.getByRole("button", { name: "Continue" });
/**
 * Gives each request that isn't a GET as a short text. A POST with "PaymentMethodCreditCard"
 * becomes "POST CreditCard", and a body without a payment method shows its state, as in "PATCH
 * ABORTED".
 */
const takeChanges = async () => {
  // Whatever the screen still loads belongs to the requests.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  return (await sandbox.takeRequests())
    .filter(({ method }) => method !== "GET")
    .map(({ method, body }) => {
      const { paymentMethod, state } = body as Record<string, { paymentMethodType: string }>;
      return `${method} ${paymentMethod?.paymentMethodType.replace("PaymentMethod", "") ?? state}`;
    });
};
const getTotal = () =>
  screen.getByTestId(
    generateTestID(["payment_method_screen", "price_overview_card", "total_price"]) ?? "",
  );

const waitOutDoubleTap = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 550)));

/**
 * Returns once the payment rows are there and the total shows the cart's amount, so that both
 * queries have answered before a test presses anything.
 */
const open = async () => {
  const store = await openPurchaseStep(StackScreen.FlightBookPaymentSelection, cart);
  await screen.findByTestId(getID("credit_card", "row"));
  await waitFor(() => expect(getTotal()).toHaveTextContent(new RegExp(cart.totalAmount)));
  return store;
};

test("choosing the card opens a checkout with its fee, once, and Continue goes on with it", async () => {
  await open();
  expect(screen.getAllByRole("radio")).toHaveLength(3);
  expect(getContinue()).toBeDisabled();
  await press("credit_card", "row");
  await press("credit_card", "add_button");

  await waitFor(() => expect(getContinue()).toBeEnabled());
  // The card adds a fee of 5, so a cart of 100.00 would show 105.00.
  const total = (Number(cart.totalAmount) + 5).toFixed(2);
  await waitFor(() => expect(getTotal()).toHaveTextContent(new RegExp(total)));
  expect(await takeChanges()).toEqual(["POST CreditCard"]);

  await fireEvent.press(getContinue());
  expect(await findOverview()).toBeOnTheScreen();
  // Continue uses the checkout that the choice has opened and sends no further change.
  expect(await takeChanges()).toEqual([]);
});

test("going back gives the checkout up", async () => {
  await open();
  await press("credit_card", "row");
  await press("credit_card", "add_button");
  await act(async () => navigationRef.goBack());
  // The checkout is given up in the background after the screen has closed, so the log line tells
  // when it is done.
  await waitFor(() => expect(lines).toContain("Checkout successfully deleted"));
  expect(await takeChanges()).toEqual(["POST CreditCard", "PATCH ABORTED"]);
});

test("Continue with the row of the bank transfer open chooses that", async () => {
  await open();
  await press("bank_transfer", "row");
  // The row's own button is not pressed: for the bank transfer, Continue makes the choice itself.
  await fireEvent.press(getContinue());
  expect(await findOverview()).toBeOnTheScreen();
  expect(await takeChanges()).toEqual(["POST BankTransfer"]);
});

test("choices run one after another, the last one holds and Continue waits for it", async () => {
  const store = await open();
  // Put there beforehand to show that choosing another way to pay removes it.
  await act(async () => store.dispatch(flightSearchSlice.actions.setBankAccount(account)));
  // Delays only the first POST, so the bank transfer is chosen while the card is still being
  // processed.
  await sandbox.scriptAnswers({
    path: "/services/checkouts",
    method: "POST",
    delayMs: 3000,
    times: 1,
  });
  await press("credit_card", "row");
  await press("credit_card", "add_button");
  await press("bank_transfer", "row");
  await fireEvent.press(getContinue());

  expect(await findOverview()).toBeOnTheScreen();
  // The card's checkout is aborted before the next one is opened, so the two don't stand side by
  // side.
  expect(await takeChanges()).toEqual(["POST CreditCard", "PATCH ABORTED", "POST BankTransfer"]);
  expect(store.getState().flightSearch.bankAccount).toBeNull();
});

test.each([
  ["409", { status: 409 }],
  ["500", { status: 500 }],
  ["a lost connection", { drop: true }],
])("%s: the passenger is told and stays, and a second try succeeds", async (_name, fault) => {
  await open();
  await sandbox.scriptAnswers({ path: "/services/checkouts", method: "POST", times: 1, ...fault });
  await press("bank_transfer", "row");
  await fireEvent.press(getContinue());
  await waitFor(() => expect(showDialog).toHaveBeenCalledTimes(1));
  // Continue can be pressed again because the bank transfer's row is still open, not because a
  // choice was made.
  await waitFor(() => expect(getContinue()).toBeEnabled());
  // Continue must not lead on when the choice it made has failed.
  expect(screen.queryByText("Booking Overview")).toBeNull();
  expect(lines.join()).toContain("Error selecting payment method type");

  await waitOutDoubleTap();
  await fireEvent.press(getContinue());
  expect(await findOverview()).toBeOnTheScreen();
});

test("a bank account is asked for once a direct debit is chosen, and no request carries it", async () => {
  const store = await open();
  await press("sepa", "row");
  await press("sepa", "add_button");
  const findField = (name: string) =>
    screen.findByTestId(generateTestID(["add_sepa_details_modal", name, "field"]) ?? "");
  const type = async (name: string, text: string) =>
    fireEvent.changeText(await findField(`${name}_text_input`), text);
  const getDone = () => screen.getByRole("button", { name: "Done" });

  // Leaving a field is what brings up the message for an empty or invalid value, so the tests send
  // a blur.
  const leave = async (name: string) =>
    fireEvent(await findField(`${name}_text_input`), "blur", { nativeEvent: {} });

  await leave("card_holder");
  expect(await screen.findByText("Please enter")).toBeOnTheScreen();
  await type("card_holder", `${account.accountHolder} `);
  expect(await screen.findByText(/^Please remove the spaces/)).toBeOnTheScreen();
  await type("card_holder", account.accountHolder);
  // Differs from the valid IBAN only in its last digit, 1 instead of 0, so the check digits no
  // longer fit.
  await type("iban", "DE89 3704 0044 0532 0130 01");
  await leave("iban");
  expect(await screen.findByText("Please enter a valid IBAN.")).toBeOnTheScreen();
  expect(getDone()).toBeDisabled();

  // Small letters and spaces are accepted; what is shown and stored afterwards is the compact form
  // in capitals.
  await type("iban", "de89 3704 0044 0532 0130 00");
  await waitFor(() => expect(getDone()).toBeEnabled());
  await fireEvent.press(getDone());
  expect(await screen.findByTestId(getID("sepa", "iban", "value"))).toHaveTextContent(account.iban);
  expect(store.getState().flightSearch.bankAccount).toEqual(account);

  await waitOutDoubleTap();
  await press("sepa", "edit_button");
  expect(await findField("iban_text_input")).toHaveProp("value", account.iban);
  // Takes all requests since the start of the test. Finding "DirectDebit" first proves that the
  // choice was recorded, so the missing account data means something.
  const requests = JSON.stringify(await sandbox.takeRequests());
  expect(requests).toContain("DirectDebit");
  // Long enough not to stand in a random id.
  expect(requests).not.toMatch(/3704 ?0044|Ada Berg/);
});

test("a choice that fails opens no form and leaves nothing to go on with", async () => {
  await open();
  await press("credit_card", "row");
  await press("credit_card", "add_button");
  await waitFor(() => expect(getContinue()).toBeEnabled());
  // The card has been chosen by now, so this fault hits only the direct debit.
  await sandbox.scriptAnswers({ path: "/services/checkouts", method: "POST", status: 500 });
  await press("sepa", "row");
  await press("sepa", "add_button");

  await waitFor(() => expect(showDialog).toHaveBeenCalledTimes(1));
  // The earlier card choice doesn't come back: Continue is disabled and the total is the cart's
  // again, without the fee.
  await waitFor(() => expect(getContinue()).toBeDisabled());
  expect(screen.queryByTestId(/^.*add_sepa_details_modal/)).toBeNull();
  expect(getTotal()).toHaveTextContent(new RegExp(cart.totalAmount));
});

test("a cart that has changed elsewhere is read again after the refusal", async () => {
  await open();
  // Changes the cart without the screen knowing, so its copy is out of date and the next choice is
  // refused.
  await cartApi.updateCart({ localeId: "de-DE" }, { params: { cartId: cart.id } });
  await press("credit_card", "row");
  await press("credit_card", "add_button");
  await waitFor(() => expect(showDialog).toHaveBeenCalledTimes(1));
  expect(getContinue()).toBeDisabled();

  await waitOutDoubleTap();
  // Succeeds without leaving the screen, because the cart was read again after the refusal.
  await press("credit_card", "add_button");
  await waitFor(() => expect(getContinue()).toBeEnabled());
});

test("a choice waits for the cart that is being read", async () => {
  await open();
  await cartApi.updateCart({ localeId: "de-DE" }, { params: { cartId: cart.id } });
  await sandbox.scriptAnswers({ path: "/services/carts", method: "GET", delayMs: 500 });
  // The refetch is started but not awaited, so the choice is made while the slow GET is still
  // running. Sent with the old cart, it would be refused as in the test above.
  await act(async () => void queryClient.refetchQueries());
  await press("credit_card", "row");
  await press("credit_card", "add_button");
  await waitFor(() => expect(getContinue()).toBeEnabled());
  expect(showDialog).not.toHaveBeenCalled();
});

test("without a connection the passenger is told at once", async () => {
  await open();
  onlineManager.setOnline(false);
  await press("credit_card", "row");
  await press("credit_card", "add_button");
  await waitFor(() => expect(showDialog).toHaveBeenCalledTimes(1));
  // The choice stops before any request reaches the sandbox.
  expect(await takeChanges()).toEqual([]);
});

test("payment options that could not be loaded can be loaded again", async () => {
  // Only the payment options fail; the cart itself loads.
  const path = `/services/carts/${cart.id}/paymentOptions`;
  await sandbox.scriptAnswers({ path, status: 500, times: 1 });
  // The helper open would wait for a card row that can't appear yet.
  await openPurchaseStep(StackScreen.FlightBookPaymentSelection, cart);
  await fireEvent.press(await screen.findByRole("button", { name: "Try again" }));
  expect(await screen.findByTestId(getID("credit_card", "row"))).toBeOnTheScreen();
  expect(screen.queryByRole("button", { name: "Try again" })).toBeNull();
});
