/** The widgets that name those of their elements which have no identifier of their own. */
export const TestIDContext = {
  airportsWidget: "airports_widget",
  recentSearchesWidget: "recent_searches_widget",
  searchWidget: "search_widget",
  topDestinationsWidget: "top_destinations_widget",
  flightCardDetailsWidget: "flight_card_details_widget",
  flightSearchOverviewWidget: "flight_search_overview_widget",
  flightSummaryFlightCardWidget: "flight_summary_flight_card_widget",
  flightSearchResults: "flight_search_results",
} as const;
