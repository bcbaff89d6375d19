/** A promise that is settled from elsewhere, for things that happen once in the life of the app. */
export const createSignal = () => {
  let settle = () => {};
  const promise = new Promise<void>((resolve) => {
    settle = resolve;
  });
  return { promise, settle };
};
