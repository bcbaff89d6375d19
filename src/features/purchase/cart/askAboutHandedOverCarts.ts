import type { AppDispatch, RootState } from "@/state/RootState";

/**
 * For each start: phones end the app while the passenger confirms a payment in the bank's app, and then
 * nobody has said what became of it.
 */
export const askAboutHandedOverCarts =
  () =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<void> => {
    if (getState().flightSearch.handedOverCarts.length === 0) return;
    const { tellCartFate } = await import("./tellCartFate");
    await dispatch(tellCartFate());
  };
