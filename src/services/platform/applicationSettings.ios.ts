/*
 * Reads and writes single values in the iOS user defaults, through React Native's Settings.
 */
import { Settings } from "react-native";
import type * as contract from "./applicationSettings";

export const applicationSettings: typeof contract.applicationSettings = {
  get: (key) => Settings.get(key),
  set: (key, value) => Settings.set({ [key]: value }),
};
