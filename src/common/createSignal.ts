/** A promise that is settled from elsewhere, for things that happen once. */
export const createSignal = () => {
  let settle = () => {};
  const promise = new Promise<void>((resolve) => {
    settle = resolve;
  });
  return { promise, settle };
};
