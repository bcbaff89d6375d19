import { readLocales } from "./readLocales";

const EURO_REGIONS =
  "AD AT BE BG CY DE EE ES FI FR GR HR IE IT LT LU LV MC ME MT NL PT SI SK SM VA XK".split(" ");

/** Browsers don't tell currencies: these are the ones of the regions in which most passengers live. */
const CURRENCY_BY_REGION: Record<string, string> = {
  ...Object.fromEntries(EURO_REGIONS.map((region) => [region, "EUR"])),
  CA: "CAD",
  CH: "CHF",
  GB: "GBP",
  LI: "CHF",
  US: "USD",
};

export const getCurrencyCodes = (): string[] => [
  ...new Set(readLocales().flatMap(({ regionCode }) => CURRENCY_BY_REGION[regionCode ?? ""] ?? [])),
];
