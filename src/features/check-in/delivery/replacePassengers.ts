import type { QueryKey } from "@tanstack/react-query";
import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";
import type { Delivery } from "@/services/backend/delivery/records";
import { queryClient } from "@/services/backend/queryClient";

/**
 * Puts passengers as the service has just confirmed them into the cached delivery. A load that is
 * under way may still carry the old ones, and passengers are sent back whole: it starts again.
 */
export function replacePassengers(queryKey: QueryKey, changed: readonly DeliveryPax[]): void {
  const changedById = new Map(changed.map((passenger) => [passenger.id, passenger]));
  queryClient.setQueryData<Delivery>(
    queryKey,
    (delivery) =>
      delivery && {
        ...delivery,
        pax: delivery.pax.map((passenger) => changedById.get(passenger.id) ?? passenger),
      },
  );
  repeatLoad(queryKey);
}

/** Whoever waits for the load gets the answer of the repeated one. */
function repeatLoad(queryKey: QueryKey): void {
  const query = queryClient.getQueryCache().find({ queryKey, exact: true });
  if (!query || query.state.fetchStatus === "idle") return;
  void query.cancel({ silent: true });
  // The query itself holds a failure for the screens.
  query.fetch().catch(() => {});
}
