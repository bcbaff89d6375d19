export { buildTrips } from "./buildTrips";
export { checkIn, getOpenFlights, isCheckInOpen } from "./checkIn";
export { findTrip } from "./findTrip";
export { getBagTag, getGate, getMinutes, getSeat, getTerminal } from "./flightFacts";
export type { Flight, Passenger, Trip } from "./Trip";
export { listTrips, type TripOffer, toTripOffer } from "./tripOffers";
