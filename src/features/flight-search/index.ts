export type {
  FlightSearchSelectedData,
  PassengerCounts,
  TariffSelection,
} from "./FlightSearchSelectedData";
export type { FlightVacancy, FlightVacancyGroup, JourneyType, PaxTypeId } from "./FlightVacancy";
export { type FlightSearchState, flightSearchSlice, type MonthMatrix } from "./flightSearchSlice";
export { isRecentSearch, type RecentSearch } from "./RecentSearch";
