import type * as phone from "./otherTabs";

export const runInOneTab: typeof phone.runInOneTab = async (name, task) => {
  // Browsers have no locks for pages from unsafe addresses.
  if (!navigator.locks) return task();
  await navigator.locks.request(name, { ifAvailable: true }, async (lock) => {
    if (lock) await task();
  });
};
