import { isEnvStaging } from "@/config/environments";
import type { Cart, CartPax } from "@/services/backend/cart/records";
import type { UpdateCartPax } from "@/services/backend/cart/requestRecords";
import { logDebugInfo } from "@/services/platform/logging";
import type { MockPassengerData } from "./generateSimpleMockPassengerData";
import type { SaveHandlers } from "./logOutcome";
import { useDebugTapDetector } from "./useDebugTapDetector";

export interface PassengerAutoFill {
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

/** Loaded only now: what live builds never run is no part of the purchase. */
const fill = async (options: PassengerAutoFill) => {
  try {
    const { fillAll, fillOne } = await import("./fillPassengers");
    await (options.fillAllPassengers ? fillAll(options) : fillOne(options));
  } catch (error) {
    const failed = options.fillAllPassengers
      ? "Error in debug auto-fill all:"
      : "Error generating mock data:";
    void logDebugInfo(failed, error);
  }
};

/**
 * Handles taps on a headline: five quick ones fill the cart's passengers, or one of them, with test
 * data. In live builds there is nothing to press.
 */
export const usePassengerDebugAutoFill = (options: PassengerAutoFill) => {
  const tap = useDebugTapDetector(() => fill(options));
  return isEnvStaging() ? tap : undefined;
};
