import { HTTPException } from "hono/http-exception";

/** Every currency has prices of its own instead of converted ones; those in euros are 1. */
const priceLevels: Record<string, number> = { EUR: 1, GBP: 0.89, USD: 1.16, CAD: 1.58, CHF: 1.04 };

export const getPriceLevel = (currencyId: string): number => {
  const level = priceLevels[currencyId];
  if (level === undefined) throw new HTTPException(400, { message: `No fares in ${currencyId}.` });
  return level;
};
