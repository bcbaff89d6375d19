import { useEffect, useState } from "react";
import { useStore } from "react-redux";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { useRefreshing } from "@/common/hooks/useRefreshing";
import { flightSearchSlice } from "@/features/flight-search";
import { selectCartRequest, useSearchedAirports } from "@/features/flight-search/shared";
import { cartHooks } from "@/services/backend/cart/cartApi";
import { getBackendConnections } from "@/services/backend/connections";
import { ensureOAuthUser } from "@/services/backend/guest-account/ensureOAuthUser";
import { useMutationWithExtensions } from "@/services/backend/queries/useMutationWithExtensions";
import { queryClient } from "@/services/backend/queryClient";
import { logError } from "@/services/platform/logging";
import type { RootState } from "@/state/RootState";
import { useIsStillOpen } from "@/ui/navigation/useIsStillOpen";
import { getCartKey } from "../cart/cartCache";
import { deleteCart } from "../cart/useCart";
import { type Conflict, findConflict } from "./findConflict";

/** Makes one cart of the chosen fares. Those of young adults are known only with the airports. */
export const useNewCart = () => {
  const store = useStore<RootState>();
  const airportQuery = useSearchedAirports();
  const [conflict, setConflict] = useState<Conflict>();
  const isStillOpen = useIsStillOpen();
  const creation = useMutationWithExtensions(
    cartHooks,
    "createCart",
    {},
    {
      onSuccess: (cart) => {
        // From here on it can be deleted.
        queryClient.setQueryData(getCartKey(cart.id), cart);
        // Nobody else will know the cart of a passenger who has left; a failure is logged there.
        if (!isStillOpen()) deleteCart(cart.id).catch(() => {});
      },
      // The failure shows when this has ended.
      onError: async (error, body) => {
        const functionName = "FlightSearchSummary>createCart";
        logError({ functionName, error, additionalInfo: body });
        setConflict(await findConflict(error, body));
      },
    },
  );

  const create = useNewestRef(() =>
    // These options are dropped with the screen.
    creation.mutate(selectCartRequest(airportQuery.isBritish)(store.getState()), {
      onSuccess: (cart) => {
        store.dispatch(flightSearchSlice.actions.updateSelectedData({ cart }));
      },
    }),
  );
  const { areFaresKnown } = airportQuery;
  useEffect(() => {
    if (areFaresKnown) create.current();
  }, [areFaresKnown, create]);

  const awaited = areFaresKnown ? creation : airportQuery;
  // Making a guest account can take as long as the cart.
  const { isRefreshing, refresh } = useRefreshing(async () => {
    try {
      await ensureOAuthUser();
    } catch {
      getBackendConnections().showRetryFailedNotice();
      return;
    }
    await awaited.manuallyRefetch();
  }, false);

  return {
    cartId: creation.data?.id,
    errorCode: awaited.errorCode,
    /** Why trying again can't help. */
    conflict,
    isRetrying: isRefreshing || awaited.isManuallyRefetching,
    retry: refresh,
  };
};
