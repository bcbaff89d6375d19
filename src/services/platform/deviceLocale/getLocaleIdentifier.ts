import { readLocales } from "./readLocales";

/** Language and region of the device, as "de_CH"; the language alone where no region is set. */
export const getLocaleIdentifier = (): string | undefined => {
  const [locale] = readLocales();
  if (!locale?.languageCode) return undefined;
  return locale.regionCode ? `${locale.languageCode}_${locale.regionCode}` : locale.languageCode;
};
