export { buildTrips } from "./buildTrips";
export { checkIn, getOpenFlights, isCheckInOpen, isOwnFlight } from "./checkIn";
export { type ExtraCode, extras, listExtras } from "./extras";
export { findTrip } from "./findTrip";
export {
  getBagTag,
  getExpectedTimes,
  getGate,
  getMinutes,
  getSeat,
  getTerminal,
  listLegs,
} from "./flightFacts";
export { findReservedSeat, isSeatFree, listSeatRows } from "./seats";
export type { Flight, Passenger, Trip } from "./Trip";
export { listMissingCriteria, type TravelData, travelDataSchema } from "./travelData";
export { listTrips, type TripOffer, toTripOffer } from "./tripOffers";
