/*
 * Checks that `loadFonts` resolves even if loading fails or hangs; the fake clock moves 10
 * seconds, beyond the 8 that it waits at most.
 */
import { loadAsync } from "expo-font";
import { loadFonts } from "./loadFonts";

jest.mock("expo-font");

afterEach(() => jest.useRealTimers());

test.each([
  ["can't be loaded", () => Promise.reject(new Error("offline"))],
  ["never comes", () => new Promise<never>(() => {})],
])("a font that %s doesn't keep the app from starting", async (_, load) => {
  jest.useFakeTimers();
  jest.mocked(loadAsync).mockImplementation(load);
  const loading = loadFonts();
  await jest.advanceTimersByTimeAsync(10_000);
  await expect(loading).resolves.toBeUndefined();
});
