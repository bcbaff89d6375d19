import type { Cart } from "@/services/backend/cart/records";
import type {
  FlightOfferSegment,
  FlightVacancy,
} from "@/services/backend/flight-offer/vacancyRecords";
import type { JourneyType, PaxTypeId } from "@/services/backend/master-data/enumerations";

export interface PassengerCounts {
  adults: number;
  adolescents: number;
  children: number;
  infants: number;
}

/** Ids of the chosen fares by passenger type, "" while none is chosen. */
export type TariffSelection = Record<"outbound" | "inbound", Record<PaxTypeId, string>>;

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
  vacancies: FlightVacancy[];
  /** 1 outbound, 2 inbound. */
  flightPosition: number;
}

/** The search in progress. Airports are three-letter codes, days "yyyy-MM-dd". */
export interface FlightSearchSelectedData {
  journeyType: JourneyType;
  pax: PassengerCounts;
  paxDetails: Record<keyof PassengerCounts, { paxTypeId: PaxTypeId }[]>;
  origins: string[];
  destinations: string[];
  outboundDate: string | null;
  inboundDate: string | null;
  tariff: TariffSelection;
  isBritish: boolean;
  outboundVacancy?: FlightVacancyGroup;
  inboundVacancy?: FlightVacancyGroup;
  cart?: Cart;
}
