/*
 * Assigns a website market and a currency to each language. The tables are typed over all accepted
 * languages, bare ones included, so a language added there doesn't compile until it has an entry
 * here.
 */
import type { CombinedLanguageCodes } from "./languages";

export const CURRENCY = { EUR: "EUR", GBP: "GBP", USD: "USD", CAD: "CAD", CHF: "CHF" } as const;
export type CURRENCY = keyof typeof CURRENCY;

/** The parts of the airline's website. */
export const MARKET = { de: "de", eu: "eu", us: "us" } as const;
export type MARKET = keyof typeof MARKET;

export const LanguageCodeMappedToMarket: Record<CombinedLanguageCodes, MARKET> = {
  de: MARKET.de,
  en: MARKET.eu,
  "en-GB": MARKET.eu,
  "en-CA": MARKET.us,
  "en-US": MARKET.us,
  "de-DE": MARKET.de,
  "de-AT": MARKET.de,
  "de-CH": MARKET.de,
};

/**
 * Currency follows the region more closely than the market does: "de-AT" and "de-CH" share a
 * market but pay in EUR and CHF.
 */
export const LanguageMappedToCurrency: Record<CombinedLanguageCodes, CURRENCY> = {
  de: CURRENCY.EUR,
  en: CURRENCY.GBP,
  "en-GB": CURRENCY.GBP,
  "en-CA": CURRENCY.CAD,
  "en-US": CURRENCY.USD,
  "de-DE": CURRENCY.EUR,
  "de-AT": CURRENCY.EUR,
  "de-CH": CURRENCY.CHF,
};
