import { AcceptanceState, PaxTypeId } from "@/services/backend/delivery/enumerations";
import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";
import type { Delivery } from "@/services/backend/delivery/records";
import { isPaxInfant } from "../passengers/passengerRules";

type Infant = Pick<DeliveryPax, "id" | "firstName" | "lastName" | "paxTypeId" | "selected">;

export interface PassengerRow extends DeliveryPax {
  isCheckedIn: boolean;
  /** Those on an adult's lap, who fly when the adult does. */
  infants?: Infant[];
}

const listInfants = (pax: readonly DeliveryPax[], { id: adultId, selected }: DeliveryPax) =>
  pax
    .filter((passenger) => isPaxInfant(passenger) && passenger.accompanyingPaxId === adultId)
    .map(({ id, firstName, lastName, paxTypeId }) => ({
      id,
      firstName,
      lastName,
      paxTypeId,
      selected,
    }));

/** Everybody one can choose. The service tells about those without a choice in `toggled`. */
export const createPassengerRows = (
  { pax, items }: Delivery,
  toggled: Record<string, boolean>,
): PassengerRow[] => {
  const checkedInIds = new Set(
    items
      .filter(({ acceptanceState }) => acceptanceState === AcceptanceState.ACCEPTED)
      .map(({ paxId }) => paxId),
  );
  return pax
    .filter((passenger) => !isPaxInfant(passenger))
    .map((passenger) => ({
      ...passenger,
      selected: toggled[passenger.id] ?? passenger.selected,
      isCheckedIn: checkedInIds.has(passenger.id),
      ...(passenger.paxTypeId === PaxTypeId.ADULT && { infants: listInfants(pax, passenger) }),
    }));
};

/** All passengers as the service gets them: whole, with the choice put in. */
export const applySelection = (
  pax: readonly DeliveryPax[],
  rows: readonly PassengerRow[],
): DeliveryPax[] => {
  const selectedIds = new Set(
    rows
      .filter(({ selected }) => selected)
      .flatMap(({ id, infants = [] }) => [id, ...infants.map((infant) => infant.id)]),
  );
  return pax.map((passenger) => ({ ...passenger, selected: selectedIds.has(passenger.id) }));
};
