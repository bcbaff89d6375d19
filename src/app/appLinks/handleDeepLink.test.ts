import { waitFor } from "@testing-library/react-native";
import { Alert } from "react-native";
import { remoteConfig } from "@/config/remoteConfig";
import { i18n, languageReady } from "@/i18n/i18n";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { setCrashCollectionEnabled } from "@/services/platform/records";
import { store } from "@/state/store";
import { uiSlice } from "@/state/ui/uiSlice";
import { navigationRef } from "@/ui/navigation/navigationRef";
import { ensureAddresses } from "../configuration";
import { storedDataShown } from "../StoredDataShown";
import { handleDeepLink } from "./handleDeepLink";
import { screensReady } from "./screensReady";

type Trip = Record<"name" | "bookingCode" | "lastName" | "departureDate", string>;

const booking = { bookingRef: "71999999", lastName: "Da Costa", deptDate: "2030-01-02" };
const getLoadingWindow = () => store.getState().ui.loadingPopUp;

beforeAll(() => languageReady);
afterEach(() => jest.restoreAllMocks());

test("on a first start a link waits, in a window that can be closed, until it can ask a service", async () => {
  const sandbox = await connectSandbox();
  await setCrashCollectionEnabled(true);
  const alert = jest.spyOn(Alert, "alert").mockImplementation(() => {});
  jest.spyOn(navigationRef, "navigate").mockImplementation(() => {});
  const body = { code: "RT_1001", message: "No booking for Ada Da Costa" };
  await sandbox.scriptAnswers({ path: "/api/booking", body });

  const address = remoteConfig.getString("api_url");
  await sandbox.configure({ api_url: null });

  storedDataShown.settle();
  const handling = handleDeepLink({ booking }, "add_booking");
  const closableWindow = { visible: true, isCancelable: true };
  await waitFor(() => expect(getLoadingWindow()).toMatchObject(closableWindow));
  screensReady.settle();
  void ensureAddresses();
  expect(alert).not.toHaveBeenCalled();
  expect(await sandbox.takeRequests()).toEqual([]);

  await sandbox.configure({ api_url: address });
  await handling;
  expect(await sandbox.takeRequests()).toHaveLength(1);
  expect(alert).toHaveBeenCalledTimes(1);
  expect(getLoadingWindow().visible).toBe(false);

  const readRecords = async () => (await sandbox.control("GET", "/records")).text();
  await waitFor(async () => expect(await readRecords()).toContain("handleDeepLink"));
  expect(await readRecords()).not.toMatch(/Ada|Costa|71999999|2030/);
});

test("whoever has closed the window stays where they are, and hears what became of the link", async () => {
  const sandbox = await connectSandbox();
  const alert = jest.spyOn(Alert, "alert").mockImplementation(() => {});
  const navigate = jest.spyOn(navigationRef, "navigate").mockImplementation(() => {});
  const { toggleLoadingIndicator } = uiSlice.actions;
  const stopClosing = store.subscribe(() => {
    if (getLoadingWindow().isCancelable) store.dispatch(toggleLoadingIndicator({ visible: false }));
  });
  const trips: Trip[] = await (await sandbox.control("GET", "/trips")).json();
  const {
    bookingCode = "",
    lastName = "",
    departureDate = "",
  } = trips.find(({ name }) => name === "family") ?? {};

  const found = { bookingRef: bookingCode, lastName, deptDate: departureDate };
  for (const wanted of [found, booking]) await handleDeepLink({ booking: wanted }, "add_booking");
  stopClosing();

  expect(getLoadingWindow().visible).toBe(false);
  expect(navigate).not.toHaveBeenCalled();
  expect(alert).not.toHaveBeenCalled();
  expect(store.getState().bookings.data).toHaveLength(1);
  expect(store.getState().ui.pendingBannerNotifications).toEqual([
    { message: i18n.t("general:msg_booking_added"), isFailure: false },
    { message: i18n.t("general:booking_not_found"), isFailure: true },
  ]);
});
