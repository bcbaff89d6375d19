/*
 * Fills passengers with generated data in two ways. fillAll saves them through the cart service
 * and fetches the cart again afterwards. fillOne puts the data into the open form and hands it to
 * the caller's mutation as well. Both number passengers within their type, so in a cart whose
 * passengers all have ids a person gets the same index either way.
 */
import { cartApi } from "@/services/backend/cart/cartApi";
import { PaxTypeId } from "@/services/backend/cart/enumerations";
import type { CartPax } from "@/services/backend/cart/records";
import type { UpdateCartPax } from "@/services/backend/cart/requestRecords";
import { logDebugInfo } from "@/services/platform/logging";
import {
  generateSimpleMockPassengerData,
  type MockPassengerData,
} from "./generateSimpleMockPassengerData";
import { logOutcome } from "./logOutcome";
import type { PassengerAutoFill } from "./usePassengerDebugAutoFill";

/**
 * The title is separated so that a child's update lacks the field altogether; spreading false adds
 * nothing.
 */
const createPaxUpdate = (
  id: string,
  paxTypeId: PaxTypeId,
  { title, ...passenger }: MockPassengerData,
): UpdateCartPax => ({
  id,
  paxTypeId,
  ...passenger,
  ...(paxTypeId === PaxTypeId.ADULT && title && { title }),
});

/** One after the other; whom the cart service refuses keeps the old data. */
const updateAll = async (cartId: string, passengers: readonly CartPax[]): Promise<void> => {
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
    try {
      await cartApi.updateCartPax(update, { params: { cartId, cartPaxId: id } });
      void logDebugInfo(`Updated passenger ${id} with mock data`);
    } catch (error) {
      void logDebugInfo(`Failed to update passenger ${id}:`, error);
    }
  }
};

export const fillAll = async ({ cartId, cart, refetchCart }: PassengerAutoFill) => {
  if (!cart?.pax) return;
  void logDebugInfo("Starting debug auto-fill for all passengers");
  // A refused save doesn't make this reject, so the cart is fetched again after a partial success,
  // too.
  await updateAll(cartId, cart.pax);
  await refetchCart?.();
  void logDebugInfo("Debug auto-fill completed for all passengers");
};

export const fillOne = ({
  cart,
  paxId,
  currentPax,
  mutateCartPax,
  setFormData,
}: PassengerAutoFill) => {
  const paxTypeId = currentPax?.paxTypeId;
  if (!paxTypeId || !cart?.pax || !paxId) return;
  // For the third of ADULT, CHILD, ADULT the filtered list holds two adults and the place is 1.
  const place = cart.pax
    .filter((passenger) => passenger.paxTypeId === paxTypeId)
    .findIndex(({ id }) => id === currentPax.id);
  // findIndex gives -1 for a passenger missing from the cart, who then gets index 0.
  const data = generateSimpleMockPassengerData(paxTypeId, Math.max(place, 0));
  setFormData?.({ ...data, middleName: "" });
  mutateCartPax?.(createPaxUpdate(paxId, paxTypeId, data), logOutcome);
};
