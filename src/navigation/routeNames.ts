/** A route name is a path; it doubles as the key of the screen's title. */

export const TabScreen = {
  HOME: "home",
  BOOK: "book",
  TRAVEL: "travel",
  INBOX: "inbox",
  MORE: "more",
} as const;

/**
 * Shares its name with the object above, so one import serves both as value and as type. The inner
 * keyof gives the property names and the lookup turns them into values: "TRAVEL" leads to
 * "travel". Without "as const" the values would widen and the union would be plain string.
 */
export type TabScreen = (typeof TabScreen)[keyof typeof TabScreen];

/**
 * The part before ">" doesn't tell where a screen is registered: "more>boarding-passes" and
 * "inbox>inbox-message" are modals, not screens of those tabs. Navigation finds a screen by its
 * whole name, so values must stay distinct across the three objects, near twins such as
 * "new-plane" and "new-plane-details" included. The literal types also let GeneralMessage serve as
 * a computed key when its parameters are declared.
 */
export const ModalScreen = {
  FlightSearchAndBook: "flight-search-and-book",
  OnlineCheckIn: "online-check-in",
  PartnerAirline: "partner-airline",
  BookingRetrieval: "add-booking>booking-retrieval",
  BoardingPasses: "more>boarding-passes",
  InboxMessage: "inbox>inbox-message",
  GeneralMessage: "general-message",
  PushNotifications: "push-notifications",
  NewPlane: "new-plane",
  EJournal: "e-journal",
  AddTourOperatorBooking: "add-tour-operator-booking",
  AddPersonalDataModal: "add-personal-data",
  AddPassengerDetailsModal: "add-passenger-details",
  AddBillingContactModal: "add-billing-contact",
  AddSEPADetailsModal: "add-sepa-details",
  OnlineCheckInDestination: "online-check-in>destination",
  OnlineCheckInAddTravelDocument: "online-check-in>add-travel-document",
  AddTsaPreCheck: "online-check-in>add-tsa-pre-check",
  AddEmergencyContactNavigation: "online-check-in>add-emergency-contact-navigation",
} as const;

/**
 * Holds the values, not the property names: "add-personal-data" fits, "AddPersonalDataModal"
 * doesn't. A new entry above joins the union by itself, while an arbitrary string has to be
 * narrowed before it is accepted.
 */
export type ModalScreen = (typeof ModalScreen)[keyof typeof ModalScreen];

/**
 * Some values carry meaning elsewhere, so renaming one takes more than an edit here. The handler
 * for unhandled navigation looks for "apis>" in a name and answers all such screens with the
 * message of ApisEntry: "apis>contact-detail" ends at the key
 * "general:unhandled_navigate_apis>entry". Other switched screens are matched by their exact name
 * against the keys of FeatureScreens, and that name becomes part of their message key. A shared
 * beginning isn't guaranteed either: Legal is "more>legals", but the pages on legal topics begin
 * with "more>legal>".
 */
