import type { FlightVacancyGroup, JourneyType, PaxTypeId } from "./FlightVacancy";

export interface PassengerCounts {
  adults: number;
  adolescents: number;
  children: number;
  infants: number;
}

/** Ids of the chosen fares by passenger type, "" while none is chosen. */
export type TariffSelection = Record<"outbound" | "inbound", Record<PaxTypeId, string>>;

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
  /** The cart service's record, kept as received. */
  cart?: { id: string; [field: string]: unknown };
}
