import { useEffect, useState } from "react";
import { useStore } from "react-redux";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { flightSearchSlice } from "@/features/flight-search";
import { selectCartRequest, selectFlightSearchSelectedData } from "@/features/flight-search/shared";
import { cartHooks } from "@/services/backend/cart/cartApi";
import { getBackendConnections } from "@/services/backend/connections";
import { ensureOAuthUser } from "@/services/backend/guest-account/ensureOAuthUser";
import { useMutationWithExtensions } from "@/services/backend/queries/useMutationWithExtensions";
import { logError } from "@/services/platform/logging";
import { useAppSelector } from "@/state/hooks";
import type { RootState } from "@/state/RootState";
import { useSummaryAirports } from "./useSummaryAirports";

/**
 * Makes a cart of the chosen fares, and another one whenever the airports have changed, as they decide
 * who counts as an adult. Only the answer to the last request is given and stored. With young adults
 * in the search no cart counts before the airports are known.
 */
export const useNewCart = () => {
  const store = useStore<RootState>();
  const airportQuery = useSummaryAirports();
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
  const [requestedFor, setRequestedFor] = useState(airports);
  useEffect(() => {
    setRequestedFor(airports);
    create.current();
  }, [airports, create]);

  const { adolescents } = useAppSelector(selectFlightSearchSelectedData).pax;
  const isDecided = requestedFor === airports && (airports !== undefined || adolescents === 0);

  const retry = async () => {
    try {
      await ensureOAuthUser();
    } catch {
      getBackendConnections().showRetryFailedNotice();
      return;
    }
    if (airportQuery.error) await airportQuery.manuallyRefetch();
    else creation.manuallyRefetch();
  };

  return {
    cartId: creation.data?.id,
    isFinal: isDecided && creation.data !== undefined,
    errorCode: airportQuery.errorCode ?? creation.errorCode,
    isRetrying: airportQuery.isManuallyRefetching || creation.isManuallyRefetching,
    retry,
  };
};
