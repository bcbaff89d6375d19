/**
 * Lets a change just dispatched reach the screens before the callback runs, as a guard of the
 * current screen must see it before a navigation.
 */
export function awaitStateUpdate(callback?: () => void): Promise<void> {
  return new Promise((resolve) => {
    setTimeout(() => {
      callback?.();
      resolve();
    }, 0);
  });
}
