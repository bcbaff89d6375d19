export type { FlightSearchSelectedData } from "./state/FlightSearchSelectedData";
export { type FlightSearchState, flightSearchSlice } from "./state/flightSearchSlice";
export { readHandedOverCart } from "./state/HandedOverCart";
export { readRecentSearch } from "./state/RecentSearch";
