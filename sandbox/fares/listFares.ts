/*
 * Works out what each type of passenger pays on a flight, for the tariffs of its compartments. The
 * price follows from distance, departure, tariff, passenger and currency, without chance or
 * storage. The same question therefore gives the same fares and ids, on which finding a fare again
 * by its id relies. Prices are whole cents until they are written as text.
 */
import { differenceInCalendarDays, parseISO } from "date-fns";
import { PaxTypeId } from "../../src/services/backend/master-data/enumerations";
import { findPlace, measureDistance } from "../network";
import type { Flight } from "../trips";
import type { FlightOnSale } from "./flightsOnSale";
import { toMoney } from "./money";
import { getPriceLevel } from "./priceLevels";
import { type Fare, writeProductId } from "./productId";

/** How many times the cheapest economy fare each tariff costs, by compartment. */
const tariffs: Record<string, Record<string, number>> = {
  ECONOMY: { LM: 1, LC: 1.12, G: 1.21, SPO: 1.3, N: 1.7 },
  PREMIUM: { SPO: 2.1, F: 2.6 },
  BUSINESS: { SPO: 3.4, F: 4.1 },
};

export const listTariffs = (compartmentId: string): string[] =>
  Object.keys(tariffs[compartmentId] ?? {});

const isBritish = ({ origin, destination }: FlightOnSale) =>
  [origin, destination].some((id) => findPlace(id).country === "GB");

const shareOfAdultPrice = (flight: FlightOnSale, paxTypeId: PaxTypeId): number => {
  if (paxTypeId === "ADOLESCENT") return isBritish(flight) ? 0.85 : 1;
  return { ADULT: 1, CHILD: 0.7, INFANT: 0.15 }[paxTypeId];
};

const measureFlight = ({ origin, destination }: Flight) =>
  measureDistance(findPlace(origin), findPlace(destination));

/** Between 0.8 and 1.4, another one from day to day and from flight to flight. */
const getDemand = ({ departure }: FlightOnSale) => {
  // Only the written day and hour of departure count, so the result doesn't depend on the time
  // zone of the machine.
  const day = differenceInCalendarDays(parseISO(departure.slice(0, 10)), new Date(2020, 0, 1));
  // A departure at 10 on 1 January 2030 is on day 3653: 62101 + 70 = 62171, which leaves 12 when
  // divided by 61, so the demand is 0.92.
  return 0.8 + ((day * 17 + Number(departure.slice(11, 13)) * 7) % 61) / 100;
};

/** In cents of the currency. */
const getPrice = (flight: FlightOnSale, factor: number) => {
  const kilometres = flight.flights.reduce((sum, leg) => sum + measureFlight(leg), 0);
  const units = (35 + kilometres * 0.05) * getDemand(flight) * factor;
  // Rounds up to a whole unit and takes off one cent: 1000 km at demand 0.92 and factor 1 are 78.2
  // units, thus 7899 cents or 78.99.
  return 100 * Math.ceil(units) - 1;
};

interface Part {
  code: string;
  type: "TAX" | "SUPPLEMENT";
  share: number;
}

const taxesInGermany: Part[] = [
  { code: "RA", type: "TAX", share: 0.09 },
  { code: "DE", type: "TAX", share: 0.05 },
  { code: "OY", type: "TAX", share: 0.08 },
];
const taxesElsewhere: Part[] = [
  { code: "PS", type: "TAX", share: 0.1 },
  { code: "SC", type: "TAX", share: 0.04 },
];
const supplements: Part[] = [{ code: "YR", type: "SUPPLEMENT", share: 0.06 }];

/** What a price holds beside the airline's own part, in cents. */
const listParts = ({ origin }: FlightOnSale, price: number) =>
  [...(findPlace(origin).country === "DE" ? taxesInGermany : taxesElsewhere), ...supplements].map(
    ({ share, ...part }) => ({ ...part, value: Math.floor(price * share) }),
  );

export type PricedFare = Fare & {
  id: string;
  freeSeats: number;
  parts: ReturnType<typeof listParts>;
};

const isSoldTo = (
  paxTypeId: PaxTypeId,
  { hasAdultFares, adultTariffs }: FlightOnSale,
  tariffId: string,
) => {
  // Adults depend on the flight as a whole, children and infants on the tariff; adolescents can
  // buy everything.
  if (paxTypeId === "ADULT") return hasAdultFares;
  return paxTypeId === "ADOLESCENT" || !adultTariffs.includes(tariffId);
};

/** What everybody can buy on a flight, the cheapest tariff of each compartment first. */
export const listFares = (
  flight: FlightOnSale,
  currencyId: string,
  paxTypes: readonly PaxTypeId[] = Object.values(PaxTypeId),
): PricedFare[] =>
  flight.compartments.flatMap((compartmentId) =>
    Object.entries(tariffs[compartmentId] ?? {}).flatMap(([tariffId, level]) =>
      paxTypes
        .filter((paxTypeId) => isSoldTo(paxTypeId, flight, tariffId))
        .map((paxTypeId) => {
          const factor = level * shareOfAdultPrice(flight, paxTypeId) * getPriceLevel(currencyId);
          const price = getPrice(flight, factor);
          // From Germany a price of 7899 holds 710 + 394 + 631 + 473 = 2208 cents of parts. Each
          // is rounded down and the net price takes what is left, 5691, so that together they give
          // the price exactly.
          const parts = listParts(flight, price);
          const fare: Fare = {
            flightId: flight.id,
            departure: flight.departure,
            compartmentId,
            tariffId,
            paxTypeId,
            currencyId,
            price: toMoney(price),
            netPrice: toMoney(price - parts.reduce((sum, { value }) => sum + value, 0)),
          };
          // A number given for the tariff wins, even 0; other tariffs have the seats of the
          // flight.
          const freeSeats = flight.seatsByTariff[tariffId] ?? flight.freeSeats;
          // The id covers the fare with its price but not the seats, so it stays the same when
          // seats change.
          return { ...fare, id: writeProductId(fare), freeSeats, parts };
        }),
    ),
  );