export const StackScreen = {
  // Root stack
  TabNavigation: "tab-navigation",
  ApisEntry: "apis>entry",
  ApisPassengerDetails: "apis>passenger-details",
  ApisFirstDestinationAddress: "apis>first-destination-address",
  ApisWhatIs: "apis>what-is",
  ApisContactDetail: "apis>contact-detail",
  LegacyOnlineCheckin: "booking-detail>legacy-online-checkin",
  NewPlaneDetails: "new-plane-details",

  // Travel tab
  BookingOverviewDetails: "booking-detail",
  BookingOverviewFlightDetails: "booking-detail>flight-details",
  EditBooking: "booking-detail>edit-booking",

  // More tab
  Baggage: "more>baggage",
  CountrySelect: "more>language",
  Legal: "more>legals",
  TravelInformation: "more>travel-information",
  FAQ: "more>faq",
  ContactUs: "more>contact-us",
  FlightHistory: "more>flight-history",
  Developer: "more>developer",
  DeveloperAddBooking: "more>developer>add-booking",
  DeveloperAddBoardingPasses: "more>developer>add-boarding-passes",
  DeveloperSetEnvironment: "more>developer>set-environment",
  DeveloperOptimizelyEnvironment: "more>developer>set-optimizely-environment",
  DeveloperCustomWebViewSelectScreen: "more>developer>custom-webview-select-screen",
  DeveloperCustomWebViewScreen: "more>developer>custom-webview-screen",
  DeveloperInspectDeviceSettings: "more>developer>inspect-device-settings",
  DeveloperFeatureToggles: "more>developer>feature-toggles",
  OciDemo: "more>developer>oci-demo",
  DeveloperDeviceInfoForNotifications: "more>developer>device-info-for-notifications",
  Privacy: "more>legal>privacy-policy",
  Terms: "more>legal>terms-conditions",
  APPR: "more>legal>appr",
  Imprint: "more>legal>imprint",
  USAFees: "more>legal>us-fees-charges",
  USASecure: "more>legal>us-secure-api",
  Fees: "more>legal>fees-charges",
  USACustomerCommitment: "more>legal>us-customer-commitment",
  USATarmac: "more>legal>us-tarmac",
  TravelUpdates: "more>travel-information>travel-updates",
  EntryRegulations: "more>travel-information>entry-regulations",
  SafetyPrecautions: "more>travel-information>safety-precautions",

  // Flight search and booking modal
  FlightSearchOrigin: "flight-search-and-book>origin",
  FlightSearchDestination: "flight-search-and-book>destination",
  FlightSearchDate: "flight-search-and-book>date",
  FlightSearchResultOutbound: "flight-search-and-book>result-outbound",
  FlightSearchResultInbound: "flight-search-and-book>result-inbound",
  FlightSearchTariffSelectionOutbound: "flight-search-and-book>tariff-selection-outbound",
  FlightSearchTariffSelectionInbound: "flight-search-and-book>tariff-selection-inbound",
  FlightSearchSummary: "flight-search-and-book>summary",
  FlightSearchLegacyBookWebview: "flight-search-and-book>legacy-book-webview",
  FlightBookPassengerDetails: "flight-search-and-book>passenger-details",
  FlightBookBillingContact: "flight-search-and-book>billing-contact",
  FlightBookPaymentSelection: "flight-search-and-book>payment-selection",
  FlightBookBookingOverview: "flight-search-and-book>booking-overview",
  FlightBookBookingConfirmation: "flight-search-and-book>booking-confirmation",

  // Check-in modal
  OciInitialStatusScreen: "online-check-in>OciInitialStatusScreen",
  NonSchengenEntryScreen: "online-check-in>non-schengen-entry-screen",
  PassengerSelection: "online-check-in>passenger-selection",
  PersonalData: "online-check-in>personal-data",
  OCIEmergencyContact: "online-check-in>emergency-contact",
  OCITsaPreCheck: "online-check-in>tsa-precheck",
  OCIRegulatoryAddress: "online-check-in>regulatory-address",
  OCITravelDocument: "online-check-in>travel-document",
  OCIAdditionalDocument: "online-check-in>additional-document",
  DangerousGoods: "online-check-in>dangerous-goods",
  OciEntryRegulations: "online-check-in>entry-regulations",
  OnlineCheckInSuccessScreen: "online-check-in>success",

  // Modals of the check-in
  AddEmergencyContact: "online-check-in>add-emergency-contact",
  EditEmergencyContact: "online-check-in>edit-emergency-contact",
  AddTravelDocumentEntry: "online-check-in>add-travel-document-entry",
  PassportScanScreen: "online-check-in>passport-scan-screen",
  PassportScanConfirmation: "online-check-in>passport-scan-confirmation",
  AddTravelDocumentManual: "online-check-in>add-travel-document-manual",
  AddDestinationType: "online-check-in>add-destination-type",
  OnlineCheckInRegulatoryAddressResidence:
    "online-check-in>add-destination-type>regulatory-address-residence",
  OnlineCheckInRegulatoryAddressCar: "online-check-in>add-destination-type>regulatory-address-car",
  OnlineCheckInRegulatoryAddressCruise:
    "online-check-in>add-destination-type>regulatory-address-cruise",

  // Names without a screen
  CovidTestCenters: "more>travel-information>covid-test-centers",
  Web: "web-screen",
  AddPersonalData: "online-check-in>add-personal-data",
  CheckInCompleted: "online-check-in>completed",
} as const;

/**
 * Covers the names without a screen as well, so a value of this type is no proof that a route is
 * registered. "web-screen" passes the type check, but navigating to it opens nothing and ends in
 * the handler for unhandled actions, which ignores it. Tab and modal names belong to their own
 * types.
 */
export type StackScreen = (typeof StackScreen)[keyof typeof StackScreen];
