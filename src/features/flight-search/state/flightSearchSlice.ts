/*
 * Holds the state of the flight search: the selection in progress, recent searches, chosen
 * compartments, bank account and carts handed over for payment. The reducers write to Immer
 * drafts, and those with more involved rules delegate to changeSelection and RecentSearch.
 * Reducers that replace a whole top-level field take the state itself, because assigning to a
 * destructured variable would change nothing; the others alter nested objects in place.
 */
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { removeTime } from "@/common/dates";
import type { CompartmentId, JourneyType } from "@/services/backend/master-data/enumerations";
import { changePax, mergeSelection } from "./changeSelection";
import type { FlightSearchSelectedData, PassengerCounts } from "./FlightSearchSelectedData";
import type { HandedOverCart } from "./HandedOverCart";
import { type RecentSearch, recordRecentSearch } from "./RecentSearch";

interface BankAccount {
  accountHolder: string;
  iban: string;
}

export interface FlightSearchState {
  topDestinations: { airportCode: string }[];
  searchResults: { data: unknown[]; isLoading: boolean };
  selectedTariffCompartments: { outbound?: CompartmentId; inbound?: CompartmentId };
  recentSearches: RecentSearch[];
  selectedData: FlightSearchSelectedData;
  bankAccount: BankAccount | null;
  /** Their booking pages were opened, and nobody has heard yet what became of them. */
  handedOverCarts: HandedOverCart[];
}

/**
 * The same object serves both directions. That works because Immer copies on write, so a change to
 * one direction's fares leaves the other's alone.
 */
const noTariff = { ADULT: "", ADOLESCENT: "", CHILD: "", INFANT: "" };

/** The days are placeholders: choosing an airport clears both before one is shown. */
const noJourney = {
  origins: [],
  destinations: [],
  outboundDate: "2025-01-02",
  inboundDate: "2025-01-01",
  isBritish: false,
};

const initialState: FlightSearchState = {
  topDestinations: [],
  searchResults: { data: [], isLoading: false },
  selectedTariffCompartments: {},
  recentSearches: [],
  selectedData: {
    journeyType: "ROUND_TRIP",
    pax: { adults: 1, adolescents: 0, children: 0, infants: 0 },
    paxDetails: { adults: [{ paxTypeId: "ADULT" }], adolescents: [], children: [], infants: [] },
    tariff: { outbound: noTariff, inbound: noTariff },
    ...noJourney,
  },
  bankAccount: null,
  handedOverCarts: [],
};

export const flightSearchSlice = createSlice({
  name: "flightSearch",
  initialState,
  reducers: {
    // Clears everything in the slice, including recent searches, bank account and handed-over
    // carts.
    reset: () => initialState,
    /** Journey type, passengers, fares and cart stay. */
    resetSelectedAirportsAndFlightData: ({ selectedData }) => {
      Object.assign(selectedData, noJourney);
      // The two flights have no entry in noJourney, so assigning it would leave them behind.
      delete selectedData.outboundVacancy;
      delete selectedData.inboundVacancy;
    },
    updateRecentSearches: (state, { payload }: PayloadAction<FlightSearchSelectedData>) => {
      state.recentSearches = recordRecentSearch(state.recentSearches, payload);
    },
    updateSelectedData: (state, { payload }: PayloadAction<Partial<FlightSearchSelectedData>>) => {
      state.selectedData = mergeSelection(state.selectedData, payload);
    },
    replaceSelectedData: (state, { payload }: PayloadAction<FlightSearchSelectedData>) => {
      // Takes the payload as it is. The clearing of days and removal of undefined fields in
      // updateSelectedData don't apply here.
      state.selectedData = payload;
    },
    /** Touches no day. */
    updateJourneyType: ({ selectedData }, { payload }: PayloadAction<JourneyType>) => {
      selectedData.journeyType = payload;
    },
    updateSelectedPax: ({ selectedData }, { payload }: PayloadAction<Partial<PassengerCounts>>) => {
      // Overwrites pax and paxDetails together, so counts and records can't drift apart in this
      // step.
      Object.assign(selectedData, changePax(selectedData, payload));
    },
    updateSelectedCompartmentId: (
      { selectedTariffCompartments },
      { payload }: PayloadAction<FlightSearchState["selectedTariffCompartments"]>,
    ) => {
      // A payload with only one direction leaves the other direction's compartment as it was.
      Object.assign(selectedTariffCompartments, payload);
    },
    resetCart: ({ selectedData }) => {
      delete selectedData.cart;
    },
    /** For a cart of the chosen flights. */
    rememberHandedOverCart: (
      { selectedData: { outboundVacancy }, handedOverCarts },
      { payload: id }: PayloadAction<string>,
    ) => {
      // Without an outbound flight there is no departure day to store, and a cart already listed
      // keeps its first entry.
      if (!outboundVacancy || handedOverCarts.some((cart) => cart.id === id)) return;
      // The day is copied now because the selection may hold another flight by the time the cart
      // is to be forgotten.
      handedOverCarts.push({ id, departureDay: removeTime(outboundVacancy.departure) });
    },
    forgetHandedOverCart: (state, { payload }: PayloadAction<string>) => {
      state.handedOverCarts = state.handedOverCarts.filter(({ id }) => id !== payload);
    },
    /** For a booking that doesn't say which cart it was. */
    forgetHandedOverCartsOfDay: (state, { payload }: PayloadAction<string>) => {
      // Goes through removeTime just like the stored day, so both sides compare in the same form.
      // Every cart leaving on that day goes, even if there are several.
      const day = removeTime(payload);
      state.handedOverCarts = state.handedOverCarts.filter((cart) => cart.departureDay !== day);
    },
    setBankAccount: (state, { payload }: PayloadAction<BankAccount>) => {
      state.bankAccount = payload;
    },
    resetBankAccount: (state) => {
      state.bankAccount = null;
    },
  },
});
