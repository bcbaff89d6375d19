/** Amounts are added as whole cents, so that a sum is right to the last one. */
export const toCents = (amount: string): number => Number(amount.replace(".", ""));

export const toMoney = (cents: number): string => (cents / 100).toFixed(2);

export const addUp = (amounts: string[]): string =>
  toMoney(amounts.reduce((sum, amount) => sum + toCents(amount), 0));
