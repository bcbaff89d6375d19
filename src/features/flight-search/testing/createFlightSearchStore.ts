/*
 * Builds a Redux store from the real reducers, with the given values laid over the initial search
 * and system state.
 */
import { configureStore } from "@reduxjs/toolkit";
import type { RootState } from "@/state/RootState";
import { systemSlice } from "@/state/system/systemSlice";
import { uiSlice } from "@/state/ui/uiSlice";
import type { FlightSearchSelectedData } from "../state/FlightSearchSelectedData";
import { flightSearchSlice } from "../state/flightSearchSlice";

/** For tests: the slices that the flight search reads and writes, with a search in progress. */
export const createFlightSearchStore = (
  selected: Partial<FlightSearchSelectedData> = {},
  system: Partial<RootState["system"]> = {},
) => {
  const flightSearch = flightSearchSlice.getInitialState();
  // The merge is shallow and bypasses the reducers: passing pax alone leaves paxDetails with its
  // single adult, so a test that needs both must pass both.
  const selectedData = { ...flightSearch.selectedData, ...selected };
  return configureStore({
    reducer: {
      flightSearch: flightSearchSlice.reducer,
      system: systemSlice.reducer,
      ui: uiSlice.reducer,
    },
    preloadedState: {
      flightSearch: { ...flightSearch, selectedData },
      system: { ...systemSlice.getInitialState(), ...system },
    },
  });
};
