import AsyncStorage from "@react-native-async-storage/async-storage";
import { getItemAsync } from "expo-secure-store";
import { logError } from "../logging/logError";
import { persistentStorage } from "./persistentStorage";

jest.mock("../logging/logError", () => ({ logError: jest.fn() }));
jest.mock("expo-secure-store", () => ({
  getItemAsync: jest.fn(async () => null),
  setItemAsync: async () => {},
}));

test("keeps texts until they are removed", async () => {
  expect(await persistentStorage.getItem("note")).toBeNull();
  await persistentStorage.setItem("note", "");
  expect(await persistentStorage.getItem("note")).toBe("");
  await persistentStorage.removeItem("note");
  expect(await persistentStorage.getItem("note")).toBeNull();
});

test.each([
  ["root", "persist:root"],
  ["@booking-retrievals", "@booking-retrievals"],
  ["@boarding-passes", "@boarding-passes"],
])("takes %s over from the previous version's storage, once", async (key, previousKey) => {
  await AsyncStorage.setItem(previousKey, "old");

  expect(await persistentStorage.getItem(key)).toBe("old");
  expect(await AsyncStorage.getItem(previousKey)).toBeNull();

  await persistentStorage.removeItem(key);
  await AsyncStorage.setItem(previousKey, "late");
  expect(await persistentStorage.getItem(key)).toBeNull();
});

test("leaves other keys of the ordinary storage alone", async () => {
  await AsyncStorage.setItem("other", "text");
  expect(await persistentStorage.getItem("other")).toBeNull();
});

test("writes nothing over data that the keychain would not open at the start", () =>
  jest.isolateModulesAsync(async () => {
    jest.mocked(getItemAsync).mockRejectedValueOnce(new Error("locked"));
    const closedStorage = require("./persistentStorage").persistentStorage;

    await expect(closedStorage.getItem("root")).rejects.toThrow("locked");
    await expect(closedStorage.setItem("root", "{}")).rejects.toThrow("locked");
    expect(logError).toHaveBeenCalledWith(expect.objectContaining({ error: new Error("locked") }));
  }));
