/** What the app's own native module does with the phone's wallet. */
export interface PassCoreModule {
  canAddPasses(): Promise<boolean>;
  /** Takes the address of a pass file. What it answers is only logged. */
  addPasses(url: string): Promise<unknown>;
  hasPass(passTypeIdentifier: string, serialNumber: string): Promise<boolean>;
  removePass(passTypeIdentifier: string, serialNumber: string): Promise<unknown>;
}

/** Reported after an add; it doesn't tell which pass it is about. */
export interface AddPassResult {
  status: string;
}

export interface PassCoreEventEmitter {
  addListener(
    event: "addPassResult",
    listener: (result: AddPassResult) => void,
  ): { remove(): void };
}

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
