/*
 * Renders cards with the native wallet module mocked and follows a press up to the wallet call,
 * the alert or the opened link. The wallet's answer is played by emitting its event by hand, and
 * alerts are answered by calling the handler of the button with the given label.
 */
import { configureStore } from "@reduxjs/toolkit";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Alert, DeviceEventEmitter, Linking } from "react-native";
import { Provider } from "react-redux";
import { i18n, languageReady } from "@/i18n/i18n";
import { collectRecords } from "@/services/platform/records/testing/collectRecords";
import { RNPassCoreModule } from "@/services/platform/wallet/RNPassCoreModule";
import { systemSlice } from "@/state/system/systemSlice";
import { addToWallet, WalletButtonWrapper } from ".";

// The factory is hoisted above the imports, so it has to require React Native itself. With
// DeviceEventEmitter in place of the native emitter, report reaches the listeners of the mounted
// cards.
jest.mock("@/services/platform/wallet/RNPassCoreModule", () => ({
  RNPassCoreModule: { canAddPasses: jest.fn(), addPasses: jest.fn() },
  RNPassCoreEventEmitter: require("react-native").DeviceEventEmitter,
}));
const wallet = jest.mocked(RNPassCoreModule);

const URLS = ["https://passes.example/anna.pkpass", "https://passes.example/ben.pkpass"];

let alert: jest.SpyInstance<void, Parameters<typeof Alert.alert>>;
let getRecords: ReturnType<typeof collectRecords>;

beforeEach(async () => {
  // Buttons and alerts are found by their English text, which needs the language to be loaded.
  await languageReady;
  jest.useFakeTimers();
  getRecords = collectRecords();
  alert = jest.spyOn(Alert, "alert").mockImplementation(() => {});
  jest.spyOn(Linking, "canOpenURL").mockResolvedValue(true);
  wallet.canAddPasses.mockResolvedValue(true);
});
afterEach(async () => {
  await getRecords();
  jest.restoreAllMocks();
});

const renderCards = async (urls: (string | undefined)[], allowTracking = false) => {
  const store = configureStore({ reducer: { system: systemSlice.reducer } });
  store.dispatch(systemSlice.actions.setTrackingEnabled(allowTracking));
  await render(
    <Provider store={store}>
      {urls.map((url) => (
        <WalletButtonWrapper
          key={String(url)}
          url={url}
          loading={false}
          onPress={() => void addToWallet(url)}
        />
      ))}
    </Provider>,
  );
};

/**
 * The card number counts only the buttons of this name, in the order of rendering.
 */
const pressButton = (name: string, card = 0) => {
  const button = screen.getAllByRole("button", { name })[card];
  if (!button) throw new Error(`Card ${card} has no button "${name}"`);
  return fireEvent.press(button);
};
const BADGE = "Add boarding pass to the wallet";
const DOWNLOAD = "Download boarding pass";

const report = (status: string) => act(() => DeviceEventEmitter.emit("addPassResult", { status }));
/**
 * Presses a button of the latest alert. The handler may open a further alert, which the next call
 * then answers.
 */
const pressAlertButton = (label: string) =>
  act(async () => alert.mock.lastCall?.[2]?.find(({ text }) => text === label)?.onPress?.());

test("a cancelled add offers the download of that card's pass, once", async () => {
  await renderCards(URLS);
  await pressButton(BADGE, 1);
  // Only the second card was pressed, yet both hear each report. An added pass calls for no alert.
  await report("added");
  expect(alert).not.toHaveBeenCalled();

  await report("cancelled");
  expect(alert).toHaveBeenCalledTimes(1);

  const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  // Download first asks whether to leave the app; the link opens after Yes, with the second card's
  // address.
  await pressAlertButton("Download");
  await pressAlertButton("Yes");
  expect(openURL).toHaveBeenCalledWith(URLS[1]);
});

test.each([true, false])("with tracking allowed %p the pass is added", async (allowTracking) => {
  await renderCards(URLS.slice(0, 1), allowTracking);
  await pressButton(BADGE);
  // The address reaches the wallet with the service appended, whether or not tracking is allowed.
  expect(wallet.addPasses).toHaveBeenLastCalledWith(`${URLS[0]}?service=android`);
  const events = (await getRecords()).filter(({ kind }) => kind === "event");
  expect(events).toMatchObject(allowTracking ? [{ name: "wallet_add" }] : []);
});

test.each([
  ["can't take passes", () => wallet.canAddPasses.mockResolvedValue(false)],
  ["doesn't answer", () => wallet.canAddPasses.mockRejectedValue(new Error("no answer"))],
])(
  "a wallet that %s leaves the download, and a pass without a file an alert",
  async (_, arrange) => {
    // A refusal and a failed call must look the same to the user: the badge gives way to the
    // download button.
    arrange();
    await renderCards([URLS[0], undefined]);
    await pressButton(DOWNLOAD);
    expect(alert.mock.lastCall?.[1]).toBe(i18n.t("general:open_external_link"));
    await pressButton(DOWNLOAD, 1);
    expect(alert.mock.lastCall?.[1]).toBe(i18n.t("general:try_again_later"));
  },
);
