/*
 * Derives the acceptance of a delivery's items from boarding passes in the store. The passes are
 * fetched first, then each item is compared with them by passenger name and segment. The result is
 * a copy, so the delivery passed in stays as it was.
 */
import { selectBoardingPassesByBookingReferenceAndLeg } from "@/features/boarding-passes/shared";
import { getPassengerName, isSameName } from "@/features/bookings/shared";
import { AcceptanceState } from "@/services/backend/delivery/enumerations";
import type { DeliverableFlightItem } from "@/services/backend/delivery/itemRecords";
import type { Delivery } from "@/services/backend/delivery/records";
import type { AppDispatch, RootState } from "@/state/RootState";
import { retrieveBoardingPassAfterCheckin } from "../passengers/retrieveBoardingPassAfterCheckin";

const holdsPasses = (
  state: RootState,
  { flights, pax }: Delivery,
  { deliverableSegments, paxId, recordLocator }: DeliverableFlightItem,
) => {
  const passenger = pax.find(({ id }) => id === paxId);
  const segments = flights
    .flatMap((flight) => flight.deliverableSegments)
    .filter(({ id }) => deliverableSegments.some((part) => part.deliverableSegmentId === id));
  // Needed because every() is true for an empty list: an item without known segments would
  // otherwise count as accepted.
  if (!passenger || segments.length === 0) return false;

  return segments.every(({ carrierId, flightNumber, originId, departure }) =>
    selectBoardingPassesByBookingReferenceAndLeg(state, recordLocator, {
      carrier: carrierId,
      flightNumber,
      origin: originId,
      departure,
    }).some((pass) => isSameName(getPassengerName(pass), getPassengerName(passenger))),
  );
};

/** Loads the boarding passes and puts whoever holds theirs among the accepted. */
export const acceptPassHolders =
  (delivery: Delivery) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<Delivery> => {
    // The first item's locator stands for the whole delivery; without items nothing is loaded.
    const recordLocator = delivery.items[0]?.recordLocator;
    if (recordLocator) await dispatch(retrieveBoardingPassAfterCheckin(recordLocator));
    // The state is read after the await, so it includes passes just loaded. Items without a full
    // set keep their state.
    const items = delivery.items.map((item) =>
      holdsPasses(getState(), delivery, item)
        ? { ...item, acceptanceState: AcceptanceState.ACCEPTED }
        : item,
    );
    return { ...delivery, items };
  };
