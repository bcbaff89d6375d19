import { setDefaultOptions } from "date-fns/setDefaultOptions";
import { getDateLocale } from "./getDateLocale";

/** Dates that name no locale of their own are written in the app's language. */
export const setDateLocale = (language: string): void =>
  setDefaultOptions({ locale: getDateLocale(language) });
