/*
 * Runs the scanner screen and the permission hook in a real navigation stack, with the camera view
 * and expo-camera's permission calls replaced. The tests play the camera by calling the props it
 * was last given, then look at the route, the texts on screen or the number of alerts. Entry
 * stands for the screen the scanner is opened from and exposes the permission hook. The mocks are
 * shared by the whole file, so their answers are set anew before each test.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Camera } from "expo-camera";
import { Alert, AppState, Text } from "react-native";
import "@/i18n/i18n";
import { StackScreen } from "@/navigation/routeNames";
import type { PassportCameraProps, ScannedPassport } from "@/services/platform/passportCamera";
import { NavContainer } from "@/ui/navigation/NavContainer";
import { navigate, navigationRef } from "@/ui/navigation/navigationRef";
import { getScanArea } from "./getScanArea";
import { PassportScanScreen } from "./PassportScanScreen";
import { useCameraPermission } from "./useCameraPermission";

/**
 * Holds the props of the latest render, so isOn is current and the callbacks can be called as the
 * camera would. The prefix "mock" is needed: Jest lifts jest.mock above the other code and lets
 * its factory refer to outer variables only with such a name.
 */
let mockCamera: PassportCameraProps;
jest.mock("@/services/platform/passportCamera", () => ({
  PassportCamera: (props: PassportCameraProps) => {
    mockCamera = props;
    return null;
  },
}));
jest.mock("expo-camera", () => ({
  Camera: { getCameraPermissionsAsync: jest.fn(), requestCameraPermissionsAsync: jest.fn() },
}));

const granted = { granted: true, canAskAgain: true };
const open = { granted: false, canAskAgain: true };
const blocked = { granted: false, canAskAgain: false };
const check = jest.mocked(Camera.getCameraPermissionsAsync as jest.Mock);
const request = jest.mocked(Camera.requestCameraPermissionsAsync as jest.Mock);

const passport = { lastName: "OKAFOR" } as ScannedPassport;
const params = { deliveryId: "delivery", paxId: "pax" };
const Stack = createNativeStackNavigator();

/**
 * Filled whenever Entry renders, since a hook can't be called outside a component; a test has to
 * open the entry before using it.
 */
let handleCameraPermission: ReturnType<typeof useCameraPermission>["handleCameraPermission"];
const Entry = () => {
  ({ handleCameraPermission } = useCameraPermission());
  return <Text>entry</Text>;
};

const openEntry = () =>
  render(
    <NavContainer>
      <Stack.Navigator>
        <Stack.Screen name={StackScreen.AddTravelDocumentEntry} component={Entry} />
        <Stack.Screen
          name={StackScreen.PassportScanScreen}
          component={PassportScanScreen as React.ComponentType}
        />
        <Stack.Screen name={StackScreen.AddTravelDocumentManual}>
          {() => <Text>form</Text>}
        </Stack.Screen>
        <Stack.Screen name={StackScreen.PassportScanConfirmation}>
          {() => <Text>confirmation</Text>}
        </Stack.Screen>
      </Stack.Navigator>
    </NavContainer>,
  );

// The camera is granted unless a test says otherwise. A request has no answer by default, so a
// test that gets as far as asking must supply one.
beforeEach(() => {
  jest.spyOn(Alert, "alert").mockReset();
  check.mockReset().mockResolvedValue(granted);
  request.mockReset();
});

test("a read passport leads to its confirmation, which alone remains", async () => {
  await openEntry();
  await act(() => navigate(StackScreen.PassportScanScreen, params));
  expect(mockCamera.isOn).toBe(true);
  // Both reads arrive before React renders again, so state alone couldn't hold back the second.
  await act(() => {
    mockCamera.onRead(passport);
    mockCamera.onRead(passport);
  });
  expect(screen.getByText("confirmation")).toBeOnTheScreen();
  // The array must match in length too, so this also proves that the entry and the scanner have
  // left the stack.
  expect(navigationRef.getRootState()?.routes).toMatchObject([
    { params: { ...params, scannedPassport: passport } },
  ]);
});

