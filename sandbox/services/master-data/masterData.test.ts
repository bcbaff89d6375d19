/*
 * Tests the master data over HTTP requests to the sandbox, mainly the airport search with its
 * routes, groups and distances. The last test compares the sandbox's own trips with the lists, so
 * that a flight cannot name a record the app would fail to find.
 */
import { createSandbox } from "../../createSandbox";
import { buildTrips } from "../../trips";

/**
 * Each read gets a new sandbox, so no test depends on what another has done.
 */
const read = async (path: string) => (await createSandbox().request(path)).json();

const listAirports = async (query: string): Promise<string[]> => {
  const airports: { id: string }[] = await read(`/services/airports?${query}`);
  return airports.map(({ id }) => id);
};

const firstFlight = "journeyType=ROUND_TRIP&flightPosition=1";

test("destinations follow the origin, with a change in Frankfurt for far ones only", async () => {
  const fromHamburg = await listAirports(
    `${firstFlight}&originOrDestination=DESTINATION&originIds=HAM`,
  );
  // KEF is missing from Hamburg but found from Frankfurt below, so a near destination needs a
  // direct flight.
  expect(fromHamburg).toEqual(expect.arrayContaining(["PMI", "LAS", "BKK"]));
  expect(fromHamburg).not.toContain("KEF");
  expect(fromHamburg).not.toContain("FRA");

  const toReykjavik = await listAirports(
    `${firstFlight}&originOrDestination=ORIGIN&destinationIds=KEF`,
  );
  expect(toReykjavik).toContain("FRA");
  expect(toReykjavik).not.toContain("HAM");
});

test("the way back can begin at another airport of the same region", async () => {
  const origins = await listAirports(
    "journeyType=ROUND_TRIP&flightPosition=2&originOrDestination=ORIGIN&previousDestinationIds=LPA&destinationIds=HAM",
  );
  // Sorted because the answer comes by city, not by id. Sharing the group with LPA is not enough,
  // as a station also needs a route to HAM; SPC, of the same group, is not in the answer.
  expect(origins.sort()).toEqual(["ACE", "FUE", "LPA", "TFS"]);
});

test("airports around a position come by distance", async () => {
  const around = "geoLocation=51.3,9.5&geoLocationRadius=250";
  // Compared without sorting, since the order by distance is what counts here.
  expect(await listAirports(`${around}&limit=3`)).toEqual(["HAJ", "FRA", "CGN"]);
  // A position with no airport in its radius gives an empty list, not an error.
  expect(await listAirports("geoLocation=0.0,-30.0&geoLocationRadius=250")).toEqual([]);
});

test("refuses a journey without a side, as a list of reasons", async () => {
  const response = await createSandbox().request("/services/airports?journeyType=ONE_WAY");
  expect(response.status).toBe(400);
  expect(await response.json()).toEqual([{ message: expect.stringContaining("journeyType") }]);
});

test("the trips use airports, aircraft, carriers and tour operators that exist", async () => {
  const idsOf = async (list: string) =>
    (await read(`/services/${list}`)).map((record: { id?: string; code?: string }) => {
      // Tour operators have a code in place of an id.
      return record.id ?? record.code;
    });
  const flights = buildTrips().flatMap(({ journeys }) => journeys.flat());
  // Trips without a tour operator drop out, because flatMap flattens the empty array away.
  const operators = buildTrips().flatMap(({ tourOperator }) => tourOperator ?? []);

  // The lists may hold more than the trips use, but not less.
  expect(await idsOf("airports")).toEqual(
    expect.arrayContaining(flights.flatMap(({ origin, destination }) => [origin, destination])),
  );
  expect(await idsOf("aircraftTypes")).toEqual(
    expect.arrayContaining(flights.map(({ aircraft }) => aircraft)),
  );
  expect(await idsOf("carriers")).toEqual(
    expect.arrayContaining(
      flights.flatMap(({ carrier, operatingCarrier }) => [carrier, operatingCarrier]),
    ),
  );
  expect(await idsOf("tourOperators")).toEqual(expect.arrayContaining(operators));
});
