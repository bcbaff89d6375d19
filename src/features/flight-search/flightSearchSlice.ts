/*
 * Defines the state of a flight search and the values it starts with. The slice's single action,
 * reset, puts all of it back to that start.
 */
import { createSlice } from "@reduxjs/toolkit";
import type { FlightSearchSelectedData } from "./FlightSearchSelectedData";
import type { RecentSearch } from "./RecentSearch";

/** Weeks of seven days by the first day of their month; days of other months are null. */
export type MonthMatrix = Record<string, (string | null)[][]>;

export interface FlightSearchState {
  topDestinations: { airportCode: string }[];
  searchResults: { data: unknown[]; isLoading: boolean };
  selectedTariffCompartments: { outbound?: string; inbound?: string };
  recentSearches: RecentSearch[];
  selectedData: FlightSearchSelectedData;
  /**
   * Null until there is one, as at the start.
   */
  monthMatrix: MonthMatrix | null;
  bankAccount: { accountHolder: string; iban: string } | null;
}

/**
 * One object serves both directions of the journey, so it must be replaced and not changed in
 * place.
 */
const noTariff = { ADULT: "", ADOLESCENT: "", CHILD: "", INFANT: "" };

/**
 * The passengers stand here twice, as numbers in pax and one by one in paxDetails. Both start with
 * one adult and have to agree.
 */
const initialState: FlightSearchState = {
  topDestinations: [],
  searchResults: { data: [], isLoading: false },
  selectedTariffCompartments: {},
  recentSearches: [],
  selectedData: {
    journeyType: "ROUND_TRIP",
    pax: { adults: 1, adolescents: 0, children: 0, infants: 0 },
    paxDetails: { adults: [{ paxTypeId: "ADULT" }], adolescents: [], children: [], infants: [] },
    origins: [],
    destinations: [],
    // Placeholders: choosing an airport clears both before a date is shown.
    outboundDate: "2025-01-02",
    inboundDate: "2025-01-01",
    tariff: { outbound: noTariff, inbound: noTariff },
    isBritish: false,
  },
  monthMatrix: null,
  bankAccount: null,
};

/**
 * The reset spares nothing: recent searches and the bank account go as well.
 */
export const flightSearchSlice = createSlice({
  name: "flightSearch",
  initialState,
  reducers: { reset: () => initialState },
});
