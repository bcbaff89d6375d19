import { readLocales } from "./readLocales";

/** The two letters of the device's region, as "CH"; nothing where no region is set. */
export const getCountryCode = (): string | undefined => readLocales()[0]?.regionCode ?? undefined;
