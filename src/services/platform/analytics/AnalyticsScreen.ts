/*
 * Names the screens and content groups that analytics reports, as fixed strings. A screen's value
 * goes out as its name, while the two common objects are parameters to spread into an event, so
 * that related screens share one content group.
 */
import { AnalyticsParam } from "./screenEvents";

/**
 * The values are what gets reported, so changing one splits its history.
 * DestinationAirportSelection and AirportDestination share one value and can't be told apart
 * afterwards.
 */
export const AnalyticsScreen = {
  BookingTab: "booking_tab",
  OriginAirportSelection: "origin_airport_selection",
  DestinationAirportSelection: "destination_airport_selection",
  SearchResultDeparture: "search_result_departure",
  SearchResultDestination: "search_result_destination",
  TariffSelectionOutbound: "tariff_selection_outbound",
  TariffSelectionInbound: "tariff_selection_inbound",
  AirportOrigin: "departure_airport_selection",
  AirportDestination: "destination_airport_selection",
  Calendar: "calendar",
  Summary: "summary",
  OCIPersonalData: "PersonalData",
  OCIPassengerSelection: "PassengerSelection",
  OCIDangerousGoods: "DangerousGoods",
  OCISuccess: "Success",
  OCIAddPersonalData: "AddPersonalData",
  OCIAddPersonalInformation: "AddPersonalInformation",
  OCIEntryRegulations: "EntryRegulations",
  OCIError: "OnlineCheckInError",
} as const;
export type AnalyticsScreen = (typeof AnalyticsScreen)[keyof typeof AnalyticsScreen];

export const commonFlightSearchAnalyticsScreenData = {
  [AnalyticsParam.ContentGroup]: "flight_search",
};
export const commonOciAnalyticsScreenData = { [AnalyticsParam.ContentGroup]: "check_in" };
