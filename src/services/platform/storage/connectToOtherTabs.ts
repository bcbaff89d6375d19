/** Calls back with what other tabs of the app tell, and gives the way to tell them. A phone has none. */
export const connectToOtherTabs =
  (_onTold: (keys: string[]) => void): ((keys: string[]) => void) =>
  () => {};
