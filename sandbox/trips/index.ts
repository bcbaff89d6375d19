export { buildTrips } from "./buildTrips";
export { checkIn, getOpenFlights, isCheckInOpen, isOwnFlight } from "./checkIn";
export { findTrip } from "./findTrip";
export { getBagTag, getGate, getMinutes, getSeat, getTerminal } from "./flightFacts";
export type { Flight, Passenger, Trip } from "./Trip";
export { listMissingCriteria, type TravelData, travelDataSchema } from "./travelData";
export { listTrips, type TripOffer, toTripOffer } from "./tripOffers";
