/*
 * Gives the passengers of a cart generated data and saves it through the cart service, waiting for
 * each answer before the next request. Passengers without an id or a type are passed over.
 */
import { cartApi } from "@/services/backend/cart/cartApi";
import type { CartPax } from "@/services/backend/cart/records";
import { logDebugInfo } from "@/services/platform/logging";
import { createPaxUpdate } from "./createPaxUpdate";
import { generateSimpleMockPassengerData } from "./generateSimpleMockPassengerData";

/** One after the other; whom the cart service refuses keeps the old data. */
export const fillAllPassengers = async (
  cartId: string,
  passengers: readonly CartPax[],
): Promise<void> => {
  // Counted per type: ADULT, CHILD, ADULT get the indexes 0, 0, 1.
  const counts = new Map<string, number>();
  for (const { id, paxTypeId } of passengers) {
    if (!id || !paxTypeId) continue;
    const index = counts.get(paxTypeId) ?? 0;
    counts.set(paxTypeId, index + 1);
    const update = createPaxUpdate(
      id,
      paxTypeId,
      generateSimpleMockPassengerData(paxTypeId, index),
    );
    // Inside the loop, so one failure doesn't stop the passengers after it.
    try {
      await cartApi.updateCartPax(update, { params: { cartId, cartPaxId: id } });
      void logDebugInfo(`Updated passenger ${id} with mock data`);
    } catch (error) {
      void logDebugInfo(`Failed to update passenger ${id}:`, error);
    }
  }
};
