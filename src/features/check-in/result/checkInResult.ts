import { AcceptanceState } from "@/services/backend/delivery/enumerations";
import type { DeliverableFlightItem } from "@/services/backend/delivery/itemRecords";
import type { Delivery } from "@/services/backend/delivery/records";
import { findRefusal } from "../flow/translateMessageCodeError";

/** What the result of a check-in is told from. */
export interface CheckinResult {
  delivery: Delivery;
  /** Ids of the passengers who were to be checked in; what becomes of others is no result. */
  chosenPax: ReadonlySet<string>;
}

const isRefused = ({ acceptanceState }: DeliverableFlightItem) =>
  acceptanceState === AcceptanceState.NOT_ACCEPTED;

/** Standby counts as accepted. */
export const sortChosenItems = ({ delivery, chosenPax }: CheckinResult) => {
  const chosen = delivery.items.filter(({ paxId }) => chosenPax.has(paxId));
  const accepted = chosen.filter((item) => !isRefused(item));
  const refused = chosen.filter(isRefused);
  const isEverybodyAccepted = accepted.length > 0 && refused.length === 0;
  return { chosen, accepted, refused, isEverybodyAccepted };
};

/** Whether another acceptance would change nothing. */
export const isSettled = (result: CheckinResult): boolean =>
  sortChosenItems(result).isEverybodyAccepted ||
  findRefusal(result.delivery.messageCodes) !== undefined;

/** Whoever still lacks a flight isn't. */
export const isAnybodyCheckedIn = (result: CheckinResult) => {
  const { accepted, refused } = sortChosenItems(result);
  return accepted.some(({ paxId }) => !refused.some((item) => item.paxId === paxId));
};

/** Who is on standby asks again. */
export const getItemsToAccept = (result: CheckinResult) =>
  sortChosenItems(result)
    .chosen.filter(({ acceptanceState }) => acceptanceState !== AcceptanceState.ACCEPTED)
    .map(({ id }) => ({ deliverableFlightItemId: id }));
