/*
 * Checks, on a fake clock, that reading a secret is tried again after an error or silence, and
 * given up in the end.
 */
import { getItemAsync } from "expo-secure-store";
import { keychain } from "./keychain";

jest.mock("expo-secure-store", () => ({ getItemAsync: jest.fn() }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("a keychain that fails and keeps silent is asked again", async () => {
  // The first call fails, the second never settles, and only the third answers.
  jest
    .mocked(getItemAsync)
    .mockRejectedValueOnce(new Error("locked"))
    .mockReturnValueOnce(new Promise(() => {}))
    .mockResolvedValue("secret");
  const secret = keychain.getSecret("service");
  await jest.advanceTimersByTimeAsync(2_000);
  expect(await secret).toBe("secret");
});

test("one that never answers keeps nobody waiting for good", async () => {
  jest.mocked(getItemAsync).mockReturnValue(new Promise(() => {}));
  // Attached before the clock moves, so that the rejection already has a handler.
  const reading = expect(keychain.getSecret("service")).rejects.toThrow();
  await jest.advanceTimersByTimeAsync(10_000);
  await reading;
});
