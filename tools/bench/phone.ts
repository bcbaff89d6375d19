/** What the benchmark's browser is like. Files that are kept for later would disturb what is measured. */
export const phone = {
  viewport: { width: 412, height: 915 },
  locale: "de-DE",
  serviceWorkers: "block",
} as const;
