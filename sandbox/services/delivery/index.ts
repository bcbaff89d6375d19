/*
 * Serves the deliveries of the sandbox's trips through a Hono router: reading them, changing
 * passengers' travel data and checking passengers in. A handler first turns the request into a
 * trip, where an unknown one ends in a 404, and then passes it to a describing, changing or
 * accepting function. Changes are written straight onto the shared trip objects, so later requests
 * see them. A passenger's place, the index in the trip's passenger list, ties records, items and
 * refusals together. Both changing functions look up everything before they write anything.
 */
import { Hono } from "hono";
import { HTTPException } from "hono/http-exception";
import { z } from "zod";
import { deliveryEndpoints as endpoints } from "../../../src/services/backend/delivery/endpoints";
import { updateDeliveryPax } from "../../../src/services/backend/delivery/paxRecords";
import { playEndpoint } from "../../playEndpoint";
import { requireKeyAndToken } from "../../requireKeyAndToken";
import type { SandboxState } from "../../SandboxState";
import {
  checkIn,
  findTrip,
  listMissingCriteria,
  type Passenger,
  type Trip,
  toTripOffer,
  travelDataSchema,
} from "../../trips";
import { describeDelivery, getDeliveryId, listItems } from "./describeDelivery";
import { describePassengers } from "./describePassengers";

const passengerList = z.array(updateDeliveryPax);

/** Finds all passengers before the first is changed, so that a refused request changes nobody. */
const changePassengers = (trip: Trip, changes: z.output<typeof passengerList>) => {
  // The records stand in the order of the trip's passengers, so an index found here is valid in
  // that list too.
  const records = describePassengers(trip);
  const found = changes.map((change) => {
    const place = records.findIndex(({ id }) => id === change.id);
    // An unknown id gives place -1, which holds no passenger and so ends in the 404 below.
    const passenger = trip.passengers[place];
    if (!passenger) throw new HTTPException(404, { message: "There is no such passenger." });
    return { passenger, place, travelData: travelDataSchema.parse(change) };
  });
  // The travel data is replaced as a whole, not merged with the earlier data. If a passenger is
  // named twice, the last change stays.
  for (const { passenger, travelData } of found) passenger.travelData = travelData;
  // Described anew, because the missing criteria follow from the travel data and the first records
  // are out of date by now.
  const changed = describePassengers(trip);
  return found.flatMap(({ place }) => changed[place] ?? []);
};

/**
 * A cause set on the passenger comes first, then the first mandatory criterion still missing. Type
 * A with subtype B reads "A/B is missing.", and undefined means that nothing stands in the way.
 */
const findDenialCause = (passenger: Passenger | undefined) => {
  if (!passenger || passenger.denialCause) return passenger?.denialCause;
  const owed = listMissingCriteria(passenger).find(({ mandatory }) => mandatory);
  return owed && `${owed.criteriaType}/${owed.criteriaSubtype} is missing.`;
};

/** Refuses whoever owes something mandatory or has to see the staff, and checks the others in. */
const accept = (trip: Trip, itemIds: string[]) => {
  const items = listItems(trip);
  // One unknown item refuses the whole request with a 409 before anybody is checked in.
  const wanted = itemIds.map((itemId) => {
    const item = items.find(({ record }) => record.id === itemId);
    if (!item) throw new HTTPException(409, { message: "Check-in isn't open for this item." });
    return item;
  });
  // Judged by place before the first check-in, so a passenger with several items gets the same
  // verdict for each of them.
  const refusals = new Map(
    wanted.flatMap(({ place }) => {
      const denialCause = findDenialCause(trip.passengers[place]);
      return denialCause ? [[place, denialCause]] : [];
    }),
  );
  // Replaces the places refused by an earlier request; the list is empty if nobody is refused now.
  trip.refused = [...refusals.keys()];
  return wanted.map(({ place, flights, record }) => {
    const denialCause = refusals.get(place);
    // Covers just the flights of this item. A refused passenger is skipped without holding up the
    // others.
    if (!denialCause) checkIn(trip, [place], flights);
    return {
      deliverableFlightItemId: record.id,
      paxId: record.paxId,
      acceptanceState: denialCause ? ("NOT_ACCEPTED" as const) : ("ACCEPTED" as const),
      ...(denialCause && { denialCause }),
    };
  });
};

/** The service behind the app's own check-in: one delivery for each booking. */
export const createDelivery = ({ trips }: SandboxState) => {
  // Cancelled trips and those with this peculiarity get the same 404 as trips that don't exist.
  const isKnown = ({ isCancelled, peculiarity }: Trip) =>
    !isCancelled && peculiarity !== "onlyAsServiceBooking";
  const expectTrip = (trip: Trip | undefined) => {
    if (!trip || !isKnown(trip)) throw new HTTPException(404, { message: "No such delivery." });
    return trip;
  };
  const getTrip = ({ deliveryId }: Record<string, string>) =>
    expectTrip(trips.find((trip) => getDeliveryId(trip) === deliveryId));

  const router = new Hono();
  // Registered ahead of the endpoints, because Hono runs handlers in the order of their
  // registration.
  router.use("/deliveries/*", requireKeyAndToken);
  playEndpoint(router, endpoints.getDeliveries, ({ queries }) => {
    const { recordLocator: reference, lastNames: lastName, departureDate } = queries;
    const trip = findTrip(trips, { reference, lastName });
    // A wrong day is answered like an unknown booking, with a 404.
    const isRightDay = trip && toTripOffer(trip).departureDate === departureDate;
    return describeDelivery(expectTrip(isRightDay ? trip : undefined), queries);
  });
  playEndpoint(router, endpoints.getDeliveryById, ({ params, queries }) =>
    describeDelivery(getTrip(params), queries),
  );
  playEndpoint(router, endpoints.modifyPax, ({ params, body }) => {
    // The id comes after the spread, so the one in the path wins over one in the body.
    const [changed] = changePassengers(getTrip(params), [{ ...body, id: params.paxId ?? "" }]);
    // One change yields one record or throws, which is why the cast holds.
    return changed as NonNullable<typeof changed>;
  });
  playEndpoint(router, endpoints.modifyPaxes, ({ params, body }) => {
    const changes = passengerList.safeParse(body);
    if (!changes.success) throw new HTTPException(400, { message: z.prettifyError(changes.error) });
    return changePassengers(getTrip(params), changes.data);
  });
  playEndpoint(router, endpoints.createAcceptances, ({ params, body }) =>
    accept(
      getTrip(params),
      body.map(({ deliverableFlightItemId }) => deliverableFlightItemId),
    ),
  );
  return router;
};
