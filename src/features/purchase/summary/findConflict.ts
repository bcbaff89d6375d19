import { isAxiosError } from "axios";
import { rereadFareIds } from "@/features/flight-search/shared";
import type { CreateCart } from "@/services/backend/cart/requestRecords";
import { HttpStatus } from "@/services/backend/clients/HttpStatus";

/** Why the service refuses a cart that it could make of other fares. */
export interface Conflict {
  /** Absent when the fares of both legs are still on sale. */
  soldOutLeg?: "outbound" | "inbound";
}

/** The service doesn't tell which fare it refuses, but its flights do once they are read anew. */
export const findConflict = async (
  error: Error,
  { pax = [] }: CreateCart,
): Promise<Conflict | undefined> => {
  if (!isAxiosError(error) || error.response?.status !== HttpStatus.Conflict) return undefined;
  const idsOnSale = await rereadFareIds();
  const isSoldOut = (leg: number) =>
    pax.some(({ items = [] }) => items[leg] && !idsOnSale.has(items[leg].productId));
  if (isSoldOut(0)) return { soldOutLeg: "outbound" };
  return isSoldOut(1) ? { soldOutLeg: "inbound" } : {};
};
