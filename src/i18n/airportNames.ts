import type { TFunction } from "i18next";

/** The airport's code stands where no name is known. */
export const getAirportName = (t: TFunction, code: string) =>
  t(`translationBundle:airports:${code}`, { defaultValue: code });

export const getAirportCity = (t: TFunction, code: string) =>
  t(`translationBundle:airportCities:${code}`, { defaultValue: code });

/** "Munich (MUC)" */
export const addAirportCode = (name: string, code: string) =>
  name === code ? code : `${name} (${code})`;
