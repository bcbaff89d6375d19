import { Camera } from "expo-camera";
import { getPermissionsAsync, requestPermissionsAsync } from "expo-notifications";
import { requestCameraPermission, requestNotificationPermission } from "./permissions";

jest.mock("expo-camera", () => ({
  Camera: { getCameraPermissionsAsync: jest.fn(), requestCameraPermissionsAsync: jest.fn() },
}));
jest.mock("expo-notifications", () => ({
  getPermissionsAsync: jest.fn(),
  requestPermissionsAsync: jest.fn(),
  IosAuthorizationStatus: { PROVISIONAL: 3, EPHEMERAL: 4 },
}));

const held = { granted: true, canAskAgain: true };
const open = { granted: false, canAskAgain: true };
const quiet = { ...open, ios: { status: 3 } };

describe.each([
  {
    name: "camera",
    run: requestCameraPermission,
    check: Camera.getCameraPermissionsAsync as jest.Mock,
    request: Camera.requestCameraPermissionsAsync as jest.Mock,
  },
  {
    name: "notifications",
    run: requestNotificationPermission,
    check: getPermissionsAsync as jest.Mock,
    request: requestPermissionsAsync as jest.Mock,
  },
])("the permission for $name", ({ run, check, request }) => {
  beforeEach(() => {
    check.mockReset();
    request.mockReset();
  });

  test("is asked for only while it isn't held", async () => {
    check.mockResolvedValue(held);
    expect(await run()).toBe(true);
    expect(request).not.toHaveBeenCalled();

    check.mockResolvedValue(open);
    request.mockResolvedValue(held);
    expect(await run()).toBe(true);
    request.mockResolvedValue({ granted: false, canAskAgain: false });
    expect(await run()).toBe(false);
  });

  test("counts as refused when it can't be found out", async () => {
    check.mockResolvedValue(open);
    request.mockRejectedValue(new Error("no answer"));
    expect(await run()).toBe(false);
  });
});

test("quiet notifications count as allowed", async () => {
  jest.mocked(getPermissionsAsync as jest.Mock).mockResolvedValue(quiet);
  expect(await requestNotificationPermission()).toBe(true);
});
