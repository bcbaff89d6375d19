/*
 * Reports the browser's reduced-motion preference once while subscribing and again whenever the
 * media query's answer changes.
 */
import type * as phone from "./reducedMotion";

export const subscribeToReducedMotion: typeof phone.subscribeToReducedMotion = (onReport) => {
  const preference = window.matchMedia("(prefers-reduced-motion: reduce)");
  const report = () => onReport(preference.matches);
  preference.addEventListener("change", report);
  report();

  return () => preference.removeEventListener("change", report);
};
