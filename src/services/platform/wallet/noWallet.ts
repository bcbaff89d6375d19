import type { PassCoreEventEmitter, PassCoreModule } from "./PassCore";

const refuse = async () => {
  throw new Error("There is no wallet here.");
};

/** Stands in where the app reaches no wallet. */
export const noWallet: PassCoreModule & PassCoreEventEmitter = {
  canAddPasses: async () => false,
  addPasses: refuse,
  hasPass: async () => false,
  removePass: refuse,
  addListener: () => ({ remove() {} }),
};
