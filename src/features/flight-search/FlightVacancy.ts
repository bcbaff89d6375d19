/**
 * Describes the flights on offer as plain data. A group stands for one flight of a result list and
 * holds its vacancies, each of them one fare for one passenger type, so a flight with two fares
 * for adults and children can hold four. Segments tell who sells and who operates each part of the
 * flight, and the schedule lists its stations in time.
 */
export type PaxTypeId = "ADULT" | "ADOLESCENT" | "CHILD" | "INFANT";

export type JourneyType = "ONE_WAY" | "ROUND_TRIP";

export interface PriceComponent {
  code: string;
  type: "NET_PRICE" | "TAX" | "SUPPLEMENT";
  /**
   * Amounts are text here and in the prices below. They need converting before they are compared,
   * as "100" sorts before "99".
   */
  value: string;
  originalValue?: string;
  originalCurrencyId?: string;
  cmsKey: string;
}

export interface FlightOfferSegment {
  segmentId: string;
  carrierId: string;
  flightNumber: string;
  operatingCarrierId: string;
  operatingFlightNumber: string;
  aircraftOwner: string;
  compartmentId: string;
  ancillariesAvailable: boolean;
}

export interface ScheduleElement {
  type: "FLIGHT" | "STOPOVER" | "ARRIVAL";
  airportId: string;
  time: string;
  duration?: string;
  carrierId?: string;
  operatingCarrierId?: string;
  flightNumber?: string;
  operatingFlightNumber?: string;
  aircraft?: string;
  aircraftOwner?: string;
}

/** One bookable fare of one flight for one passenger type. */
export interface FlightVacancy {
  id: string;
  flightId: string;
  destinationCountryId: string;
  originId: string;
  destinationId: string;
  journeyType: JourneyType;
  flightPosition: number;
  departure: string;
  arrival: string;
  totalDuration?: string;
  transportDuration?: string;
  stopoverDuration?: string;
  stops: number;
  compartmentId: string;
  tariffId: string;
  currencyId: string;
  freeSeats: number;
  rbd: string;
  paxType: PaxTypeId;
  price: string;
  previousPrice?: string;
  /**
   * May be absent or null, so a reader has to allow for both.
   */
  priceComponents?: PriceComponent[] | null;
  segments?: FlightOfferSegment[];
  schedule?: ScheduleElement[];
  compartmentConfiguration: string[];
}

/** One flight of a result list with all its fares. */
export interface FlightVacancyGroup {
  flightId: string;
  currencyId: string;
  designators: FlightOfferSegment[];
  originId: string;
  destinationId: string;
  departure: string;
  arrival: string;
  stops: number;
  freeSeats: number;
  vacancies: FlightVacancy[];
  /** 1 outbound, 2 inbound. */
  flightPosition: number;
}
