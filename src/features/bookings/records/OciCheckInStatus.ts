import { type Fitting, filledText, flag, placesOf, recordOf, text } from "@/common/schemas";
import { entriesOf } from "@/services/entriesOf";
import { readCheckedBag } from "./BookingPax";

const readPassenger = recordOf(
  {
    /** One without an id may be any of the booking's. */
    legs: placesOf(
      recordOf(
        {},
        {
          /** Origin, destination, carrier, flight number and day "yyyyMMdd" without separators. */
          id: filledText,
          checkinAllowed: flag,
          checkedIn: flag,
          paxLegDetail: recordOf(
            {},
            {
              seatCode: text,
              checkedBags: entriesOf("getCheckInStatus>checkedBags", readCheckedBag),
            },
          ),
        },
      ),
    ),
  },
  { firstName: text, lastName: text },
);
export type OciStatusPassenger = Fitting<typeof readPassenger>;

const readSegment = recordOf(
  {},
  {
    origin: filledText,
    destination: filledText,
    /** The day on which the journey departs. */
    date: filledText,
    checkinApplicable: flag,
  },
);
export type OciStatusSegment = Fitting<typeof readSegment>;

/** What the online check-in service knows of a booking. */
export const readOciCheckInStatus = recordOf(
  {},
  {
    passengers: entriesOf("getCheckInStatus>passengers", readPassenger),
    /** A journey that none of them names has no online check-in, unless one doesn't tell its journey. */
    segments: placesOf(readSegment),
  },
);
export type OciCheckInStatus = Fitting<typeof readOciCheckInStatus>;

export interface OciStatusAnswer {
  messages?: { severity: string; messageCode: string }[];
  data?: unknown;
}
