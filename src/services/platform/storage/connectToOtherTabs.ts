type Tell = (keys: string[]) => void;

/** Calls back when another tab of the app tells what it has written. A phone has none. */
export const connectToOtherTabs =
  (_onTold: Tell): Tell =>
  () => {};
