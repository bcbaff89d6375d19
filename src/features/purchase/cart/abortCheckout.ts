/*
 * Looks up the first user action of a cached checkout, reports it to the service as ABORTED and
 * then drops the checkout from the cache. The checkout must have been loaded before, because the
 * ids come from the cache alone.
 */
import { checkoutApi } from "@/services/backend/checkout/checkoutApi";
import type { CheckoutUserAction } from "@/services/backend/checkout/records";
import { queryClient } from "@/services/backend/queryClient";
import { logger } from "@/services/platform/logging";
import { getCachedCheckout, getCheckoutKey } from "./cartCache";
import { type MutationHandlers, sendMutation } from "./sendMutation";

export type AbortHandlers = MutationHandlers<CheckoutUserAction>;

/** Gives a checkout up by its first user action; the app never deletes one. */
export async function abortCheckout(
  checkoutId: string,
  handlers: AbortHandlers = {},
): Promise<void> {
  // A checkout that isn't cached and one without user actions end alike: no request, no handler
  // called, no error.
  const [action] = getCachedCheckout(checkoutId)?.userActions ?? [];
  if (!action) return;
  const { id: checkoutUserActionId, userActionType } = action;
  await sendMutation(
    () =>
      checkoutApi.updateCheckoutUserAction(
        { userActionType, state: "ABORTED" },
        { params: { checkoutId, checkoutUserActionId } },
      ),
    {
      // Removed only after success, so a failed attempt can find the action again.
      onSuccess: () =>
        queryClient.removeQueries({ queryKey: getCheckoutKey(checkoutId), exact: true }),
      onError: ({ message }) => logger.error("Error while aborting checkout", message),
    },
    handlers,
  );
}
