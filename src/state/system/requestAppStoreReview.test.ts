/*
 * Runs the thunk against a real store that holds only the system slice, with the store review
 * module and the remote config mocked. Each step gives back the number of prompts so far and the
 * stored flag, so one pair shows both what the user saw and what is remembered.
 */
import { configureStore } from "@reduxjs/toolkit";
import { isAvailableAsync, requestReview } from "expo-store-review";
import { remoteConfig } from "@/config/remoteConfig";
import type { RootState } from "../RootState";
import { requestAppStoreReview } from "./requestAppStoreReview";
import { systemSlice } from "./systemSlice";

jest.mock("expo-store-review", () => ({ isAvailableAsync: jest.fn(), requestReview: jest.fn() }));

const createStore = () => configureStore({ reducer: { system: systemSlice.reducer } });
type Store = ReturnType<typeof createStore>;

/**
 * The count adds up over a test: a third [1, true] means that no further prompt came.
 */
const ask = async ({ dispatch, getState }: Store) => {
  await requestAppStoreReview()(dispatch as never, getState as unknown as () => RootState);
  return [jest.mocked(requestReview).mock.calls.length, getState().system.reviewDone];
};

beforeEach(() => {
  // Even this text enables the prompt, so a test has to override it to switch the prompt off.
  jest.spyOn(remoteConfig, "getString").mockReturnValue("false");
  jest.mocked(isAvailableAsync).mockResolvedValue(true);
  // Clears the count and also the rejection that a test may have left behind.
  jest.mocked(requestReview).mockReset();
});

test("any text enables the prompt, which comes once", async () => {
  const store = createStore();
  jest.mocked(remoteConfig.getString).mockReturnValueOnce("");
  expect(await ask(store)).toEqual([0, false]);
  expect(await ask(store)).toEqual([1, true]);
  expect(await ask(store)).toEqual([1, true]);
});

test("a device without the prompt is asked again later, one whose prompt failed isn't", async () => {
  const store = createStore();
  jest.mocked(isAvailableAsync).mockResolvedValueOnce(false);
  expect(await ask(store)).toEqual([0, false]);
  jest.mocked(requestReview).mockRejectedValue(new Error("no store"));
  expect(await ask(store)).toEqual([1, true]);
});
