import { useEffect, useState } from "react";
import { useStore } from "react-redux";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { flightSearchSlice } from "@/features/flight-search";
import {
  selectCartRequest,
  selectFlightSearchSelectedData,
  useSearchedAirports,
} from "@/features/flight-search/shared";
import { cartHooks } from "@/services/backend/cart/cartApi";
import { getBackendConnections } from "@/services/backend/connections";
import { ensureOAuthUser } from "@/services/backend/guest-account/ensureOAuthUser";
import { useMutationWithExtensions } from "@/services/backend/queries/useMutationWithExtensions";
import { logError } from "@/services/platform/logging";
import { useAppSelector } from "@/state/hooks";
import type { RootState } from "@/state/RootState";

/**
 * Makes a cart of the chosen fares. The airports decide which young adults count as adults: with some
 * in the search no cart counts before the airports are known, and other airports get another cart, until
 * the passenger goes on with one. Only the answer to the last request is given and stored.
 */
export const useNewCart = () => {
  const store = useStore<RootState>();
  const airportQuery = useSearchedAirports();
  const { airports, isBritish } = airportQuery;
  const creation = useMutationWithExtensions(
    cartHooks,
    "createCart",
    {},
    {
      onError: (error, body) => {
        const functionName = "FlightSearchSummary>createCart";
        logError({ functionName, error, additionalInfo: body });
      },
    },
  );

  const create = useNewestRef(() =>
    // These options are dropped with an overtaken request and with the screen.
    creation.mutate(selectCartRequest(isBritish)(store.getState()), {
      onSuccess: (cart) => {
        store.dispatch(flightSearchSlice.actions.updateSelectedData({ cart }));
      },
    }),
  );
  const { adolescents } = useAppSelector(selectFlightSearchSelectedData).pax;
  const decidingAirports = adolescents > 0 ? airports : undefined;
  const isDecidable = adolescents === 0 || airports !== undefined;
  const [isKept, setIsKept] = useState(false);
  const [requestedFor, setRequestedFor] = useState(decidingAirports);
  useEffect(() => {
    if (isKept) return;
    setRequestedFor(decidingAirports);
    create.current();
  }, [decidingAirports, isKept, create]);

  const retry = async () => {
    try {
      await ensureOAuthUser();
    } catch {
      getBackendConnections().showRetryFailedNotice();
      return;
    }
    if (creation.errorCode && isDecidable) {
      creation.manuallyRefetch();
      if (airportQuery.error) void airportQuery.refetch();
    } else await airportQuery.manuallyRefetch();
  };

  return {
    cartId: creation.data?.id,
    isFinal:
      creation.data !== undefined && (isKept || (isDecidable && requestedFor === decidingAirports)),
    /** From now on the cart stays the one that it is. */
    keepCart: () => setIsKept(true),
    // Who needs no airports, or has them already, misses nothing.
    errorCode: (isDecidable ? undefined : airportQuery.errorCode) ?? creation.errorCode,
    isRetrying: airportQuery.isManuallyRefetching || creation.isManuallyRefetching,
    retry,
  };
};
