interface OtherTabs {
  tell: (keys: string[]) => void;
  /** Whether nobody else can have written anything. */
  areAbsent: () => boolean;
}

/** Calls back when another tab of the app tells what it has written. A phone has none. */
export const connectToOtherTabs = (_onTold: (keys: string[]) => void): OtherTabs => ({
  tell: () => {},
  areAbsent: () => true,
});
