/** Gives what ends the app, by an error that nothing catches. */
export const useTestCrash = () => () => {
  setTimeout(() => {
    throw new Error("Test crash");
  });
};
