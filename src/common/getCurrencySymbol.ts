/** The id itself stands in for the symbol as long as no list of currencies is there. */
export function getCurrencySymbol(
  currencyId: string | undefined,
  currencies?: readonly { id: string; symbol?: string | null }[],
): string {
  if (!currencyId || !currencies) {
    return currencyId ?? "";
  }
  return currencies.find(({ id }) => id === currencyId)?.symbol ?? "";
}
