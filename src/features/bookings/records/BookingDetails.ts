import { isDateOnly } from "@/common/dates";
import {
  type Fitting,
  filledText,
  flag,
  listOf,
  placesOf,
  recordOf,
  type Schema,
  text,
} from "@/common/schemas";
import { readJourney } from "./BookingJourney";
import { readPax, readPaxItemDetail } from "./BookingPax";

export const BookingState = {
  OK: "OK",
  REVISION_REQUIRED: "REVISION_REQUIRED",
  PENDING: "PENDING",
  SYNCHRONIZATION_PENDING: "SYNCHRONIZATION_PENDING",
} as const;

const calendarDay: Schema<string> = (value) =>
  typeof value === "string" && isDateOnly(value) ? value : undefined;

/** Price lists are left out: they are kept as received, and nothing reads them. */
const readItem = recordOf(
  {},
  {
    /** "FlightJourneyItem" for the flights. */
    itemType: text,
    flightJourneys: listOf(readJourney),
    /** One per passenger, with the free baggage. */
    paxDetails: placesOf(readPaxItemDetail),
    tariff: text,
  },
);
export type FlightJourneyItem = Fitting<typeof readItem>;

const readDetails = recordOf(
  {
    reference: recordOf(
      { reference: filledText },
      { departure: calendarDay, lastName: text, tourOperator: text },
    ),
    items: placesOf(readItem),
    paxes: listOf(readPax),
  },
  {
    /** A `BookingState`, or one that this version doesn't know. */
    bookingState: text,
    isCancelled: flag,
    /** Signed token of the booking in compact form. Its payload is never verified here. */
    jws: text,
    bookingDate: text,
    _notRetrievable: flag,
    /** When the booking service told of it; a refresh that failed doesn't count. */
    _receivedAt: text,
  },
);

/**
 * A booking as the booking service delivers it. Fields with a leading underscore are added by the
 * app; fields that nothing reads are stored as received and not listed.
 */
export type BookingDetails = Fitting<typeof readDetails>;

export const readBookingDetails: Schema<BookingDetails> = (value) => {
  const details = readDetails(value);
  return details?.items[0]?.flightJourneys?.length ? details : undefined;
};
