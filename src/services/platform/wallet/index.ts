export { addToWallet, claimCancelledAdd } from "./addToWallet";
export type { AddPassResult } from "./PassCore";
export { addPasses, canAddPasses, hasPass, removePass } from "./passes";
export { RNPassCoreEventEmitter } from "./RNPassCoreModule";
