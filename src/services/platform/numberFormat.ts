export type NumberFormatSettings = {
  decimalSeparator: string;
  groupingSeparator: string;
  /** The currency symbol stands before the amount. */
  isPrefixCurrency: boolean;
  /** A space separates symbol and amount. */
  hasCurrencySpacing: boolean;
};

/** Seven digits, since some languages group only numbers of five digits and more. */
const SAMPLE = 1234567.5;
const SAMPLE_TEXT = /^(\D*)1\D*2\D*34(\D*)567(\D*)50(\D*)$/;

/** Reads the device's number format off a sample: not every engine can split a price into its parts. */
export const getNumberFormatSettings = async (): Promise<NumberFormatSettings> => {
  const format = new Intl.NumberFormat(undefined, {
    style: "currency",
    currency: "EUR",
    numberingSystem: "latn",
  });
  const text = format.format(SAMPLE);
  const match = SAMPLE_TEXT.exec(text);
  if (!match) throw new Error(`Unknown number format: ${text}`);
  const [, before = "", groupingSeparator = "", decimalSeparator = "", after = ""] = match;
  return {
    decimalSeparator,
    groupingSeparator,
    isPrefixCurrency: /\p{Sc}|\p{L}/u.test(before),
    hasCurrencySpacing: /\s/.test(before + after),
  };
};

export type CurrencyRequest = {
  number: number;
  style: string;
  currencyCode: string;
  minFractionDigits?: number;
  maxFractionDigits?: number;
  withCurrencySpacing?: boolean;
  locale?: string;
};

/** The spaces between a currency symbol and the digits beside it. */
const CURRENCY_SPACING = /(?<=[\p{Sc}\p{L}])\s*(?=\d)|(?<=\d)\s*(?=[\p{Sc}\p{L}])/gu;

/** The amount as the device itself writes it. */
export const formatCurrency = async ({
  number,
  style,
  currencyCode,
  minFractionDigits,
  maxFractionDigits,
  withCurrencySpacing,
  locale,
}: CurrencyRequest) => {
  const format = new Intl.NumberFormat(locale, {
    style: style as Intl.NumberFormatOptions["style"],
    currency: currencyCode,
    minimumFractionDigits: minFractionDigits,
    maximumFractionDigits: maxFractionDigits,
  });
  const text = format.format(number);
  if (withCurrencySpacing === undefined) return text;
  return text.replace(CURRENCY_SPACING, withCurrencySpacing ? " " : "");
};
