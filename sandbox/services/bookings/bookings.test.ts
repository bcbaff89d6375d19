/*
 * Loads sample trips by name through the sandbox's HTTP routes and checks the bookings that come
 * back. Part of the checks run the app's own functions on the answer, so they also show that the
 * app can read what the sandbox tells.
 */
import { getFlightSegmentDetails } from "../../../src/features/bookings/flight-rules/getFlightSegmentDetails";
import type { BookingDetails } from "../../../src/features/bookings/records/BookingDetails";
import { getFlightJourneys } from "../../../src/features/bookings/records/getFlightJourneys";
import { createSandbox } from "../../createSandbox";
import type { TripOffer } from "../../trips/tripOffers";

const load = async (name: string): Promise<BookingDetails> => {
  const sandbox = createSandbox();
  const trips: TripOffer[] = await (await sandbox.request("/sandbox/trips")).json();
  // The list of trips supplies code, name and day, because the booking route finds a trip only if
  // all three match.
  const {
    bookingCode = "",
    lastName = "",
    departureDate = "",
  } = trips.find((trip) => trip.name === name) ?? {};
  const query = { bookingReference: bookingCode, lastName, departureDate, language: "en" };
  const answer = await sandbox.request(`/api/booking/v0/bookings?${new URLSearchParams(query)}`);
  return (await answer.json()).data[0];
};

const getSegment = ({ items }: BookingDetails, journey: number) => {
  const segment = items[0]?.flightJourneys?.[journey]?.segments[0];
  if (!segment) throw new Error("The booking has no such flight.");
  return segment;
};

it("tells a flight with a stop as one segment of two legs", async () => {
  // Flight number and legs are taken out, so that the rest can be compared alone. Both legs must
  // carry the segment's number, and its outer times must be the first departure and the last
  // arrival.
  const { flightNumber, legs, ...segment } = getSegment(await load("partner"), 1);
  expect(segment).toMatchObject({ origin: "PUJ", destination: "FRA" });
  expect(legs).toMatchObject([
    { flightNumber, origin: "PUJ", destination: "POP", departure: segment.departure },
    { flightNumber, origin: "POP", destination: "FRA", arrival: segment.arrival },
  ]);
});

it("tells of each flight how it goes", async () => {
  // Flattens journeys and segments into one list, so the expected arrays name the legs in order of
  // travel.
  const getLegs = async (name: string) =>
    getFlightJourneys(await load(name))
      .flatMap(({ segments }) => segments)
      .flatMap(({ legs }) => legs);
  // The pattern ends in the sign of the offset, so it checks the local time at the airport
  // whatever its offset is.
  const late = { estimatedDepartureTime: expect.stringMatching(/T00:45:00[+-]/) };

  expect(await getLegs("in-the-air")).toMatchObject([
    { operationalState: "ARR" },
    { operationalState: "DEP" },
  ]);
  expect(await getLegs("past-midnight")).toMatchObject([{ operationalState: "ETD", ...late }]);
  expect(await getLegs("still-waiting")).toMatchObject([{ operationalState: "ETD" }]);
  expect(await getLegs("no-gate")).toMatchObject([{ legDOTStatus: { gate: "" } }]);
  // The state belongs to the leg: one cancelled flight leaves the other as scheduled.
  expect(await getLegs("flight-cancelled")).toMatchObject([
    { operationalState: "CNL", isCancelled: true },
    { operationalState: "SKD", isCancelled: false },
  ]);
});

it("has extras of every kind for the app to sort", async () => {
  const booking = await load("united-states");
  const paxDetails = booking.items[0]?.paxDetails ?? [];
  const segment = getSegment(booking, 0);
  const { extras } = getFlightSegmentDetails(segment, paxDetails, booking.paxes);
  expect(extras.seatData).toHaveLength(4);
  expect(extras.baggageExtraData).toEqual({ quantity: 2, weightKG: 46 });
  expect(extras.mealData).toMatchObject([{ mealText: "Vegan Meal", quantity: 2 }]);
  // Compares the whole list, so order and number count too; the wording of the last text is left
  // open.
  expect(extras.otherData?.map(({ extraText }) => extraText)).toEqual([
    "Surfboard (23kg)",
    "Overhead Bin 14",
    "Rail Ticket to the Flight, 2nd Class",
    "Inflight Entertainment",
    "Dog/Cat in cabin",
    expect.any(String),
  ]);
});
