import { type Fitting, flag, listOf, recordOf, text } from "@/common/schemas";
import { entriesOf } from "@/services/entriesOf";
import { readCheckedBag } from "./BookingPax";

const readPassenger = recordOf(
  {
    legs: listOf(
      recordOf(
        /** Origin, destination, carrier, flight number and day "yyyyMMdd" without separators. */
        { id: text },
        {
          checkinAllowed: flag,
          checkedIn: flag,
          paxLegDetail: recordOf({}, { seatCode: text, checkedBags: listOf(readCheckedBag) }),
        },
      ),
    ),
  },
  { firstName: text, lastName: text },
);
export type OciStatusPassenger = Fitting<typeof readPassenger>;

const readSegment = recordOf(
  /** The day is the one on which the journey departs. */
  { origin: text, destination: text, date: text },
  { checkinApplicable: flag },
);
export type OciStatusSegment = Fitting<typeof readSegment>;

/** What the online check-in service knows of a booking. */
export const readOciCheckInStatus = recordOf(
  {},
  {
    passengers: entriesOf("getCheckInStatus>passengers", readPassenger),
    /** Only as a whole: a journey that it doesn't name has no online check-in. */
    segments: listOf(readSegment),
  },
);
export type OciCheckInStatus = Fitting<typeof readOciCheckInStatus>;

export interface OciStatusAnswer {
  messages?: { severity: string; messageCode: string }[];
  data?: unknown;
}
