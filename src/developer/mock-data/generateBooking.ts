/*
 * Builds a complete booking from names, dates and a reference. generateBooking has createJourney
 * make the outbound flight and, if a return date is given, the inbound one, and puts both into a
 * single flight item. Passengers are tied to that item by their position in the list. Duration,
 * time shift, outbound code and check-in mark are random, so two calls with the same input differ.
 */
import { addMinutes } from "date-fns/addMinutes";
import { formatISO } from "date-fns/formatISO";
import { SKARVO_CARRIER_ID } from "@/common/constants";
import { deviceLocalDateToDateOnly } from "@/common/dates";
import {
  type BookingDetails,
  type BookingPax,
  type BookingRetrieval,
  BookingState,
  Salutation,
} from "@/features/bookings";
import { createFlightDetail } from "./createFlightDetail";
import { fakeBoolean, fakeDigits, fakeLetters } from "./fakeValues";

interface MockBooking {
  /** At least one. */
  pax: readonly { firstName: string; lastName: string }[];
  outboundDate: Date;
  /**
   * Without it the booking is one way.
   */
  inboundDate?: Date;
  bookingRef: string;
}

interface Route {
  origin: string;
  originText: string;
  destination: string;
  destinationText: string;
}

interface MockJourney {
  /**
   * 0 for outbound and 1 for inbound. It becomes part of the segment's id: I0J0S0 or I0J1S0.
   */
  index: number;
  route: Route;
  departure: Date;
  flightNumber: string;
  bookingCode: string;
  /** How the segment and its leg write their times. */
  writeTime: (time: Date) => string;
  /**
   * When absent, the leg has no such key at all, which differs from false.
   */
  legMarks?: { checkinRequired: boolean };
}

const OUTBOUND: Route = {
  origin: "FRA",
  originText: "Frankfurt",
  destination: "PMI",
  destinationText: "Palma de Mallorca",
};
/**
 * Derived from the outbound route, so a change there turns the way back with it.
 */
const INBOUND: Route = {
  origin: OUTBOUND.destination,
  originText: OUTBOUND.destinationText,
  destination: OUTBOUND.origin,
  destinationText: OUTBOUND.originText,
};
const FLIGHT_NUMBER = 1504;
const INBOUND_BOOKING_CODE = "MOCKIN";

/**
 * The segment and its single leg share one flight object and so agree in times and numbers. The
 * journey around them writes its times with formatISO, whatever writeTime does.
 */
const createJourney = ({
  index,
  route,
  departure,
  flightNumber,
  bookingCode,
  writeTime,
  legMarks,
}: MockJourney) => {
  // Two digits read as minutes: "07" becomes 7, and "00" makes arrival equal departure.
  const flightDuration = Number(fakeDigits(2));
  const arrival = addMinutes(departure, flightDuration);
  const flight = {
    ...route,
    departure: writeTime(departure),
    arrival: writeTime(arrival),
    carrier: SKARVO_CARRIER_ID,
    operatingCarrier: SKARVO_CARRIER_ID,
    operatingCarrierText: "",
    flightNumber,
    aircraft: "32A",
    compartment: "Y",
    compartmentProductCode: "ECONOMY",
    compartmentProductText: "Economy Class",
    flightDuration,
    timeShift: Number(fakeDigits(3)),
    departureTerminal: null,
    arrivalTerminal: null,
  };
  // The marks are spread last, and spreading undefined adds nothing.
  const leg = { ...flight, segmentId: "", carrierText: "Skarvo", ...legMarks };
  return {
    ...route,
    departure: formatISO(departure),
    arrival: formatISO(arrival),
    carrier: SKARVO_CARRIER_ID,
    compartment: "Y",
    haulClass: "MEDIUM",
    flightType: "NON_STOP",
    bookingRefs: [{ reference: bookingCode, tourOperator: "AMA" }],
    segments: [{ ...flight, segmentId: `I0J${index}S0`, carrierText: null, legs: [leg] }],
  };
};

/**
 * The id counts from 1 but paxIndex from 0: the first passenger has paxId "1" and paxIndex 0.
 */
const createPassenger = (
  { firstName, lastName }: MockBooking["pax"][number],
  index: number,
): BookingPax => ({
  firstName,
  lastName,
  paxId: String(index + 1),
  gender: "FEMALE",
  salutation: Salutation.Mr,
  state: "OK",
  itemDetails: [createFlightDetail()],
});

/** A booking that no service knows, in the form in which the app stores real ones. */
export const generateBooking = ({
  pax,
  outboundDate,
  inboundDate,
  bookingRef,
}: MockBooking): BookingRetrieval => {
  // The first passenger's last name stands for the whole booking.
  const surname = pax[0]?.lastName ?? "";
  // Used in the reference and again as flightDate, so that the two agree.
  const departure = deviceLocalDateToDateOnly(outboundDate);
  const outbound = createJourney({
    index: 0,
    route: OUTBOUND,
    departure: outboundDate,
    flightNumber: String(FLIGHT_NUMBER),
    bookingCode: fakeLetters(6),
    // Local time with its offset, such as 10:00:00+02:00.
    writeTime: (time) => formatISO(time),
    legMarks: { checkinRequired: fakeBoolean() },
  });
  // Stays undefined without a return date, and the item then holds the outbound journey alone. The
  // way back takes the next number, 1505.
  const inbound = inboundDate && [
    createJourney({
      index: 1,
      route: INBOUND,
      departure: inboundDate,
      flightNumber: String(FLIGHT_NUMBER + 1),
      bookingCode: INBOUND_BOOKING_CODE,
      // The same kind of moment in UTC with milliseconds: 10:00 at +02:00 becomes 08:00:00.000Z.
      // The two journeys thus cover both ways of writing a time.
      writeTime: (time) => time.toISOString(),
    }),
  ];
  const bookingDetails: BookingDetails = {
    ...{ isBookingInPast: false, currency: "EUR", total: 0 },
    isCancelled: false,
    bookingState: BookingState.OK,
    reference: { reference: bookingRef, departure, lastName: surname, tourOperator: "MOCK" },
    items: [
      {
        itemType: "FlightJourneyItem",
        tariff: "COR",
        flightJourneys: [outbound, ...(inbound ?? [])],
        paxDetails: pax.map((_, paxIndex) => ({
          ...createFlightDetail(),
          ...{ paxRef: { paxIndex }, segmentDetails: [], clusterCode: "", ssrCode: "", seat: "" },
        })),
      },
    ],
    paxes: pax.map(createPassenger),
  };
  return { bookingRef, flightDate: departure, surname, bookingDetails };
};
