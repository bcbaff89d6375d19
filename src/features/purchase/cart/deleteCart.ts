/*
 * Deletes a cart at the service and then removes it from the query cache. A cart that isn't cached
 * ends the call quietly, without a request or a handler.
 */
import { cartApi } from "@/services/backend/cart/cartApi";
import { queryClient } from "@/services/backend/queryClient";
import { logger } from "@/services/platform/logging";
import { getCachedCart, getCartKey } from "./cartCache";
import { type MutationHandlers, sendMutation } from "./sendMutation";

/** Only a cart that has been loaded is deleted. */
export async function deleteCart(
  cartId: string,
  handlers: MutationHandlers<undefined> = {},
): Promise<void> {
  if (!getCachedCart(cartId)?.id) return;
  await sendMutation(
    () => cartApi.deleteCart(undefined, { params: { cartId } }),
    {
      // After a failure the entry stays, so a further attempt still passes the check above.
      onSuccess: () => queryClient.removeQueries({ queryKey: getCartKey(cartId), exact: true }),
      onError: ({ message }) => logger.error("Error while deleting cart", message),
    },
    handlers,
  );
}
