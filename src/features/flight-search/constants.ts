/** In the order of the picker. */
export const JourneyTypeSelection = { ONE_WAY: "ONE_WAY", ROUND_TRIP: "ROUND_TRIP" } as const;

/** Listed while nothing is typed and nothing better is known. */
export const RECOMMENDED_DESINATIONS = ["CUN", "PUJ", "FUE"];
export const GERMAN_AIRPORTS = ["FRA", "DUS", "MUC"];

/** In kilometres. */
export const NEARBY_RADIUS = 250;
export const NEARBY_AMOUNT = 3;

/** The day-price slider reaches as far before and after the chosen day. */
export const SLIDER_EXTENSION_DAYS = 12;
export const LOWEST_DAYS_IN_MONTH = 28;

/** Asked for while the list of tariffs hasn't arrived. */
export const FALLBACK_TARIFF_IDS = ["LC", "LM", "G", "SPO", "N", "F"];

export const CartPaxItemType = { FlightItem: "CartFlightItem" } as const;
