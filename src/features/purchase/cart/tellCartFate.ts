import { isAxiosError } from "axios";
import { deviceLocalDateToDateOnly } from "@/common/dates";
import { flightSearchSlice } from "@/features/flight-search";
import { cartApi } from "@/services/backend/cart/cartApi";
import { CartState } from "@/services/backend/cart/enumerations";
import { HttpStatus } from "@/services/backend/clients/HttpStatus";
import { logError } from "@/services/platform/logging";
import { runInOneTab } from "@/services/platform/otherTabs";
import type { AppDispatch, RootState } from "@/state/RootState";
import { uiSlice } from "@/state/ui/uiSlice";
import { type CartFate, describeCartFate, isHandedOver } from "./cartFate";

const { forgetHandedOverCart } = flightSearchSlice.actions;

/** Nothing for a cart that is still unpaid: its booking pages may be open in the phone's browser. */
const findFate = async (cartId: string): Promise<CartFate | undefined> => {
  try {
    const { state } = await cartApi.getCart({ params: { cartId } });
    if (state === CartState.IN_ORDER) return "booking_under_way";
    return state === CartState.ORDERED ? "already_paid" : undefined;
  } catch (error) {
    if (isAxiosError(error) && error.response?.status === HttpStatus.NotFound)
      return "already_paid";
    throw error;
  }
};

/**
 * Asks the service about the carts that were handed over to the booking pages. Alerts replace each other,
 * so there is one at most: what can't be said or asked now waits for a later start.
 */
export const tellCartFate =
  (now = new Date()) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<void> => {
    const today = deviceLocalDateToDateOnly(now);
    for (const { id, departureDay } of getState().flightSearch.handedOverCarts) {
      if (departureDay < today) {
        dispatch(forgetHandedOverCart(id));
        continue;
      }
      const tell = async () => {
        const fate = await findFate(id);
        if (!fate || !isHandedOver(getState(), id) || getState().ui.alert) return;
        dispatch(uiSlice.actions.postAlert({ ...describeCartFate(fate), icon: "info" }));
        dispatch(forgetHandedOverCart(id));
      };
      // A purchase that is open in another tab is told of there.
      await runInOneTab(id, tell).catch((error) =>
        logError({ functionName: "tellCartFate", error }),
      );
    }
  };
