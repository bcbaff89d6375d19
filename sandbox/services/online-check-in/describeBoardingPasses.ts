import { UTCDate } from "@date-fns/utc";
import { format, getDayOfYear, subMinutes } from "date-fns";
import { enUS } from "date-fns/locale/en-US";
import { STANDARD_CHECKIN_DATE_FORMAT } from "../../../src/common/dateFormats";
import type { BoardingPassPassenger } from "../../../src/features/boarding-passes/BoardingPassPassenger";
import type { PassData } from "../../../src/features/boarding-passes/BoardingPassStorePassenger";
import { type Flight, getGate, getSeat, getTerminal, type Passenger, type Trip } from "../../trips";

const BOARDING_MINUTES = 40;

/** The airport's own clock, to be read in UTC. */
const toWallClock = (time: string) => new UTCDate(`${time.slice(0, 19)}Z`);
const formatDate = (time: string) =>
  format(toWallClock(time), STANDARD_CHECKIN_DATE_FORMAT, { locale: enUS }).toUpperCase();
const formatTime = (time: Date) => format(time, "HH:mm");

const toLatinCapitals = (name: string) =>
  name
    .normalize("NFD")
    .replace(/[^A-Za-z]/g, "")
    .toUpperCase();

interface Issue {
  flight: Flight;
  passenger: Passenger;
  passengerIndex: number;
  recordLocator: string;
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
    "Y",
    getSeat(flight, passengerIndex).padStart(4, "0"),
    String(passengerIndex + 1)
      .padStart(4, "0")
      .padEnd(5),
    "1",
    "00",
  ].join("");

const describePass = (issue: Issue): PassData => {
  const { flight, passengerIndex } = issue;
  const sequence = String(passengerIndex + 1).padStart(4, "0");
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
    gate: getGate(flight),
    seat: getSeat(flight, passengerIndex),
    standbyPriorityCode: null,
    terminalDeparture: getTerminal(flight),
    terminalArrival: null,
    compartment: "ECONOMY",
    lounge: "loungeaccess_notallowed",
    loungeName: "",
    ovhb: "",
    adcOk: true,
    prio: false,
    tsaPreFlag: "",
    seqNumber: sequence,
    operatedAirlineCode: flight.operatingCarrier,
    operatedBy: null,
    barCodeStream: writeBarCode(issue),
  };
};

/** A pass for everybody who is checked in, on each of those flights. */
export const describeBoardingPasses = ({
  passengers,
  journeys,
  recordLocator,
  hasNoPasses,
}: Trip): BoardingPassPassenger[] =>
  passengers.map((passenger, passengerIndex) => ({
    firstName: passenger.firstName,
    lastName: passenger.lastName,
    bookingReference: recordLocator,
    passes: journeys
      .flat()
      .filter(({ checkedIn }) => !hasNoPasses && checkedIn.includes(passengerIndex))
      .map((flight) => describePass({ flight, passenger, passengerIndex, recordLocator })),
  }));
