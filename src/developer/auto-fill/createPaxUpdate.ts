/*
 * Builds the cart update from generated data. The title is taken out first and put back only for
 * an adult who has one.
 */
import { PaxTypeId } from "@/services/backend/cart/enumerations";
import type { UpdateCartPax } from "@/services/backend/cart/requestRecords";
import type { MockPassengerData } from "./generateSimpleMockPassengerData";

export const createPaxUpdate = (
  id: string,
  paxTypeId: PaxTypeId,
  { title, ...passenger }: MockPassengerData,
): UpdateCartPax => ({
  id,
  paxTypeId,
  ...passenger,
  ...(paxTypeId === PaxTypeId.ADULT && title && { title }),
});
