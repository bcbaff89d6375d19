import { getLocales } from "expo-localization";

/** The two letters of the device's region, as "CH"; nothing where no region is set. */
export const getCountryCode = (): string | undefined => getLocales()[0]?.regionCode ?? undefined;
