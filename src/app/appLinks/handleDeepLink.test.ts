import { waitFor } from "@testing-library/react-native";
import { Alert } from "react-native";
import { remoteConfig } from "@/config/remoteConfig";
import { languageReady } from "@/i18n/i18n";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { setCrashCollectionEnabled } from "@/services/platform/records";
import { store } from "@/state/store";
import { navigationRef } from "@/ui/navigation/navigationRef";
import { ensureAddresses } from "../configuration";
import { storedDataShown } from "../StoredDataShown";
import { handleDeepLink } from "./handleDeepLink";
import { screensReady } from "./screensReady";

const booking = { bookingRef: "71999999", lastName: "Da Costa", deptDate: "2030-01-02" };
const getLoadingWindow = () => store.getState().ui.loadingPopUp;

beforeAll(() => languageReady);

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
