import { NativeEventEmitter, NativeModules } from "react-native";
import {
  type AddPassResult,
  noWallet,
  type PassCoreEventEmitter,
  type PassCoreModule,
} from "./PassCore";

/** Builds without the native module work, too: they offer the pass file as a download. */
const nativeModule = NativeModules.RNPassCoreModule;

export const RNPassCoreModule: PassCoreModule = nativeModule ?? noWallet;

export const RNPassCoreEventEmitter: PassCoreEventEmitter = nativeModule
  ? new NativeEventEmitter<{ addPassResult: [AddPassResult] }>(nativeModule)
  : noWallet;
