import { getLocales } from "expo-localization";

/** The currencies of the device's regions, in the device's order, each once. */
export const getCurrencyCodes = (): string[] => [
  ...new Set(getLocales().flatMap(({ currencyCode }) => currencyCode ?? [])),
];
