import { AcceptanceState } from "@/services/backend/delivery/enumerations";
import type { FlightSegment } from "@/services/backend/delivery/flightRecords";
import type { DeliverableFlightItem } from "@/services/backend/delivery/itemRecords";
import type { Delivery, DeliveryAcceptanceView } from "@/services/backend/delivery/records";

export interface CheckinResult extends Pick<Delivery, "messageCodes" | "pax"> {
  deliveryAcceptanceResponse: DeliveryAcceptanceView[];
  /** Flights of other airlines, which check their passengers in themselves. */
  undeliverableSegments: FlightSegment[];
  affectedPax: DeliverableFlightItem[];
  /** Standby counts, too. */
  isAnybodyAccepted: boolean;
}

/** Who is on standby asks again. */
export const getItemsToAccept = ({ pax, items }: Delivery) => {
  const selected = new Set(pax.filter((passenger) => passenger.selected).map(({ id }) => id));
  return items
    .filter(
      ({ paxId, acceptanceState }) =>
        selected.has(paxId) && acceptanceState !== AcceptanceState.ACCEPTED,
    )
    .map(({ id }) => ({ deliverableFlightItemId: id }));
};

export const createCheckinResult = (
  { flights, messageCodes, pax, items }: Delivery,
  deliveryAcceptanceResponse: DeliveryAcceptanceView[],
): CheckinResult => {
  const affectedPax = items.filter(
    ({ acceptanceState }) => acceptanceState === AcceptanceState.NOT_ACCEPTED,
  );
  return {
    deliveryAcceptanceResponse,
    undeliverableSegments: flights.flatMap(({ undeliverableSegments }) => undeliverableSegments),
    messageCodes,
    pax,
    affectedPax,
    isAnybodyAccepted: affectedPax.length < items.length,
  };
};
