export { buildTrips } from "./buildTrips";
export type { Flight, Passenger, Trip } from "./Trip";
export { listTrips, type TripOffer, toTripOffer } from "./tripOffers";
