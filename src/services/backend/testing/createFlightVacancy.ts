import type { FlightVacancy } from "../flight-offer/vacancyRecords";

/** For tests: a fare of a flight from Frankfurt to Cancún. */
export const createFlightVacancy = (changes: Partial<FlightVacancy> = {}): FlightVacancy => ({
  id: "fare-1",
  flightId: "flight-1",
  destinationCountryId: "MX",
  originId: "FRA",
  destinationId: "CUN",
  journeyType: "ROUND_TRIP",
  flightPosition: 1,
  departure: "2030-05-01T10:00:00+02:00",
  arrival: "2030-05-01T14:30:00-05:00",
  stops: 0,
  compartmentId: "ECONOMY",
  tariffId: "LC",
  currencyId: "EUR",
  freeSeats: 9,
  rbd: "Y",
  paxType: "ADULT",
  price: "399.99",
  compartmentConfiguration: ["ECONOMY", "BUSINESS"],
  ...changes,
});
