/*
 * Fills the customer address of a cart after enough quick taps: the tap detector calls the fill,
 * which loads the contact, saves it and then fetches the cart again. Errors end in the debug log.
 */
import { isEnvStaging } from "@/config/environments";
import type { UpdateCart } from "@/services/backend/cart/requestRecords";
import { logDebugInfo } from "@/services/platform/logging";
import { logOutcome, type SaveHandlers } from "./logOutcome";
import { useDebugTapDetector } from "./useDebugTapDetector";

interface BillingContactAutoFill {
  refetchCart?: () => Promise<unknown>;
  mutateCartCustomerAddress?: (
    address: UpdateCart["customerAddress"],
    handlers: SaveHandlers,
  ) => void;
}

const fill = async ({ refetchCart, mutateCartCustomerAddress }: BillingContactAutoFill) => {
  try {
    const { testBillingContact } = await import("./testBillingContact");
    // The mutation reports through callbacks, so a promise wraps it to make the refetch wait for
    // its end. A failed save resolves too, and the cart is then fetched all the same.
    await new Promise<void>((resolve) => {
      if (!mutateCartCustomerAddress) return resolve();
      mutateCartCustomerAddress(testBillingContact, {
        onSuccess: () => resolve(logOutcome.onSuccess()),
        onError: (error) => resolve(logOutcome.onError(error)),
      });
    });
    await refetchCart?.();
  } catch (error) {
    void logDebugInfo("Error generating mock data:", error);
  }
};

/**
 * Handles taps on a headline: five quick ones fill the cart's customer address with test data. In live
 * builds there is nothing to press.
 */
export const useBillingContactDebugAutoFill = (options: BillingContactAutoFill) => {
  // The detector's hooks run in live builds as well, which keeps their order the same from render
  // to render.
  const tap = useDebugTapDetector(() => fill(options));
  return isEnvStaging() ? tap : undefined;
};
