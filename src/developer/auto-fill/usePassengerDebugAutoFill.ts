import { isEnvStaging } from "@/config/environments";
import type { Cart, CartPax } from "@/services/backend/cart/records";
import type { UpdateCartPax } from "@/services/backend/cart/requestRecords";
import { logDebugInfo } from "@/services/platform/logging";
import { createPaxUpdate } from "./createPaxUpdate";
import { fillAllPassengers } from "./fillAllPassengers";
import {
  generateSimpleMockPassengerData,
  type MockPassengerData,
} from "./generateSimpleMockPassengerData";
import { logOutcome, type SaveHandlers } from "./logOutcome";
import { useDebugTapDetector } from "./useDebugTapDetector";

interface PassengerAutoFill {
  cartId: string;
  cart?: Cart;
  refetchCart?: () => Promise<unknown>;
  /** These four belong to the form of one passenger. */
  paxId?: string;
  currentPax?: CartPax;
  mutateCartPax?: (update: UpdateCartPax, handlers: SaveHandlers) => void;
  setFormData?: (data: MockPassengerData & { middleName: string }) => void;
  fillAllPassengers?: boolean;
}

const fillAll = async ({ cartId, cart, refetchCart }: PassengerAutoFill) => {
  if (!isEnvStaging() || !cart?.pax) return;
  try {
    void logDebugInfo("Starting debug auto-fill for all passengers");
    await fillAllPassengers(cartId, cart.pax);
    await refetchCart?.();
    void logDebugInfo("Debug auto-fill completed for all passengers");
  } catch (error) {
    void logDebugInfo("Error in debug auto-fill all:", error);
  }
};

const fillOne = ({ cart, paxId, currentPax, mutateCartPax, setFormData }: PassengerAutoFill) => {
  const paxTypeId = currentPax?.paxTypeId;
  if (!isEnvStaging() || !paxTypeId || !cart?.pax || !paxId) return;
  try {
    const place = cart.pax
      .filter((passenger) => passenger.paxTypeId === paxTypeId)
      .findIndex(({ id }) => id === currentPax.id);
    const data = generateSimpleMockPassengerData(paxTypeId, Math.max(place, 0));
    setFormData?.({ ...data, middleName: "" });
    mutateCartPax?.(createPaxUpdate(paxId, paxTypeId, data), logOutcome);
  } catch (error) {
    void logDebugInfo("Error generating mock data:", error);
  }
};

/**
 * Handles taps on a headline: five quick ones fill the cart's passengers, or one of them, with test
 * data. In live builds there is nothing to press.
 */
export const usePassengerDebugAutoFill = (options: PassengerAutoFill) => {
  const tap = useDebugTapDetector(() =>
    options.fillAllPassengers ? fillAll(options) : fillOne(options),
  );
  return isEnvStaging() ? tap : undefined;
};
