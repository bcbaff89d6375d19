/*
 * Checks which token Android gets with and without the Firebase file, by faking the build variable
 * and the system's answer.
 */
import { getDevicePushTokenAsync } from "expo-notifications";
import { getBuildVariable } from "@/common/buildVariables";
import { deviceMessaging } from "./deviceMessaging";

jest.mock("expo-notifications", () => ({ getDevicePushTokenAsync: jest.fn() }));
jest.mock("@/common/buildVariables", () => ({ getBuildVariable: jest.fn() }));

test("a build without a Firebase file has a token of its own, which one with the file never uses", async () => {
  // Were the system asked in spite of the missing file, this error would show.
  jest.mocked(getDevicePushTokenAsync).mockRejectedValue(new Error("no Firebase"));
  jest.mocked(getBuildVariable).mockReturnValue("");
  const ownToken = await deviceMessaging.getToken();
  expect(ownToken).toMatch(/.{16}/);
  expect(await deviceMessaging.getToken()).toBe(ownToken);

  // With the file, a failure reaches the caller rather than being hidden by the stored key.
  jest.mocked(getBuildVariable).mockReturnValue("google-services.json");
  await expect(deviceMessaging.getToken()).rejects.toThrow("no Firebase");
  jest.mocked(getDevicePushTokenAsync).mockResolvedValue({ type: "android", data: "real" });
  expect(await deviceMessaging.getToken()).toBe("real");
});
