import { onlineManager, type RefetchOptions } from "@tanstack/react-query";
import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { flightSearchSlice } from "@/features/flight-search";
import type { Checkout } from "@/services/backend/checkout/records";
import { queryClient } from "@/services/backend/queryClient";
import { showDialog } from "@/services/platform/dialog";
import { logger } from "@/services/platform/logging";
import { useAppDispatch } from "@/state/hooks";
import { abortCheckout } from "../cart/abortCheckout";
import { getCachedCart, getCartKey, getCheckoutKey } from "../cart/cartCache";
import { replaceCheckout } from "../cart/replaceCheckout";
import { useCheckout } from "../cart/useCheckout";
import type { PaymentMethodType } from "./PaymentMethodType";

interface Choice {
  paymentMethodType: PaymentMethodType;
  /** Whether the checkout was made; never rejects. */
  result: Promise<boolean>;
}

/** The next choice gives this checkout up, for which it has to know it. */
const keepCheckout = (checkout: Checkout) => {
  queryClient.setQueryData(getCheckoutKey(checkout.id), checkout);
};

/** A cart has one way to pay: each choice replaces the checkout of the one before. */
export const usePaymentChoice = (
  cartId: string,
  readCart: (options?: RefetchOptions) => Promise<unknown>,
) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [checkoutId, setCheckoutId] = useState<string>();
  // Known before the screen is drawn anew, and when it is gone.
  const newestId = useRef<string>(undefined);
  const { checkoutQuery, priceBreakdown } = useCheckout({ checkoutId });
  const [pending, setPending] = useState<Choice>();
  const lastChoice = useRef<Choice>(undefined);

  const turnTo = (id?: string) => {
    newestId.current = id;
    setCheckoutId(id);
  };

  const makeCheckout = async (paymentMethodType: PaymentMethodType) => {
    const isCartBeingRead =
      queryClient.isFetching({ queryKey: getCartKey(cartId), exact: true }) > 0;
    // The service refuses a choice for the version from before.
    if (isCartBeingRead) await readCart({ cancelRefetch: false });
    const cart = getCachedCart(cartId);
    if (!cart) {
      logger.warn("Can't select payment method, cart is not available");
      return false;
    }
    dispatch(flightSearchSlice.actions.resetBankAccount());
    let isMade = false;
    try {
      // A request would wait for the connection, and the passenger with it.
      if (!onlineManager.isOnline()) throw new Error("No internet connection");
      const choice = { cartId, cartVersion: cart.version, paymentMethodType };
      const id = await replaceCheckout(newestId.current ?? "", choice, {
        // It can't be paid any more, even if there won't be a new one.
        updateOptions: { onSuccess: () => turnTo(undefined) },
        createOptions: { onSuccess: keepCheckout },
      });
      turnTo(id);
      isMade = true;
    } catch (error) {
      logger.error("Error selecting payment method type", error);
      showDialog({ title: t("general:alert"), message: t("general:try_again_later") });
    }
    // After a failure, too: the cart may have changed elsewhere.
    const reading = readCart();
    if (onlineManager.isOnline()) await reading;
    return isMade;
  };

  /** Waits for earlier choices. True when the checkout was made and no later choice replaces it. */
  const choose = async (paymentMethodType: PaymentMethodType): Promise<boolean> => {
    const earlier = lastChoice.current?.result;
    const choice: Choice = {
      paymentMethodType,
      result: Promise.resolve(earlier).then(() => makeCheckout(paymentMethodType)),
    };
    lastChoice.current = choice;
    setPending(choice);
    const isMade = await choice.result;
    if (lastChoice.current !== choice) return false;
    lastChoice.current = undefined;
    setPending(undefined);
    return isMade;
  };

  /** False when a choice that was still under way has failed. */
  const waitForChoice = async (): Promise<boolean> => {
    let isMade = true;
    let choice = lastChoice.current;
    while (choice) {
      isMade = await choice.result;
      choice = lastChoice.current === choice ? undefined : lastChoice.current;
    }
    return isMade;
  };

  /** For a passenger who leaves. */
  const giveUp = async (): Promise<void> => {
    await waitForChoice();
    if (!newestId.current) return;
    await abortCheckout(newestId.current).then(
      () => logger.info("Checkout successfully deleted"),
      (error) => logger.warn("Couldn't delete checkout:", error),
    );
  };

  return {
    checkout: checkoutQuery.data,
    /** Whether there is a checkout to go on with. */
    isChosen: checkoutId !== undefined,
    priceBreakdown,
    /** Of the choice that is under way. */
    pendingType: pending?.paymentMethodType,
    choose,
    waitForChoice,
    giveUp,
  };
};
