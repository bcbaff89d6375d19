import type { DeliveryPax } from "../delivery/paxRecords";
import type { Delivery } from "../delivery/records";

/** A passenger of a delivery for tests; the number makes its id. */
export const createDeliveryPax = (
  number = 1,
  passenger: Partial<DeliveryPax> = {},
): DeliveryPax => ({
  id: `passenger_${String(number).padStart(6, "0")}`,
  paxTypeId: "ADULT",
  firstName: "Ann",
  lastName: "Sample",
  selected: true,
  ...passenger,
});

export const createDelivery = (delivery: Partial<Delivery> = {}): Delivery => ({
  id: "delivery-1",
  messageCodes: [],
  pax: [createDeliveryPax()],
  items: [],
  flights: [],
  ...delivery,
});
