/** Keeps the callbacks that want to hear of a change. */
export const createListeners = <Details extends unknown[] = []>() => {
  const listeners = new Set<(...details: Details) => void>();
  return {
    notify: (...details: Details): void => {
      for (const listener of [...listeners]) listener(...details);
    },
    /** Returns the function that ends it. */
    subscribe: (listener: (...details: Details) => void): (() => void) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
};
