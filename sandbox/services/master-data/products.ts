import type { Agency } from "../../../src/services/backend/master-data/agency";
import type {
  Compartment,
  Currency,
  Tariff,
} from "../../../src/services/backend/master-data/records";

/** The app picks the first that the phone uses. */
export const currencies: Currency[] = [
  { id: "EUR", symbol: "€", cmsKey: "currencies/EUR" },
  { id: "GBP", symbol: "£", cmsKey: "currencies/GBP" },
  { id: "USD", symbol: "$", cmsKey: "currencies/USD" },
  { id: "CAD", symbol: "CA$", cmsKey: "currencies/CAD" },
  { id: "CHF", symbol: "CHF", cmsKey: "currencies/CHF" },
];

/** Tariffs on sale, the cheapest first. */
export const tariffs = ["LM", "LC", "G", "SPO", "N", "F"].map(
  (id): Tariff => ({
    id,
    cmsKey: `tariffs/${id}`,
  }),
);

export const compartments: Compartment[] = [
  { id: "ECONOMY", torvexId: "Y", cmsKey: "compartments/ECONOMY" },
  { id: "PREMIUM", torvexId: "W", cmsKey: "compartments/PREMIUM" },
  { id: "BUSINESS", torvexId: "C", cmsKey: "compartments/BUSINESS" },
];

/** The app books as the second in the USA and Canada and as the first everywhere else. */
export const agencies = ["46897", "46898"].map(
  (id): Agency => ({
    id,
    contractType: "SKARVO_AGENCY",
    standardTariffs: tariffs.map((tariff) => tariff.id),
    exclusiveTariffs: null,
    bookingAllowed: true,
    accessDenied: false,
    emailRequired: true,
    addressRequired: true,
    agencyCollectionAllowed: false,
    optionCancellationAllowed: false,
    optionMaxDays: 0,
  }),
);
