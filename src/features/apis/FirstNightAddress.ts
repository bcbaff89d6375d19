/** The spelling `accomodationName` is the service's own. */
export type FirstNightAddress =
  | { journeyCause: "cruise"; cruiseName: string; city: string; state: string }
  | { journeyCause: "transit"; flightNumber: string }
  | { journeyCause: "roadtrip"; itinerary: string; postalCode: string; state: string }
  | {
      /**
       * This literal tells the kinds apart: once it is checked to be "hotel", the compiler allows
       * the four fields below and refuses others such as cruiseName.
       */
      journeyCause: "hotel";
      accomodationName: string;
      postalCode: string;
      city: string;
      state: string;
    }
  | { journeyCause: "resident"; street: string; postalCode: string; city: string; state: string };
