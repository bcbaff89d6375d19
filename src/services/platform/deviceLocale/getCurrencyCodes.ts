import { readLocales } from "./readLocales";

/** The currencies of the device's regions, in the device's order, each once. */
export const getCurrencyCodes = (): string[] => [
  ...new Set(readLocales().flatMap(({ currencyCode }) => currencyCode ?? [])),
];
