/*
 * Checks the sandbox's trips against the clock. They are built once for each of 87 moments spread
 * over nearly a year, and the first three tests walk through that shared list, so a rule that
 * holds only at some hours or in one season fails here. Times are texts with a UTC offset: to
 * compare instants they are parsed first, while cutting the text reads the airport's own clock.
 */
import { differenceInCalendarDays, differenceInHours } from "date-fns";
import { buildTrips } from "./buildTrips";
import { getExpectedTimes, listLegs } from "./flightFacts";
import type { Flight, Trip } from "./Trip";
import { listTrips } from "./tripOffers";

/**
 * In milliseconds. A step of 101 hours is four days and five hours, so the UTC hour moves on by
 * five each time and 24 steps meet every hour once; the last start lies 86 × 101 = 8,686 hours
 * ahead, almost 362 days.
 */
const hour = 3_600_000;

/** Through a year at changing hours of the day, past all clock changes. */
const starts = Array.from(
  { length: 87 },
  (_, index) => new Date(Date.now() + index * 101 * hour),
).map((now) => ({ now, trips: buildTrips(now) }));

const instant = (text: string) => new Date(text).getTime();

const findTrip = (name: string, trips: Trip[]) => {
  const trip = trips.find((candidate) => candidate.name === name);
  if (!trip) throw new Error(`no trip ${name}`);
  const flights = trip.journeys.flat();
  const [first, last] = [flights[0], flights.at(-1)] as [Flight, Flight];
  return { trip, first, last };
};

it("keeps every trip in order, whenever the sandbox starts", () => {
  for (const { trips } of starts) {
    for (const { name, journeys } of trips) {
      const legs = journeys.flat().flatMap(listLegs);
      const times = legs.flatMap(({ departure, arrival }) => [departure, arrival]);
      // The name stands on both sides only so that a failure tells which trip is out of order.
      expect([name, times.map(instant)]).toEqual([name, times.map(instant).sort((a, b) => a - b)]);
      for (const time of times)
        expect(time).toMatch(/^\d{4}-\d\d-\d\dT\d\d:\d\d:00(Z|[+-]\d\d:00)$/);
    }
  }
});

it("keeps the trips inside the windows they stand for", () => {
  for (const { now, trips } of starts) {
    // Fractions are dropped: 23 h 59 min counts as 23, and 72 needs three full days.
    const hoursUntil = (text: string) => differenceInHours(new Date(text), now);
    const daysSince = (text: string) => differenceInCalendarDays(now, new Date(text));

    expect(hoursUntil(findTrip("family", trips).first.departure)).toBeLessThan(24);
    const { first: feeder, last: west } = findTrip("connection", trips);
    expect(hoursUntil(west.departure)).toBeLessThan(24);
    expect(feeder.arrival < west.departure).toBe(true);
    // Without offsets only the wall clocks count: a flight that leaves at 13:00+01:00 and lands at
    // 12:50Z takes 50 minutes, yet its arrival reads as earlier.
    expect(west.arrival.slice(0, 16) < west.departure.slice(0, 16)).toBe(true);
    expect(hoursUntil(findTrip("one-way", trips).first.departure)).toBeGreaterThanOrEqual(72);
    expect(daysSince(findTrip("just-back", trips).last.arrival)).toBeLessThan(3);
    expect(daysSince(findTrip("flown", trips).last.arrival)).toBeGreaterThanOrEqual(3);
  }
});

it("keeps disrupted flights in the state that they stand for", () => {
  for (const { now, trips } of starts) {
    const isPast = (text: string) => new Date(text) < now;
    const hoursUntil = (text: string) => differenceInHours(new Date(text), now);

    const { first: landed, last: flying } = findTrip("in-the-air", trips);
    expect([landed.arrival, flying.departure, flying.arrival].map(isPast)).toEqual([
      true,
      true,
      false,
    ]);

    // The scheduled arrival is over while the expected departure is still to come.
    const { first: waiting } = findTrip("still-waiting", trips);
    expect(isPast(waiting.arrival)).toBe(true);
    expect(isPast(getExpectedTimes(waiting).departure)).toBe(false);

    const { first: late } = findTrip("past-midnight", trips);
    expect(getExpectedTimes(late).departure.slice(0, 10) > late.departure.slice(0, 10)).toBe(true);
    const { first: nightly } = findTrip("half-past-midnight", trips);
    expect(nightly.departure).toContain("T00:30:00");
    for (const { departure } of [late, nightly]) expect(hoursUntil(departure)).toBeLessThan(49);
  }
});

it("tells times on the airport's own clock", () => {
  const winter = new Date("2025-01-06T10:00:00Z");
  const { trip } = findTrip("far-away", buildTrips(winter));
  expect(trip.journeys[0]).toMatchObject([
    { departure: "2025-01-13T19:50:00-09:00", arrival: "2025-01-14T15:15:00+01:00" },
    { departure: "2025-01-14T17:45:00+01:00", arrival: "2025-01-15T10:35:00+07:00" },
  ]);
});

it("offers each trip under codes of its own", () => {
  const trips = buildTrips();
  const codes = trips.flatMap(({ bookingCode, recordLocator }) => [bookingCode, recordLocator]);
  // A code shared by two trips, or by both fields of one trip, makes the set smaller than this.
  expect(new Set(codes).size).toBe(trips.length * 2);
  expect(listTrips()).toContainEqual({
    name: "tour-operator",
    about: expect.any(String),
    bookingCode: "71330491",
    lastName: "Falk",
    departureDate: expect.stringMatching(/^\d{4}-\d\d-\d\d$/),
    tourOperator: "SOL",
  });
});
