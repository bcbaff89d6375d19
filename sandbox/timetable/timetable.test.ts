/*
 * Tests the timetable through the sandbox's HTTP answers: which days and airports the app is
 * offered, and which flights tour operators find on those days. Expected days hang on the current
 * date, so the tests compare lists, weekdays and month starts instead of fixed dates.
 */
import { addMonths, format, startOfMonth } from "date-fns";
import { createSandbox } from "../createSandbox";

const read = async (path: string) => (await createSandbox().request(path)).json();

const listDays = async (from: string, to: string): Promise<string[]> => {
  const query = `originIds=${from}&destinationIds=${to}&journeyType=ROUND_TRIP`;
  const answer: { departureDate: string }[] = await read(`/services/departureDates?${query}`);
  return answer.map(({ departureDate }) => departureDate);
};

/**
 * Noon makes the string local time. A bare date would be read as UTC, and west of Greenwich its
 * weekday would be the one before.
 */
const getWeekdays = (days: string[]) =>
  [...new Set(days.map((day) => new Date(`${day}T12:00:00`).getDay()))].sort();

const listAirports = async (query: string): Promise<{ id: string; locationType: string }[]> =>
  read(`/services/airports?journeyType=ROUND_TRIP&${query}`);

test("most routes are flown every day, there and back", async () => {
  const days = await listDays("FRA", "PMI");
  expect(getWeekdays(days)).toHaveLength(7);
  expect(await listDays("PMI", "FRA")).toEqual(days);
  // Only the first leg decides on which days a journey can begin, here the one from Hamburg to the
  // hub.
  expect(await listDays("HAM", "LAS")).toEqual(days);
});

test("the days back can be others, and a season can begin months ahead", async () => {
  expect(getWeekdays(await listDays("BER", "CFU"))).toEqual([3, 6]);
  expect(getWeekdays(await listDays("CFU", "BER"))).toEqual([0, 4]);

  // If no day came back, the empty string would sort before the date and fail the check.
  const [first = ""] = await listDays("STR", "OLB");
  expect(first >= format(startOfMonth(addMonths(new Date(), 4)), "yyyy-MM-dd")).toBe(true);
});

test("a route can be sold in one direction only, or have no flights yet", async () => {
  // Hanover to Funchal is listed without its opposite, so Funchal is a destination but not an
  // origin.
  const origins = await listAirports("originOrDestination=ORIGIN&destinationIds=HAJ");
  const destinations = await listAirports("originOrDestination=DESTINATION&originIds=HAJ");
  expect(destinations.map(({ id }) => id)).toContain("FNC");
  expect(origins.map(({ id }) => id)).not.toContain("FNC");
  expect(await listDays("FNC", "HAJ")).toEqual([]);

  const fromLeipzig = await listAirports("originOrDestination=DESTINATION&originIds=LEJ");
  expect(fromLeipzig.map(({ id }) => id)).toContain("DBV");
  // An empty list of weekdays keeps the route on sale while no day matches it.
  expect(await listDays("LEJ", "DBV")).toEqual([]);
});

test("a bus station leads to far destinations", async () => {
  const origins = await listAirports("originOrDestination=ORIGIN&destinationIds=CUN");
  expect(origins).toContainEqual(
    expect.objectContaining({ id: "XER", locationType: "BUS_STATION" }),
  );
  expect(await listDays("XER", "CUN")).not.toEqual([]);
});

test("tour operators sell the flights of the same days", async () => {
  const countFlights = async (from: string, to: string, day: string) => {
    const query = `origin=${from}&destination=${to}&departureDate=${day}`;
    const { data } = await read(`/api/serviceBooking/v0/flights?${query}`);
    return data.length;
  };
  // The first day out is a Wednesday or Saturday, and flights back leave on Sundays and Thursdays,
  // so the same day has none.
  const [dayOut = ""] = await listDays("BER", "CFU");
  const [dayBack = ""] = await listDays("CFU", "BER");
  expect(await countFlights("BER", "CFU", dayOut)).toBe(2);
  expect(await countFlights("CFU", "BER", dayOut)).toBe(0);
  expect(await countFlights("CFU", "BER", dayBack)).toBe(2);
  // This route isn't among the limited ones, so any day will do.
  expect(await countFlights("DUS", "RHO", dayOut)).toBe(2);
});
