/*
 * Checks that the storage keeps texts, takes entries over from AsyncStorage and leaves the old
 * ones in place when the device fails. `openAnew` loads the module afresh to play a new start.
 * Failures are put into the mocked `getItemAsync` and `multiGet`, and fake timers carry the
 * repeated calls forward.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { getItemAsync } from "expo-secure-store";
import { recordCrash } from "../records";
import { persistentStorage } from "./persistentStorage";

// Only `recordCrash` is replaced, so that a test can see whether a failure was recorded; the rest
// of the module stays real.
jest.mock("../records", () => ({ ...jest.requireActual("../records"), recordCrash: jest.fn() }));
jest.mock("expo-secure-store", () => ({
  getItemAsync: jest.fn(async () => null),
  setItemAsync: async () => {},
}));

test("keeps texts until they are removed", async () => {
  expect(await persistentStorage.getItem("note")).toBeNull();
  await persistentStorage.setItem("note", "");
  // An empty text is a stored value and must not be taken for a missing one.
  expect(await persistentStorage.getItem("note")).toBe("");
  await persistentStorage.removeItem("note");
  expect(await persistentStorage.getItem("note")).toBeNull();
});

/** As after a start of the app. */
const openAnew = (): typeof persistentStorage => {
  let storage = persistentStorage;
  // The isolated registry runs the module's top level again, so its own variables begin anew.
  jest.isolateModules(() => {
    storage = require("./persistentStorage").persistentStorage;
  });
  return storage;
};

test.each([
  ["root", "persist:root"],
  ["@booking-retrievals", "@booking-retrievals"],
  ["@boarding-passes", "@boarding-passes"],
])("takes %s over from the previous version's storage, once", async (key, previousKey) => {
  await AsyncStorage.setItem(previousKey, "old");
  const storage = openAnew();

  expect(await storage.getItem(key)).toBe("old");
  expect(await AsyncStorage.getItem(previousKey)).toBeNull();

  await storage.removeItem(key);
  await AsyncStorage.setItem(previousKey, "late");
  // A second takeover would give "late" here; null shows that the old key isn't looked at again.
  expect(await storage.getItem(key)).toBeNull();
});

test("leaves other keys of the ordinary storage alone", async () => {
  await AsyncStorage.setItem("other", "text");
  expect(await persistentStorage.getItem("other")).toBeNull();
});

describe("a device that doesn't answer as it should", () => {
  /** How often the device is asked before it counts as failed. */
  const CALLS = 4;
  const refuse = () => Promise.reject(new Error("locked"));
  // This promise never settles, so only a time limit on the caller's side can end the wait.
  const keepSilent = () => new Promise<never>(() => {});
  const readKey = jest.mocked(getItemAsync);
  const readPrevious = jest.mocked(AsyncStorage.multiGet);

  const refusePrevious = (times: number) => {
    // Each time stands for one whole failed attempt, which takes CALLS refusals in a row.
    for (let call = 0; call < times * CALLS; call++) readPrevious.mockImplementationOnce(refuse);
  };

  beforeEach(async () => {
    jest.useFakeTimers();
    await AsyncStorage.setItem("persist:root", "old");
  });
  afterEach(() => {
    jest.useRealTimers();
    // The reset also drops a lasting refusal or unused single answers, which would otherwise reach
    // the next test.
    readKey.mockReset().mockResolvedValue(null);
  });

  test("is asked again", async () => {
    // The first reading rejects and the second hangs, so both kinds of failure have to be overcome
    // before the third gets null.
    readKey.mockImplementationOnce(refuse).mockImplementationOnce(keepSilent);
    readPrevious.mockImplementationOnce(refuse);
    const text = openAnew().getItem("root");
    await jest.advanceTimersByTimeAsync(2_000);
    expect(await text).toBe("old");
  });

  test.each([
    ["the keychain refuses", () => readKey.mockImplementation(refuse)],
    ["the keychain keeps silent", () => readKey.mockImplementation(keepSilent)],
    ["the previous version's storage refuses", () => refusePrevious(1)],
  ])("gets nothing written over its data: %s", async (_, fail) => {
    fail();
    const storage = openAnew();
    // The expectation is attached before the timers advance, so the rejection is already handled
    // when it comes.
    const reading = expect(storage.getItem("root")).rejects.toThrow();
    await jest.advanceTimersByTimeAsync(10_000);
    await reading;

    readKey.mockResolvedValue(null);
    // Even with the keychain answering, this same opening must refuse to write, and the old text
    // stays where it was.
    await expect(storage.setItem("root", "{}")).rejects.toThrow();
    expect(recordCrash).toHaveBeenCalled();
    expect(await AsyncStorage.getItem("persist:root")).toBe("old");
  });

  test("is asked at two starts for the previous version's data, and then has room for new ones", async () => {
    const key = "@boarding-passes";
    const storage = openAnew();
    // Reading another key first gets its calls to the old storage done, so the refusals queued
    // next are left for `key`.
    await storage.getItem("root");
    // Makes 2 * 4 = 8 refusals: the first reading uses up four and rejects, the second uses up the
    // other four and gets null.
    refusePrevious(2);
    const reading = expect(storage.getItem(key)).rejects.toThrow("locked");
    await jest.advanceTimersByTimeAsync(10_000);
    await reading;

    const text = storage.getItem(key);
    await jest.advanceTimersByTimeAsync(10_000);
    expect(await text).toBeNull();
    await storage.setItem(key, "new");
    expect(await storage.getItem(key)).toBe("new");
  });
});
