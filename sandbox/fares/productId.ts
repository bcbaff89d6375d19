import { z } from "zod";
import { money, productId } from "../../src/services/backend/cart/fieldRules";
import { PaxTypeId } from "../../src/services/backend/master-data/enumerations";

const fare = z.object({
  flightId: z.string().min(1),
  /** With the offset of the airport. */
  departure: z.iso.datetime({ offset: true }),
  compartmentId: z.string(),
  tariffId: z.string(),
  paxTypeId: z.enum(PaxTypeId),
  currencyId: z.string(),
  /** For one passenger, with taxes and fees. */
  price: money,
  /** The part of the price that is neither tax nor fee. */
  netPrice: money,
});

/** What a passenger of one type pays for one flight. */
export type Fare = z.infer<typeof fare>;

const fields = fare.keyof().options;

/** The id under which the search offers a fare and the cart takes it, the same for the same fare. */
export const writeProductId = (given: Fare): string =>
  productId.parse(
    Buffer.from(JSON.stringify(fields.map((field) => given[field]))).toString("base64url"),
  );

/** Undefined for an id that the search has never offered. */
export const readProductId = (id: string): Fare | undefined => {
  try {
    const values: unknown[] = JSON.parse(Buffer.from(id, "base64url").toString());
    return fare.parse(Object.fromEntries(fields.map((field, place) => [field, values[place]])));
  } catch {
    return undefined;
  }
};
