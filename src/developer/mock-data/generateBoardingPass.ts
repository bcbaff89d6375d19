/*
 * Turns a booking into the boarding passes of one passenger. generateBoardingPass finds the
 * passenger by position and lets createPass make one pass for each leg that getLegsFromBooking
 * returns. Route, dates and flight name come from the leg, while the ticket number, seat and
 * several marks are drawn at random. The booking is only read, and storing the result is left to
 * the caller.
 */
import { format } from "date-fns/format";
import { subDays } from "date-fns/subDays";
import { getBuildVariable } from "@/common/buildVariables";
import { STANDARD_TIME_FORMAT } from "@/common/dateFormats";
import { getLocalTime } from "@/common/dates";
import type { BoardingPassPassenger } from "@/features/boarding-passes";
import { CompartmentText, LoungeAccess } from "@/features/boarding-passes/shared";
import {
  type BookingLeg,
  type BookingPax,
  type BookingRetrieval,
  getBookingAlphaNumericRef,
  getLegsFromBooking,
} from "@/features/bookings";
import { getFlightName, getPassDate } from "@/features/bookings/shared";
import { fakeBoolean, fakeDigits, fakeLetters, fakeMoment, fakePrintableText } from "./fakeValues";

/**
 * Only the bar code needs the names. A missing one is joined as empty text, so a lone last name
 * Wood gives "WOOD/".
 */
type Passenger = Pick<BookingPax, "firstName" | "lastName">;

/** Scanners can read it; apart from the names and the route it tells of no real flight. */
const writeBarCode = ({ firstName, lastName }: Passenger, leg: BookingLeg) =>
  [
    "M1",
    [lastName, firstName].join("/").toUpperCase(),
    "    E",
    "MOCK01 ",
    leg.origin,
    leg.destination,
    (leg.carrier ?? "").padEnd(3),
    "1504 ",
    "001Y012A0001 ",
    "106>30000",
  ].join("");

/**
 * The index is the place of the leg in the booking and gives the sequence number: the first leg
 * has index 0 and number "1".
 */
const createPass = (passenger: Passenger, leg: BookingLeg, index: number) => {
  // The day's subtraction and the random boarding moment need a Date, while the helpers for dates
  // and times get the leg's own value. With an unreadable departure, format throws a RangeError
  // and no pass is made.
  const departure = new Date(leg.departure);
  return {
    compartment: CompartmentText.ECONOMY,
    departureDate: getPassDate(leg.departure),
    departureTime: getLocalTime(leg.departure),
    arrivalDate: getPassDate(leg.arrival),
    arrivalTime: getLocalTime(leg.arrival),
    boardingTime: format(fakeMoment(subDays(departure, 1), departure), STANDARD_TIME_FORMAT),
    boardingZone: "N/A",
    boardingPass: fakePrintableText(460),
    eTicket: fakeDigits(13),
    flight: getFlightName(leg),
    seqNumber: String(index + 1),
    seat: fakeDigits(2),
    originAirport: leg.originText?.toUpperCase(),
    destinationAirport: leg.destinationText?.toUpperCase(),
    originAirportCode: leg.origin,
    destinationAirportCode: leg.destination,
    originCity: null,
    originCityCode: null,
    destinationCity: null,
    destinationCityCode: null,
    gate: null,
    operatedAirlineCode: null,
    priority: null,
    priorityNumber: null,
    standbyPriorityCode: null,
    bufferedSeat: null,
    terminalArrival: null,
    terminalDeparture: "T1",
    operatedBy: "SKARVO",
    pkPass: getBuildVariable("URL_SAMPLE_PASS"),
    lounge: LoungeAccess.Allowed,
    loungeName: "Test Lounge",
    onloadPriority: "N1",
    tsaPreFlag: fakeBoolean() ? "TSA PRECHK" : "",
    barCodeStream: writeBarCode(passenger, leg),
    adok: fakeBoolean(),
    bdok: fakeBoolean(),
    ligh: fakeBoolean(),
    nocb: fakeBoolean(),
    cahb: fakeBoolean(),
    adcOk: fakeBoolean(),
    prio: fakeBoolean(),
    ovhb: fakeDigits(2) + fakeLetters(1),
  };
};

/** Passes for all flights of one passenger. Each call makes new ones, with ticket numbers of their own. */
export const generateBoardingPass = (
  { bookingDetails }: BookingRetrieval,
  paxIndex: number,
): BoardingPassPassenger => {
  // Missing details and a position outside the list both give undefined here. With two passengers,
  // 0 and 1 are found and 2 is not.
  const passenger = bookingDetails?.paxes[paxIndex];
  // A passenger can only come from details that exist, so the code below relies on both after this
  // check.
  if (!passenger) throw new Error(`The booking has no passenger ${paxIndex}.`);
  return {
    firstName: passenger.firstName ?? "",
    lastName: passenger.lastName ?? "",
    bookingReference: getBookingAlphaNumericRef(bookingDetails) ?? "",
    passes: getLegsFromBooking(bookingDetails).map((leg, index) =>
      createPass(passenger, leg, index),
    ),
  };
};
