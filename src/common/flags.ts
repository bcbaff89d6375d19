const REGIONAL_INDICATOR_OFFSET = 127397;

/** The flag of a two-letter country code. */
export function getFlagEmoji(countryCode: string): string {
  const letters = Array.from(countryCode.toUpperCase());
  return letters
    .map((letter) => String.fromCodePoint(REGIONAL_INDICATOR_OFFSET + letter.charCodeAt(0)))
    .join("");
}

/** A currency id begins with the code of the country or union that issues it. */
export function getFlagEmojiFromCurrency(currencyId: string): string {
  return getFlagEmoji(currencyId.slice(0, 2));
}
