/*
 * Reports for a trip who is checked in and where check-in is open, in two views. Passengers get
 * one entry for each flight, or for each of its legs if isToldLegByLeg is set, whereas segments
 * always sum up a whole journey from its first origin to its last destination.
 */
import type {
  OciCheckInStatus,
  OciStatusPassenger,
} from "../../../src/features/bookings/records/OciCheckInStatus";
import { type Flight, getBagTag, getSeat, isCheckInOpen, listLegs, type Trip } from "../../trips";

const describeLeg = (
  flight: Flight,
  passengerIndex: number,
): OciStatusPassenger["legs"][number] => {
  const { origin, destination, carrier, flightNumber, departure } = flight;
  const checkedIn = flight.checkedIn.includes(passengerIndex);
  // The id joins both airports, carrier, number and the departure day without dashes. Seat and bag
  // tag stay empty until the passenger is checked in.
  return {
    id: origin + destination + carrier + flightNumber + departure.slice(0, 10).replaceAll("-", ""),
    checkinAllowed: isCheckInOpen(flight),
    checkedIn,
    paxLegDetail: {
      seatCode: checkedIn ? getSeat(flight, passengerIndex) : "",
      checkedBags: checkedIn ? [{ bagTag: getBagTag(flight, passengerIndex) }] : [],
    },
  };
};

export const describeCheckInStatus = ({
  passengers,
  journeys,
  isToldLegByLeg,
}: Trip): OciCheckInStatus => ({
  passengers: passengers.map(({ firstName, lastName }, index) => ({
    firstName,
    lastName,
    legs: journeys
      .flat()
      .flatMap((flight) => (isToldLegByLeg ? listLegs(flight) : [flight]))
      .map((flight) => describeLeg(flight, index)),
  })),
  segments: journeys.flatMap((flights) => {
    const [first, last] = [flights[0], flights.at(-1)];
    // A journey without flights adds no segment, as flatMap drops the empty list.
    if (!first || !last) return [];
    const { origin, departure } = first;
    const date = departure.slice(0, 10);
    // One open flight is enough to make the whole journey applicable.
    const checkinApplicable = flights.some(isCheckInOpen);
    return { origin, destination: last.destination, date, checkinApplicable };
  }),
});
