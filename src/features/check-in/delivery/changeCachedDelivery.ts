import type { QueryKey } from "@tanstack/react-query";
import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";
import type { Delivery, DeliveryAcceptanceView } from "@/services/backend/delivery/records";
import { queryClient } from "@/services/backend/queryClient";

/** Puts passengers as the service has just confirmed them into the cached delivery. */
export function replacePassengers(queryKey: QueryKey, changed: readonly DeliveryPax[]): void {
  const changedById = new Map(changed.map((passenger) => [passenger.id, passenger]));
  changeCachedDelivery(queryKey, (delivery) => ({
    ...delivery,
    pax: delivery.pax.map((passenger) => changedById.get(passenger.id) ?? passenger),
  }));
}

/**
 * Puts the outcome of an acceptance into the cached delivery. The answer brings no messages of the service,
 * and those that are there tell of the time before it.
 */
export function applyAcceptances(
  queryKey: QueryKey,
  answer: readonly DeliveryAcceptanceView[],
): void {
  const states = new Map(
    answer.map(({ deliverableFlightItemId, acceptanceState }) => [
      deliverableFlightItemId,
      acceptanceState,
    ]),
  );
  changeCachedDelivery(queryKey, (delivery) => ({
    ...delivery,
    messageCodes: [],
    items: delivery.items.map((item) => ({
      ...item,
      acceptanceState: states.get(item.id) ?? item.acceptanceState,
    })),
  }));
}

/**
 * A load that is under way starts again: the service may have answered it before the change. Passengers are
 * sent whole with each step, so an old one would undo on the service what the change has just brought.
 */
function changeCachedDelivery(queryKey: QueryKey, change: (delivery: Delivery) => Delivery): void {
  queryClient.setQueryData<Delivery>(queryKey, (delivery) => delivery && change(delivery));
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
