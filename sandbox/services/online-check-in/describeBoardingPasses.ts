/*
 * Turns a trip into the boarding passes of its passengers. Each passenger is matched by position
 * with the check-in lists of the flights, and every match is gathered into an Issue from which
 * both the readable fields and the bar code are written. Times are treated as the local clock of
 * the airport: the first 19 characters are read as if they were UTC, so neither the offset nor the
 * machine's time zone shifts them. A passenger without passes stays in the result with an empty
 * list.
 */
import { UTCDate } from "@date-fns/utc";
import { format, getDayOfYear, subMinutes } from "date-fns";
import { enUS } from "date-fns/locale/en-US";
import { STANDARD_CHECKIN_DATE_FORMAT } from "../../../src/common/dateFormats";
import type { BoardingPassPassenger } from "../../../src/features/boarding-passes/BoardingPassPassenger";
import type { PassData } from "../../../src/features/boarding-passes/BoardingPassStorePassenger";
import { hostsFor, servicePaths } from "../../addresses";
import {
  type Flight,
  getGate,
  getSeat,
  getTerminal,
  listExtras,
  type Passenger,
  type Trip,
} from "../../trips";

/**
 * Taken off the departure's wall clock: 10:15 gives 09:35. For a departure at 00:20 it gives
 * 23:40, while the pass still shows the departure's own date.
 */
const BOARDING_MINUTES = 40;

/** The airport's own clock, to be read in UTC. */
const toWallClock = (time: string) => new UTCDate(`${time.slice(0, 19)}Z`);
const formatDate = (time: string) =>
  format(toWallClock(time), STANDARD_CHECKIN_DATE_FORMAT, { locale: enUS }).toUpperCase();
const formatTime = (time: Date) => format(time, "HH:mm");

/**
 * NFD splits an accented letter into its base and a mark, and the replacement then drops the mark
 * along with spaces and hyphens: "Zoë-Anné" becomes "ZOEANNE".
 */
const toLatinCapitals = (name: string) =>
  name
    .normalize("NFD")
    .replace(/[^A-Za-z]/g, "")
    .toUpperCase();

/**
 * The text is printed as the compartment; the letter fills a single column of the bar code, so it
 * must stay one character long.
 */
const cabins = {
  ECONOMY: { text: "ECONOMY", letter: "Y" },
  PREMIUM: { text: "PREMIUM ECONOMY", letter: "W" },
  BUSINESS: { text: "BUSINESS", letter: "C" },
} as const;

/**
 * What describePass and writeBarCode share, so that the printed pass and its bar code speak of the
 * same seat and flight. Padding in the bar code only lengthens values: one that is longer than its
 * columns would push all later columns to the right.
 */
interface Issue {
  flight: Flight;
  passenger: Passenger;
  /**
   * Counts from zero, as the checkedIn lists do; one is added wherever a number is printed.
   */
  passengerIndex: number;
  recordLocator: string;
  overheadBin: string;
  passFile: string;
}

/** The mandatory part of a bar-coded boarding pass with one leg, in its fixed columns. */
const writeBarCode = ({ flight, passenger, passengerIndex, recordLocator }: Issue) =>
  [
    "M1",
    `${toLatinCapitals(passenger.lastName)}/${toLatinCapitals(passenger.firstName)}`
      .slice(0, 20)
      .padEnd(20),
    "E",
    recordLocator.padEnd(7),
    flight.origin,
    flight.destination,
    flight.operatingCarrier.padEnd(3),
    flight.operatingFlightNumber.padStart(4, "0").padEnd(5),
    String(getDayOfYear(toWallClock(flight.departure))).padStart(3, "0"),
    cabins[flight.cabin].letter,
    getSeat(flight, passengerIndex).padStart(4, "0"),
    String(passengerIndex + 1)
      .padStart(4, "0")
      .padEnd(5),
    "1",
    "00",
  ].join("");

/**
 * The passenger's passMarks are spread last and so replace any field of the same name. The bar
 * code has been written from the issue by then, so a seat changed that way doesn't reach it.
 */
const describePass = (issue: Issue): PassData => {
  const { flight, passenger, passengerIndex } = issue;
  // The first passenger gets "0001". It also ends the ticket number: flight "123" gives 999,
  // 222123 and 0001, which makes 13 digits.
  const sequence = String(passengerIndex + 1).padStart(4, "0");
  // Boarding zones go round in fours, so indexes 0 to 3 get zones 1 to 4 and index 4 gets 1 again.
  // A printed gate that is an empty string ends as null and isn't replaced by getGate, because ??
  // lets it through.
  return {
    flight: flight.carrier + flight.flightNumber,
    eTicket: `999${flight.flightNumber.padStart(6, "2")}${sequence}`,
    originAirportCode: flight.origin,
    destinationAirportCode: flight.destination,
    departureDate: formatDate(flight.departure),
    departureTime: formatTime(toWallClock(flight.departure)),
    arrivalDate: formatDate(flight.arrival),
    arrivalTime: formatTime(toWallClock(flight.arrival)),
    boardingTime: formatTime(subMinutes(toWallClock(flight.departure), BOARDING_MINUTES)),
    boardingZone: String(1 + (passengerIndex % 4)),
    gate: (flight.gates?.printed ?? getGate(flight)) || null,
    seat: getSeat(flight, passengerIndex),
    standbyPriorityCode: null,
    terminalDeparture: getTerminal(flight),
    terminalArrival: null,
    compartment: cabins[flight.cabin].text,
    lounge: "loungeaccess_notallowed",
    loungeName: "",
    ovhb: issue.overheadBin,
    adcOk: true,
    prio: false,
    tsaPreFlag: "",
    seqNumber: sequence,
    operatedAirlineCode: flight.operatingCarrier,
    operatedBy: null,
    pkPass: issue.passFile,
    barCodeStream: writeBarCode(issue),
    ...passenger.passMarks,
  };
};

/** Names the pass's file, by which wallets recognise it. */
const getFileName = ({ recordLocator }: Trip, place: number, flight: Flight) =>
  `${recordLocator}-${place + 1}-${flight.carrier}${flight.flightNumber}-${flight.departure.slice(0, 10)}.pkpass`;

/**
 * A pass for everybody who is checked in, on each of those flights. Their files lie on the host that
 * was asked.
 */
export const describeBoardingPasses = (trip: Trip, requestUrl: string): BoardingPassPassenger[] => {
  const { passengers, journeys, recordLocator, hasNoPasses } = trip;
  // The pass route of the service finds a file by the last segment below this folder.
  const folder = `${hostsFor(requestUrl).airline}${servicePaths.onlineCheckIn}/passes`;
  return passengers.map((passenger, passengerIndex) => ({
    firstName: passenger.firstName,
    lastName: passenger.lastName,
    bookingReference: recordLocator,
    passes: journeys
      .flat()
      .filter(({ checkedIn }) => !hasNoPasses && checkedIn.includes(passengerIndex))
      .map((flight) =>
        describePass({
          flight,
          passenger,
          passengerIndex,
          recordLocator,
          overheadBin: listExtras(trip, passengerIndex, flight).includes("OVHB") ? "14" : "",
          passFile: `${folder}/${getFileName(trip, passengerIndex, flight)}`,
        }),
      ),
  }));
};
