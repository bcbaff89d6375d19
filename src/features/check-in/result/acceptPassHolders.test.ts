/*
 * Checks that a passenger counts as accepted only with a pass for each flight of the item. Passes
 * are put into a real store, the thunk runs on a delivery with two segments, and the state of its
 * single item is compared.
 */
import { addBoardingPasses } from "@/features/boarding-passes";
import { getPassDate } from "@/features/bookings/shared";
import type { DeliverableFlightItem } from "@/services/backend/delivery/itemRecords";
import { createDelivery, createDeliveryPax } from "@/services/backend/testing/createDelivery";
import type { AppDispatch } from "@/state/RootState";
import { createCheckInStore } from "../testing/createCheckInStore";
import { acceptPassHolders } from "./acceptPassHolders";

/**
 * One day ahead, cut to 19 characters: an ending like "T08:15:30.000Z" becomes "T08:15:30", a time
 * without a zone.
 */
const departure = new Date(Date.now() + 86_400_000).toISOString().slice(0, 19);
const segments = [
  { id: "first", carrierId: "QV", flightNumber: "1", originId: "HAM", departure },
  { id: "second", carrierId: "QV", flightNumber: "2", originId: "FRA", departure },
];
const ann = createDeliveryPax();
/**
 * Refers to both segments, so a single pass must not be enough.
 */
const item = {
  id: "out",
  paxId: ann.id,
  acceptanceState: "NOT_ACCEPTED",
  recordLocator: "ABCDEF",
  deliverableSegments: segments.map(({ id }) => ({ deliverableSegmentId: id })),
} as DeliverableFlightItem;
const delivery = createDelivery({
  pax: [ann],
  items: [item],
  flights: [{ deliverableSegments: segments }] as never,
});

test.each([
  [[], "NOT_ACCEPTED"],
  [["first"], "NOT_ACCEPTED"],
  [["first", "second"], "ACCEPTED"],
])("with passes for %j of two flights a passenger is %s", async (held, acceptanceState) => {
  const dispatch = createCheckInStore().dispatch as AppDispatch;
  // Keeps the segments named in the row: ["first"] gives one pass, [] none. The arrival lies three
  // days ahead, so no pass counts as old.
  const passes = segments
    .filter(({ id }) => (held as string[]).includes(id))
    .map(({ carrierId, flightNumber, originId }) => ({
      flight: `${carrierId}${flightNumber}`,
      originAirportCode: originId,
      departureDate: getPassDate(departure),
      arrivalDate: getPassDate(new Date(Date.now() + 3 * 86_400_000).toISOString()),
      arrivalTime: "12:00",
    }));
  await dispatch(
    addBoardingPasses({ firstName: "Ann", lastName: "Sample", bookingReference: "ABCDEF", passes }),
  );
  const { items } = await dispatch(acceptPassHolders(delivery));
  expect(items).toMatchObject([{ acceptanceState }]);
});
