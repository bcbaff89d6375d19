/*
 * Describes a trip as the delivery that the app checks in. Each passenger gets one item per
 * journey with open flights, and the state of items and segments is read from the places noted on
 * the flights. Message codes sum up the whole trip, and flights without items are left out.
 * Nothing is stored here: each call derives the record anew from the trip.
 */
import type { z } from "zod";
import type { MessageCode } from "../../../src/services/backend/delivery/enumerations";
import type { DeliverableFlightItem } from "../../../src/services/backend/delivery/itemRecords";
import type { delivery } from "../../../src/services/backend/delivery/records";
import { type Flight, getOpenFlights, getSeat, isOwnFlight, type Trip } from "../../trips";
import { describeJourney } from "./describeFlights";
import { describePassengers } from "./describePassengers";

export const getDeliveryId = ({ recordLocator }: Trip) => `delivery-${recordLocator}`;

/**
 * An empty list of flights would count as accepted, so callers have to make sure that there is at
 * least one.
 */
const getState = (flights: Flight[], place: number) =>
  flights.every(({ checkedIn }) => checkedIn.includes(place)) ? "ACCEPTED" : "NOT_ACCEPTED";

/** One passenger on one journey, with the flights on which check-in is open. */
interface CheckInItem {
  /**
   * Index in the trip's passengers, the same number that a flight's checkedIn holds.
   */
  place: number;
  flights: Flight[];
  record: DeliverableFlightItem;
}

/** Only journeys whose check-in is open have items: others would count as not accepted. */
export const listItems = (trip: Trip): CheckInItem[] => {
  const openFlights = getOpenFlights(trip);
  return trip.journeys.flatMap((journey, journeyIndex) => {
    // Flights are compared by identity, so getOpenFlights has to hand out the trip's own objects,
    // not copies.
    const flights = journey.filter((flight) => openFlights.includes(flight));
    if (flights.length === 0) return [];
    // Counts all journeys, open or not: if only the return is open, its id is still J1. The
    // flights of the delivery are numbered the same way.
    const flightId = `J${journeyIndex}`;
    return describePassengers(trip).map(({ id: paxId }, place) => {
      const id = `${flightId}P${place}`;
      const record: DeliverableFlightItem = {
        id,
        paxId,
        deliverableFlightId: flightId,
        acceptanceState: getState(flights, place),
        recordLocator: trip.recordLocator,
        deliverableSegments: flights.map((flight) => {
          // The index in the whole journey, not among the open flights, matches the segment ids of
          // describeJourney. Passenger 0 on the second flight of the first journey gets J0P0-J0S1.
          const segmentId = `${flightId}S${journey.indexOf(flight)}`;
          return {
            id: `${id}-${segmentId}`,
            deliverableSegmentId: segmentId,
            compartmentId: flight.cabin,
            eligibilities: [
              { eligibilityType: "CHECKIN", allowed: true },
              { eligibilityType: "BOARDINGPASS", allowed: !trip.hasNoPasses },
            ],
            baggageAllowance: {},
            acceptanceState: getState([flight], place),
            bookedOnWaitlist: false,
            seats: [{ seatCode: getSeat(flight, place) }],
          };
        }),
      };
      return { place, flights, record };
    });
  });
};

/** Others check in their own part of a journey that begins with us. */
const endsWithPartner = ({ journeys }: Trip, openFlights: Flight[]) =>
  journeys.some((journey) => {
    const lastFlight = journey.at(-1);
    return (
      lastFlight && !isOwnFlight(lastFlight) && journey.some((one) => openFlights.includes(one))
    );
  });

const listMessageCodes = (trip: Trip): MessageCode[] => {
  // Comes before any look at the flights, as a closed check-in outweighs flights that are still
  // open.
  if (trip.isCheckInClosed) return ["ACCEPTANCE_CLOSED"];
  const openFlights = getOpenFlights(trip);
  if (openFlights.length === 0) {
    // One flight yet to depart is enough for the trip to count as not open instead of finalised.
    const isAhead = trip.journeys.flat().some(({ departure }) => new Date(departure) > new Date());
    return [isAhead ? "ACCEPTANCE_NOT_OPEN" : "ACCEPTANCE_FINALISED"];
  }
  if (!trip.refused) return [];
  const isCheckedIn = (place: number) => getState(openFlights, place) === "ACCEPTED";
  const isAnybodyCheckedIn = [...trip.passengers.keys()].some(isCheckedIn);
  const codes: MessageCode[] = [];
  // People refused earlier who are checked in by now no longer count. If places 0 and 1 were
  // refused and 0 got in later, the code is NOT_ACCEPTED_SOME_PAX.
  if (!trip.refused.every(isCheckedIn)) {
    codes.push(isAnybodyCheckedIn ? "NOT_ACCEPTED_SOME_PAX" : "NOT_ACCEPTED_ALL_PAX");
  }
  if (isAnybodyCheckedIn && endsWithPartner(trip, openFlights)) codes.push("NOT_ACCEPTED_DEFEEDER");
  return codes;
};

interface Options {
  checkAcceptanceCriteria: boolean;
}

export const describeDelivery = (
  trip: Trip,
  { checkAcceptanceCriteria }: Options,
): z.input<typeof delivery> => {
  // Also decides which flights are listed: a journey without items drops out below.
  const items = listItems(trip).map(({ record }) => record);
  return {
    id: getDeliveryId(trip),
    doRedirect: !trip.hasOnlyWebCheckIn,
    messageCodes: listMessageCodes(trip),
    pax: describePassengers(trip).map(({ missingAcceptanceCriteria, ...passenger }) => ({
      ...passenger,
      ...(checkAcceptanceCriteria && { missingAcceptanceCriteria }),
    })),
    items,
    flights: trip.journeys
      .flatMap((journey, index) => describeJourney(journey, `J${index}`, trip))
      .filter(({ id }) => items.some(({ deliverableFlightId }) => deliverableFlightId === id)),
  };
};