test("the camera is on only while the scanner is seen", async () => {
  // The spy has to be in place before anything renders, because moveApp finds the listeners in its
  // recorded calls.
  const listen = jest.spyOn(AppState, "addEventListener");
  await openEntry();
  await act(() => navigate(StackScreen.PassportScanScreen, params));
  const moveApp = (state: "active" | "background") =>
    act(() => {
      // The state changes before the listeners are told, since useSyncExternalStore reads its
      // snapshot again as soon as it is notified.
      AppState.currentState = state;
      for (const [event, tell] of listen.mock.calls) if (event === "change") tell(state);
    });
  await moveApp("background");
  expect(mockCamera.isOn).toBe(false);
  await moveApp("active");
  expect(mockCamera.isOn).toBe(true);
  await act(() =>
    navigate(StackScreen.PassportScanConfirmation, { ...params, scannedPassport: passport }),
  );
  expect(mockCamera.isOn).toBe(false);
});

test("whoever scans for long is told what helps, and can type instead", async () => {
  await openEntry();
  // The clock is replaced before the scanner mounts, so that the timers it starts are the fake
  // ones. Nothing is offered after 9 seconds; after 10.5 in all, the hint and the button are
  // there.
  jest.useFakeTimers();
  await act(() => navigate(StackScreen.PassportScanScreen, params));
  const name = "Enter manually";
  await act(() => jest.advanceTimersByTime(9_000));
  expect(screen.queryByRole("button", { name })).toBeNull();
  await act(() => jest.advanceTimersByTime(1_500));
  jest.useRealTimers();
  expect(screen.getByText(/^Not read yet\?/)).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole("button", { name }));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: StackScreen.AddTravelDocumentManual,
    params,
  });
});

test.each([
  ["a phone", 412, 850, 371, 298],
  ["a column in a wide window", 600, 740, 526, 370],
  ["a phone on its side", 915, 350, 249, 175],
])("the frame in %s fits a page", (_, width, height, frameWidth, frameHeight) => {
  // The phone is tall: 0.9 × 412 = 371 is less than 0.35 × 850 × 125/88 = 423, so the fixed
  // fractions hold. The column is wide, and half its height limits the frame: 370 × 125/88 = 526.
  // On its side the phone gives 175 × 125/88 = 249.
  const area = getScanArea({ width, height });
  expect(Math.round(area.width * width)).toBe(frameWidth);
  expect(Math.round(area.height * height)).toBe(frameHeight);
});

test("a camera out of reach is told once, on the screen before", async () => {
  await openEntry();
  await act(() => navigate(StackScreen.PassportScanScreen, params));
  await act(() => {
    mockCamera.onUnavailable();
    mockCamera.onUnavailable();
  });
  expect(navigationRef.getCurrentRoute()?.name).toBe(StackScreen.AddTravelDocumentEntry);
  expect(Alert.alert).toHaveBeenCalledTimes(1);
});

test("whoever refuses the camera for good is told so at the next attempt", async () => {
  await openEntry();
  const ask = async (known: object, answer?: object) => {
    check.mockResolvedValue(known);
    request.mockResolvedValue(answer);
    const isAllowed = await handleCameraPermission();
    const alerts = jest.mocked(Alert.alert).mock.calls.length;
    jest.mocked(Alert.alert).mockClear();
    return [isAllowed, alerts];
  };
  // The order matters, as each call builds on what the hook remembers. The first final refusal is
  // silent and the second is told; being granted clears the memory, so the refusal after that is
  // silent again.
  expect(await ask(open, open)).toEqual([false, 0]);
  expect(await ask(open, blocked)).toEqual([false, 0]);
  expect(await ask(open, blocked)).toEqual([false, 1]);
  expect(await ask(blocked)).toEqual([false, 1]);
  expect(await ask(open, granted)).toEqual([true, 0]);
  expect(await ask(open, blocked)).toEqual([false, 0]);
  expect(await ask(granted)).toEqual([true, 0]);
});
