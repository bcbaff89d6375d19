/*
 * Turns a flight on sale and one of its fares into the record that a vacancy search answers with.
 * The basic values are copied or derived for each sale, while segments, schedule and price
 * components are added just when the request names them. The helpers build these parts from the
 * flight's single legs and the fare's price parts. Nothing here changes the flight or the fare.
 */
import type { FlightVacancyOptionalFields } from "../../../src/services/backend/flight-offer/enumerations";
import type {
  FlightOfferSegment,
  FlightVacancy,
  PriceComponent,
  ScheduleElement,
} from "../../../src/services/backend/flight-offer/vacancyRecords";
import type { FlightOnSale } from "../../fares/flightsOnSale";
import type { PricedFare } from "../../fares/listFares";
import { toMoney } from "../../fares/money";
import { findPlace } from "../../network";
import { type Flight, getMinutes } from "../../trips";

/**
 * One flight paired with one fare, the unit in which vacancies are filtered, grouped and sorted.
 */
export interface Sale {
  flight: FlightOnSale;
  fare: PricedFare;
}

/**
 * Keyed by compartment; one that isn't listed here falls back to "Y" in the record.
 */
const bookingClasses: Record<string, string> = { ECONOMY: "Y", PREMIUM: "W", BUSINESS: "C" };

/**
 * Writes an ISO 8601 duration without days: 135 minutes become PT2H15M, 120 become PT2H0M, and
 * 1500 become PT25H0M.
 */
const getDuration = (start: string, end: string) => {
  const minutes = getMinutes(start, end);
  return `PT${Math.floor(minutes / 60)}H${minutes % 60}M`;
};

/**
 * The compartment comes from the fare, not from the flight, so all "QV" segments of a connection
 * show the same one.
 */
const describeSegment = (flight: Flight, compartmentId: string): FlightOfferSegment => ({
  segmentId: `${flight.origin}-${flight.destination}-${flight.carrier}${flight.flightNumber}`,
  carrierId: flight.carrier,
  flightNumber: flight.flightNumber,
  operatingCarrierId: flight.operatingCarrier,
  operatingFlightNumber: flight.operatingFlightNumber,
  aircraftOwner: flight.operatingCarrier,
  // Partners have no other.
  compartmentId: flight.carrier === "QV" ? compartmentId : "ECONOMY",
  ancillariesAvailable: flight.carrier === "QV",
});

/**
 * Each flight gives two elements, itself and what follows it. Two flights therefore become FLIGHT,
 * STOPOVER, FLIGHT, ARRIVAL.
 */
const describeSchedule = ({ flights }: FlightOnSale): ScheduleElement[] =>
  flights.flatMap((flight, place) => {
    // Undefined after the last flight, which turns the stopover into the arrival. Otherwise its
    // departure ends the time on the ground.
    const next = flights[place + 1];
    const arrival = { airportId: flight.destination, time: flight.arrival };
    return [
      {
        type: "FLIGHT",
        airportId: flight.origin,
        time: flight.departure,
        carrierId: flight.carrier,
        flightNumber: flight.flightNumber,
        operatingCarrierId: flight.operatingCarrier,
        operatingFlightNumber: flight.operatingFlightNumber,
        aircraft: flight.aircraft,
        aircraftOwner: flight.operatingCarrier,
      },
      next
        ? { type: "STOPOVER", ...arrival, duration: getDuration(flight.arrival, next.departure) }
        : { type: "ARRIVAL", ...arrival },
    ];
  });

/**
 * The net price leads and is taken over as it stands; the parts' values go through toMoney first.
 * Each part's code also forms its cmsKey.
 */
const describePrice = ({ netPrice, parts }: PricedFare): PriceComponent[] => [
  { code: "NET_PRICE", type: "NET_PRICE", value: netPrice, cmsKey: "priceComponents/NET_PRICE" },
  ...parts.map(({ value, ...part }) => ({
    ...part,
    value: toMoney(value),
    cmsKey: `taxes/${part.code}`,
  })),
];

/** A fare as the search offers it, with the parts that the request asks for. */
export const describeVacancy = (
  { flight, fare }: Sale,
  {
    journeyType,
    flightPosition,
    fields = [],
  }: Pick<FlightVacancy, "journeyType" | "flightPosition"> & {
    /**
     * Names the optional parts; without it the record has none of them.
     */
    fields?: FlightVacancyOptionalFields[];
  },
): FlightVacancy => {
  const { compartmentId, tariffId, currencyId, paxTypeId, price, freeSeats } = fare;
  // Two flights count as one stop. Spreading false adds nothing, so a part that wasn't asked for
  // is absent from the record instead of being undefined.
  return {
    id: fare.id,
    flightId: flight.id,
    destinationCountryId: findPlace(flight.destination).country,
    originId: flight.origin,
    destinationId: flight.destination,
    journeyType,
    flightPosition,
    departure: flight.departure,
    arrival: flight.arrival,
    totalDuration: getDuration(flight.departure, flight.arrival),
    stops: flight.flights.length - 1,
    compartmentId,
    tariffId,
    currencyId,
    freeSeats,
    rbd: bookingClasses[compartmentId] ?? "Y",
    paxType: paxTypeId,
    price,
    compartmentConfiguration: flight.compartments,
    ...(fields.includes("$flightDetails") && {
      segments: flight.flights.map((segment) => describeSegment(segment, compartmentId)),
    }),
    ...(fields.includes("$scheduleDetails") && { schedule: describeSchedule(flight) }),
    ...(fields.includes("priceComponents") && { priceComponents: describePrice(fare) }),
  };
};
