import { getLocales } from "expo-localization";

/** Language and region of the device, as "de_CH"; the language alone where no region is set. */
export const getLocaleIdentifier = (): string | undefined => {
  const [locale] = getLocales();
  if (!locale?.languageCode) return undefined;
  return locale.regionCode ? `${locale.languageCode}_${locale.regionCode}` : locale.languageCode;
};
