export const JourneyCause = {
  cruise: "cruise",
  transit: "transit",
  roadtrip: "roadtrip",
  hotel: "hotel",
  resident: "resident",
} as const;
export type JourneyCause = (typeof JourneyCause)[keyof typeof JourneyCause];

/** The spelling `accomodationName` is the service's own. */
export type FirstNightAddress =
  | { journeyCause: "cruise"; cruiseName: string; city: string; state: string }
  | { journeyCause: "transit"; flightNumber: string }
  | { journeyCause: "roadtrip"; itinerary: string; postalCode: string; state: string }
  | {
      journeyCause: "hotel";
      accomodationName: string;
      postalCode: string;
      city: string;
      state: string;
    }
  | { journeyCause: "resident"; street: string; postalCode: string; city: string; state: string };

/** An address without a journey cause is one that hasn't been filled in. */
export const isFirstNightAddress = (
  address: { journeyCause?: JourneyCause | null } | undefined,
): address is FirstNightAddress => Boolean(address?.journeyCause);
