/** What the events of screens, sheets and modals are made of. */
export const AnalyticsEvent = {
  Modal: "modal",
  PopUp: "pop_up",
  ScreenView: "screen_view",
  List: "list",
  Widget: "widget",
  Teaser: "teaser",
  BottomSheet: "bottom_sheet",
} as const;
/**
 * The union of the values, not of the keys: "pop_up" fits, "PopUp" doesn't.
 */
export type AnalyticsEvent = (typeof AnalyticsEvent)[keyof typeof AnalyticsEvent];

/**
 * Shut and Close are distinct values, as are Tap and ItemTap; events recorded with one aren't
 * found under the other.
 */
export const AnalyticsAction = {
  Open: "open",
  Shut: "shut",
  ItemTap: "item_tap",
  Tap: "tap",
  Show: "show",
  Close: "close",
  Banner: "banner",
  Select: "select",
  SearchInput: "search_input",
  Back: "back",
} as const;
export type AnalyticsAction = (typeof AnalyticsAction)[keyof typeof AnalyticsAction];

/**
 * Used as computed keys, so that { [AnalyticsParam.Pax]: 2 } is recorded as { PAX: 2 }.
 * EventCategory and Category are separate keys, and a mix-up still compiles.
 */
export const AnalyticsParam = {
  ScreenName: "SCREEN_NAME",
  ContentGroup: "CONTENT_GROUP",
  TripType: "TRIP_TYPE",
  EventCategory: "EVENT_CATEGORY",
  Pax: "PAX",
  EventScreen: "EVENT_SCREEN",
  Category: "CATEGORY",
  Action: "ACTION",
  Destination: "DESTINATION",
  Origin: "ORIGIN",
  Alert: "ALERT",
  Value: "VALUE",
  SearchQuery: "SEARCH_QUERY",
  DepartureDate: "DEPARTURE_DATE",
  ReturnDate: "RETURN_DATE",
  TariffType: "TARIFF_TYPE",
  CompartmentType: "COMPARTMENT_TYPE",
  Currency: "CURRENCY",
  FlightId: "FLIGHT_ID",
  EventText: "EVENT_TEXT",
  CartId: "CART_ID",
  ClientId: "CLIENT_ID",
} as const;
/**
 * Shares its name with the constant, so one import serves as both value and type.
 */
export type AnalyticsParam = (typeof AnalyticsParam)[keyof typeof AnalyticsParam];
