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
