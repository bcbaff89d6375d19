import { useEffect, useState } from "react";
import { useStore } from "react-redux";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { flightSearchSlice } from "@/features/flight-search";
import { selectCartRequest, useSearchedAirports } from "@/features/flight-search/shared";
import { cartHooks } from "@/services/backend/cart/cartApi";
import { getBackendConnections } from "@/services/backend/connections";
import { ensureOAuthUser } from "@/services/backend/guest-account/ensureOAuthUser";
import { useMutationWithExtensions } from "@/services/backend/queries/useMutationWithExtensions";
import { logError } from "@/services/platform/logging";
import type { RootState } from "@/state/RootState";
import { type Conflict, findConflict } from "./findConflict";

/** Makes one cart of the chosen fares. Those of young adults are known only with the airports. */
export const useNewCart = () => {
  const store = useStore<RootState>();
  const airportQuery = useSearchedAirports();
  const [conflict, setConflict] = useState<Conflict>();
  const creation = useMutationWithExtensions(
    cartHooks,
    "createCart",
    {},
    {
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
  const retry = async () => {
    try {
      await ensureOAuthUser();
    } catch {
      getBackendConnections().showRetryFailedNotice();
      return;
    }
    await awaited.manuallyRefetch();
  };

  return {
    cartId: creation.data?.id,
    errorCode: awaited.errorCode,
    /** Why trying again can't help. */
    conflict,
    isRetrying: awaited.isManuallyRefetching,
    retry,
  };
};
