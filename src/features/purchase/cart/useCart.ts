import type { MutateOptions } from "@tanstack/react-query";
import { cartApi, cartHooks } from "@/services/backend/cart/cartApi";
import type { Cart, CartPax } from "@/services/backend/cart/records";
import type { UpdateCart, UpdateCartPax } from "@/services/backend/cart/requestRecords";
import { useMutationWithExtensions } from "@/services/backend/queries/useMutationWithExtensions";
import { useQueryWithExtensions } from "@/services/backend/queries/useQueryWithExtensions";
import { queryClient } from "@/services/backend/queryClient";
import { logger, unknownToString } from "@/services/platform/logging";
import { getCachedCart, getCartKey } from "./cartCache";
import { getCartPriceBreakdown } from "./priceBreakdown";
import { type MutationHandlers, sendMutation } from "./sendMutation";

interface CartAccess {
  cartId?: string;
  /** The passenger that `mutateCartPax` changes. */
  paxId?: string;
  /** False: shows what other screens have loaded. */
  shouldFetchData?: boolean;
  withPaymentOptions?: boolean;
}

/**
 * Only a cart that the app has had since its start is deleted: an older one may be being paid on pages that
 * are still open in the phone's browser.
 */
export async function deleteCart(
  cartId: string,
  handlers: MutationHandlers<undefined> = {},
): Promise<void> {
  if (!getCachedCart(cartId)?.id) return;
  await sendMutation(
    () => cartApi.deleteCart(undefined, { params: { cartId } }),
    {
      onSuccess: () => queryClient.removeQueries({ queryKey: getCartKey(cartId), exact: true }),
      onError: ({ message }) => logger.error("Error while deleting cart", message),
    },
    handlers,
  );
}

/**
 * The cart after one passenger was changed. The service leaves cleared fields out of its answer, so
 * they are known by the nulls that were sent; what else is missing stays.
 */
const replaceCartPax = (cart: Cart, paxId: string, sent: UpdateCartPax, answer: CartPax): Cart => ({
  ...cart,
  pax: cart.pax?.map((passenger) => {
    if (passenger.id !== paxId) return passenger;
    const kept = Object.entries(passenger).filter(([field]) => sent[field] !== null);
    return { ...Object.fromEntries(kept), ...answer };
  }),
});

/** The cart that all purchase screens share, and the only way to change it. */
export function useCart({
  cartId = "",
  paxId = "",
  shouldFetchData = true,
  withPaymentOptions = false,
}: CartAccess) {
  const params = { cartId };
  const cartQuery = useQueryWithExtensions(
    cartHooks,
    "getCart",
    { params },
    { enabled: shouldFetchData && cartId !== "" },
  );
  const paymentOptionQuery = useQueryWithExtensions(
    cartHooks,
    "getPaymentOptions",
    { params },
    { enabled: withPaymentOptions && cartId !== "" },
  );
  const { key, data: cart } = cartQuery;
  // The cart takes one change after the other, in the order in which they were made.
  const scope = { id: `cart:${cartId}` };

  // With a key of its own, a change that is under way keeps its ids when the screen turns to others.
  const paxMutation = useMutationWithExtensions(
    cartHooks,
    "updateCartPax",
    { params: { cartId, cartPaxId: paxId } },
    {
      mutationKey: ["cartPax", cartId, paxId],
      scope,
      onSuccess: (answer, sent) => {
        queryClient.setQueryData<Cart>(
          key,
          (cached) => cached && replaceCartPax(cached, paxId, sent, answer),
        );
      },
    },
  );
  const addressMutation = useMutationWithExtensions(
    cartHooks,
    "updateCart",
    { params },
    {
      mutationKey: ["cart", cartId],
      scope,
      onSuccess: (answer) => {
        queryClient.setQueryData<Cart>(key, answer);
      },
      onError: (error) => {
        logger.error(`Error while updating cart customer address${error.message}`);
        logger.error(unknownToString(error));
      },
    },
  );

  function mutateCartPax(
    body: UpdateCartPax,
    options?: MutateOptions<CartPax, Error, UpdateCartPax>,
  ) {
    if (paxId) paxMutation.mutate(body, options);
    else logger.warn("mutateCartPax called without paxId");
  }

  const { error, errorCode, isPending, isManuallyRefetching, manuallyRefetch } = paxMutation;
  return {
    cartQuery,
    paymentOptionQuery,
    mutateCartPax,
    mutateCartCustomerAddress: (
      customerAddress: UpdateCart["customerAddress"],
      options?: MutateOptions<Cart, Error, UpdateCart>,
    ) => addressMutation.mutate({ customerAddress }, options),
    deleteCart: (handlers?: MutationHandlers<undefined>) => deleteCart(cartId, handlers),
    priceBreakdown: cart && getCartPriceBreakdown(cart),
    customerAddressMutation: {
      errorCode: addressMutation.errorCode,
      isPending: addressMutation.isPending,
    },
    cartPaxMutation: { error, errorCode, isPending, isManuallyRefetching, manuallyRefetch },
  };
}
