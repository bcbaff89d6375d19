export type { FlightSearchSelectedData } from "./state/FlightSearchSelectedData";
export { type FlightSearchState, flightSearchSlice } from "./state/flightSearchSlice";
export { readHandedOverCart } from "./state/HandedOverCart";
export { getFutureMonthsMatrices } from "./state/monthMatrix";
export { readRecentSearch } from "./state/RecentSearch";
