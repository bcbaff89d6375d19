import { act, renderHook } from "@testing-library/react-native";
import {
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from "expo-location";
import { AppState } from "react-native";
import { wait } from "@/common/wait";
import { useGeoLocation } from "./useGeoLocation";

jest.mock("expo-location", () => ({
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
  getCurrentPositionAsync: jest.fn(),
}));
jest.mock("@/services/platform/notice", () => ({ showNotice() {} }));
jest.mock("@/ui/components/tracking", () => ({
  ...jest.requireActual("@/ui/components/tracking"),
  useAnalyticsScreenContext: () => ({ log() {} }),
}));

const held = { granted: true, canAskAgain: true } as never;
const open = { granted: false, canAskAgain: true } as never;

/** A question of Android's takes the focus of the app's window, and gives it back once it is answered. */
const playAndroid = ({ isHeld, isLocationOn }: { isHeld: boolean; isLocationOn: boolean }) => {
  // Does nothing until a focus listener is registered, which happens only when the hook is
  // rendered after this setup.
  let returnFocus = () => {};
  jest.spyOn(AppState, "addEventListener").mockImplementation((event, listener) => {
    if (event === "focus") returnFocus = listener as () => void;
    return { remove() {} };
  });
  let permission = isHeld ? held : open;
  jest.mocked(getForegroundPermissionsAsync).mockImplementation(async () => permission);
  jest.mocked(requestForegroundPermissionsAsync).mockImplementation(async () => {
    permission = held;
    // The timer fires after the answer has reached the hook but before the 10 ms of the position
    // read are over, so the focus returns while the request is still running.
    setTimeout(returnFocus);
    return permission;
  });
  jest.mocked(getCurrentPositionAsync).mockImplementation(async (options) => {
    await wait(10);
    if (isLocationOn) return { coords: { latitude: 51.3, longitude: 9.5 } } as never;
    // A read that isn't told to stay silent counts as a question, so it gives the focus back even
    // though it fails. By then the request has ended and the hook checks again.
    if (options?.mayShowUserSettingsDialog !== false) setTimeout(returnFocus);
    throw new Error("no location");
  });
  // The wrapper looks the listener up when it is called; handing out the variable itself would fix
  // the empty function.
  return { returnFocus: () => returnFocus() };
};

/**
 * Real time, long enough for several faked reads of 10 ms each and the timers between them.
 */
const settle = () => act(() => wait(200));

afterEach(() => jest.resetAllMocks());

test("a permission that is held isn't asked for, and each return reads the position once", async () => {
  const android = playAndroid({ isHeld: true, isLocationOn: true });
  const { result } = await renderHook(useGeoLocation);
  await settle();
  expect(result.current.geoLocation).toBe("51.300000,9.500000");
  await act(async () => android.returnFocus());
  await settle();

  expect(requestForegroundPermissionsAsync).not.toHaveBeenCalled();
  // One read belongs to the opening and one to the played return of the focus.
  expect(getCurrentPositionAsync).toHaveBeenCalledTimes(2);
});

test("the focus that comes back from the question doesn't read the position a second time", async () => {
  playAndroid({ isHeld: false, isLocationOn: true });
  const { result } = await renderHook(useGeoLocation);
  await act(() => result.current.request());
  await settle();

  expect(requestForegroundPermissionsAsync).toHaveBeenCalledTimes(1);
  // The check on opening finds no permission and reads nothing, so the single read is the
  // request's own.
  expect(getCurrentPositionAsync).toHaveBeenCalledTimes(1);
});

test("only the passenger's own request asks to switch the device's location on", async () => {
  playAndroid({ isHeld: true, isLocationOn: false });
  const { result } = await renderHook(useGeoLocation);
  await settle();
  await act(() => result.current.request());
  await settle();

  // Reads that leave the option out count as questions as well. The silent reads on opening and
  // after the focus returns drop out, which leaves the passenger's one.
  const questions = jest
    .mocked(getCurrentPositionAsync)
    .mock.calls.filter(([options]) => options?.mayShowUserSettingsDialog !== false);
  expect(questions).toHaveLength(1);
});
