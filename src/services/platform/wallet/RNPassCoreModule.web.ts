import { noWallet } from "./PassCore";
import type * as phone from "./RNPassCoreModule";

export const RNPassCoreModule: typeof phone.RNPassCoreModule = noWallet;

export const RNPassCoreEventEmitter: typeof phone.RNPassCoreEventEmitter = noWallet;
