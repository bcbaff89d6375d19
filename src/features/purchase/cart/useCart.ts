import type { MutateOptions } from "@tanstack/react-query";
import { cartHooks } from "@/services/backend/cart/cartApi";
import type { Cart, CartPax } from "@/services/backend/cart/records";
import type { UpdateCart, UpdateCartPax } from "@/services/backend/cart/requestRecords";
import { useMutationWithExtensions } from "@/services/backend/queries/useMutationWithExtensions";
import { useQueryWithExtensions } from "@/services/backend/queries/useQueryWithExtensions";
import { queryClient } from "@/services/backend/queryClient";
import { logger, unknownToString } from "@/services/platform/logging";
import { deleteCart } from "./deleteCart";
import { getCartPriceBreakdown } from "./priceBreakdown";
import { replaceCartPax } from "./replaceCartPax";
import type { MutationHandlers } from "./sendMutation";

interface CartAccess {
  cartId?: string;
  /** The passenger that `mutateCartPax` changes. */
  paxId?: string;
  /** False: shows what other screens have loaded. */
  shouldFetchData?: boolean;
  withPaymentOptions?: boolean;
}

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
