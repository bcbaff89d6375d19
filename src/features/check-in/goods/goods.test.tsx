/*
 * Runs the two confirmation screens in a navigator against a delivery placed in the query cache.
 * The tests follow the way from the dangerous goods to the end for different travel documents,
 * check the spoken labels, and try the link with and without an in-app browser. The language is
 * set once before all tests, because they find elements by their English texts. The cache is
 * emptied after each test, so no delivery reaches the next one.
 */
import { cleanup, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { i18n, languageReady } from "@/i18n/i18n";
import { deliveryHooks } from "@/services/backend/delivery/deliveryApi";
import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";
import { queryClient } from "@/services/backend/queryClient";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { createDelivery, createDeliveryPax } from "@/services/backend/testing/createDelivery";
import { showDialog } from "@/services/platform/dialog";
import { isInAppBrowserAvailable, openInAppBrowser } from "@/services/platform/inAppBrowser";
import { getOpenRoute, openCheckInStep } from "../testing/openCheckInStep";
import { DangerousGoodsScreen } from "./DangerousGoodsScreen";
import { EntryRegulationsConfirmationScreen } from "./EntryRegulationsConfirmationScreen";

// Jest moves these mocks above the imports, so the screens get them, too.
jest.mock("@/services/platform/dialog", () => ({ showDialog: jest.fn() }));
// By default the in-app browser is there and opens; the last test overrides the first of these.
jest.mock("@/services/platform/inAppBrowser", () => ({
  isInAppBrowserAvailable: jest.fn(async () => true),
  openInAppBrowser: jest.fn(async () => {}),
}));

// The language can be changed only after the first one has loaded.
beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
  await connectSandbox();
});
// The screens are unmounted first, so that none is still reading the cache when it is emptied.
afterEach(async () => {
  await cleanup();
  queryClient.clear();
});

/**
 * Puts the delivery into the cache before the screens open, as they don't fetch it themselves. The
 * key has to be built with the same path, ID and query as the one useDelivery reads, or the
 * screens would find no passengers.
 */
const open = async (...pax: DeliveryPax[]) => {
  const delivery = createDelivery({ pax });
  const config = {
    params: { deliveryId: delivery.id },
    queries: { checkAcceptanceCriteria: true },
  };
  const key = deliveryHooks.getKeyByPath("get", "/deliveries/:deliveryId", config);
  queryClient.setQueryData(key, delivery);
  await openCheckInStep({
    steps: {
      "online-check-in>dangerous-goods": DangerousGoodsScreen,
      "online-check-in>entry-regulations": EntryRegulationsConfirmationScreen,
    },
    deliveryId: delivery.id,
  });
};
const confirm = async () => {
  // The screen before may still be mounted below the open one, with a button of the same name. The
  // last match belongs to the screen on top.
  const buttons = await screen.findAllByRole("button", { name: "Confirm & continue" });
  await fireEvent.press(buttons.at(-1) as never);
};

const passport = { documentType: "PASSPORT" } as const;
const withPassport = createDeliveryPax(1, { regulatoryDocuments: [passport] });

// Only a valid passport of a selected passenger shortens the way: one with an error message
// doesn't count, nor does that of a passenger who isn't selected.
test.each<[string, string, DeliveryPax]>([
  ["a passport", "success", withPassport],
  [
    "a refused passport",
    "entry-regulations",
    { ...withPassport, regulatoryDocuments: [{ ...passport, errorMessage: "unreadable" }] },
  ],
  [
    "the passport of somebody who stays behind",
    "entry-regulations",
    { ...withPassport, selected: false },
  ],
])("with %s the way leads to %s", async (_, next, passenger) => {
  // The second passenger has no passport of the table's, which shows in the first case that one
  // passenger's document is enough for all.
  await open(passenger, createDeliveryPax(2));
  await confirm();
  await waitFor(() => expect(getOpenRoute()?.name).toBe(`online-check-in>${next}`));
  expect(getOpenRoute()?.params).toEqual({ deliveryId: "delivery-1" });
  // The short way ends here; the others still have to pass the entry regulations.
  if (next === "success") return;

  await screen.findByText(/^I confirm that I have informed myself/);
  await confirm();
  await waitFor(() => expect(getOpenRoute()?.name).toBe("online-check-in>success"));
});

test("screen readers hear how long each list is, and where in it they are", async () => {
  await open(createDeliveryPax());
  const title = "Prohibited in carry-on baggage and checked baggage";
  expect(screen.getByLabelText(`${title} items list, 10 items`)).toBeOnTheScreen();
  // The fourth item has index 3, so this also checks that counting starts at 1.
  screen.getByLabelText("Item 4 of 10: Gas cylinders, camping gas");
});

test("the airline's page opens in the app, or outside once the passenger agrees", async () => {
  await open(createDeliveryPax());
  const link = screen.getByRole("link", { name: "Hazardous Goods" });
  await fireEvent.press(link);
  await waitFor(() => expect(openInAppBrowser).toHaveBeenCalledTimes(1));
  expect(showDialog).not.toHaveBeenCalled();
  const address = jest.mocked(openInAppBrowser).mock.lastCall?.[0];
  expect(address).toContain("hazardous-goods");
  // Takes the first screen away, so that the link found below is the one of the second opening.
  await cleanup();

  // A check that fails is treated like a missing browser: the passenger is asked before leaving
  // the app.
  jest.mocked(isInAppBrowserAvailable).mockRejectedValue(new Error("no browser"));
  await open(createDeliveryPax());
  await fireEvent.press(screen.getByRole("link", { name: "Hazardous Goods" }));
  await waitFor(() =>
    expect(showDialog).toHaveBeenCalledWith(
      expect.objectContaining({
        title: "You are about to open the page for hazardous goods",
        buttons: [
          expect.objectContaining({ text: "OK" }),
          expect.objectContaining({ text: "Cancel" }),
        ],
      }),
    ),
  );
});
