/*
 * Reports the browser's own view of the connection, at once and on each change.
 */
import type * as phone from "./network";

export const subscribeToNetwork: typeof phone.subscribeToNetwork = (onReport) => {
  const report = () => onReport(navigator.onLine);
  window.addEventListener("online", report);
  window.addEventListener("offline", report);
  report();

  // Removal needs the very function that was added.
  return () => {
    window.removeEventListener("online", report);
    window.removeEventListener("offline", report);
  };
};
