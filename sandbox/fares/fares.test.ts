/*
 * Checks the flight and fare searches by requests to a sandbox under /services. Queries are built
 * from a route such as "FRA-PMI" plus changes, `search` insists on a successful answer, and
 * `describeFlights` folds the many fares of a flight into one summary that can be compared. Most
 * days are counted from today, so the expectations rest on rules and known peculiar flights
 * instead of fixed dates. One sandbox serves all tests, which works because they only ask and
 * change nothing.
 */
import { addDays, format, nextWednesday, parseISO } from "date-fns";
import { productStringsDefault } from "../../src/config/productStringsDefault";
import type { FlightVacancy } from "../../src/services/backend/flight-offer/vacancyRecords";
import type { FlightProductDetailsView } from "../../src/services/backend/flight-search/records";
import { createSandbox } from "../createSandbox";
import { currencies } from "../services/master-data/products";

const sandbox = createSandbox();
const today = new Date();
const inDays = (days: number) => format(addDays(today, days), "yyyy-MM-dd");
const day = inDays(10);

const ask = (path: string, query: Record<string, string>) =>
  sandbox.request(`/services/${path}?${new URLSearchParams(query)}`);

/**
 * Changes are spread last and so replace the defaults, even with an empty string, which is sent as
 * an empty parameter. The route gives one origin and one destination; several airports go in as a
 * change such as `originIds: "FRA,DUS"`.
 */
const createQuery = (route: string, changes: Record<string, string> = {}) => {
  const [originIds = "", destinationIds = ""] = route.split("-");
  const days = { departureFrom: day, departureTo: day };
  return {
    originIds,
    destinationIds,
    ...days,
    journeyType: "ROUND_TRIP",
    minSeats: "1",
    ...changes,
  };
};

/**
 * For queries that must succeed; a test of a refusal has to use `ask`, as the status is checked
 * here.
 */
const search = async (
  route: string,
  changes?: Record<string, string>,
): Promise<FlightVacancy[]> => {
  const answer = await ask("flightVacancies", createQuery(route, changes));
  expect(answer.status).toBe(200);
  return answer.json();
};

const everybody = "ADULT,ADOLESCENT,CHILD,INFANT";
const allFields = "$flightDetails,$scheduleDetails,priceComponents";

/** The flights with the cabins and passengers that they are sold to. */
const describeFlights = (fares: FlightVacancy[]) =>
  [...Map.groupBy(fares, ({ flightId }) => flightId).values()].map((flight) => ({
    carriers: flight[0]?.segments?.map(({ carrierId }) => carrierId),
    owners: flight[0]?.segments?.map(({ aircraftOwner }) => aircraftOwner),
    steps: flight[0]?.schedule?.map(({ type }) => type),
    stops: flight[0]?.stops,
    freeSeats: [...new Set(flight.map(({ freeSeats }) => freeSeats))],
    landsNextDay:
      (flight[0]?.arrival ?? "").slice(0, 10) > (flight[0]?.departure ?? "").slice(0, 10),
    cabins: [...new Set(flight.map(({ compartmentId }) => compartmentId))],
    isForAdults: flight.some(({ paxType }) => paxType === "ADULT"),
    tariffsForChildren: new Set(
      flight.flatMap(({ paxType, tariffId }) => (paxType === "CHILD" ? tariffId : [])),
    ).size,
  }));

/**
 * An ordinary flight, from which each case below names only the differences. Children find six
 * tariffs although the three cabins have nine between them, because SPO is in all three and F in
 * two: LM, LC, G, SPO, N and F remain.
 */
const plain = {
  carriers: ["QV"],
  owners: ["QV"],
  steps: ["FLIGHT", "ARRIVAL"],
  stops: 0,
  freeSeats: [9],
  landsNextDay: false,
  cabins: ["ECONOMY", "PREMIUM", "BUSINESS"],
  isForAdults: true,
  tariffsForChildren: 6,
};
const withChange = { stops: 1, steps: ["FLIGHT", "STOPOVER", "FLIGHT", "ARRIVAL"] };

test.each<[string, string, Partial<typeof plain>]>([
  ["FRA-PMI", "without a stop", {}],
  ["VIE-JFK", "a partner first", { ...withChange, carriers: ["OS", "QV"], owners: ["OS", "QV"] }],
  ["QKL-CUN", "a train first", { ...withChange, carriers: ["2A", "QV"], owners: ["2A", "QV"] }],
  ["DUS-AYT", "another airline's aircraft", { owners: ["QP"] }],
  ["LAS-FRA", "landing on the next day", { landsNextDay: true }],
  ["FRA-AGP", "one seat left", { freeSeats: [1] }],
  ["FRA-FAO", "no premium cabin", { cabins: ["ECONOMY", "BUSINESS"] }],
  ["FRA-FAO", "no economy cabin", { cabins: ["PREMIUM", "BUSINESS"], tariffsForChildren: 2 }],
  ["FRA-JTR", "few seats at a tariff for adults", { tariffsForChildren: 5, freeSeats: [8, 9] }],
  ["FRA-JTR", "no adult fares", { isForAdults: false }],
])("%s has a flight: %s", async (route, _, expected) => {
  // Only one flight of the route has to fit; the day's others may look different, as on FRA-FAO,
  // where two cases describe two flights.
  const fares = await search(route, { paxTypes: everybody, fields: allFields });
  expect(describeFlights(fares)).toContainEqual({ ...plain, ...expected });
});

test("back on the day of arrival some flights leave too early and some late enough", async () => {
  const [outbound] = await search("FRA-PMI");
  // Two hours after landing, in milliseconds, to compare with the flights back on the same day.
  const earliest = new Date(outbound?.arrival ?? "").getTime() + 2 * 3_600_000;
  const isLateEnough = (await search("PMI-FRA")).map(
    ({ departure }) => new Date(departure).getTime() > earliest,
  );
  expect(new Set(isLateEnough)).toEqual(new Set([true, false]));
});

test("a day of the calendar can be sold out", async () => {
  // DUS-IBZ has no free seats on Wednesdays. `nextWednesday` is strictly later, so if `day` is a
  // Wednesday it gives the one a week after.
  const soldOut = format(nextWednesday(parseISO(day)), "yyyy-MM-dd");
  const route = { originIds: "DUS", destinationIds: "IBZ", journeyType: "ONE_WAY" };
  // The calendar still offers the day, though the search then finds nothing.
  expect(await (await ask("departureDates", route)).json()).toContainEqual({
    departureDate: soldOut,
  });
  const days = { departureFrom: soldOut, departureTo: soldOut };
  expect(await search("DUS-IBZ", days)).toEqual([]);
});

test("a family's fares come in several parts without a gap", async () => {
  const query = { paxTypes: "ADULT,CHILD,INFANT" };
  const parts = await Promise.all(
    ["0", "100", "200"].map((offset) => search("FRA-PMI", { ...query, offset })),
  );
  // Nine tariffs over the cabins times three passenger types make 27 fares a flight, so 162 fares
  // are six flights. Offsets count fares, and one past the end gives an empty list, not an error.
  expect(parts.map(({ length }) => length)).toEqual([100, 62, 0]);
  expect(new Set(parts.flat().map(({ id }) => id)).size).toBe(162);
});

test("a fare keeps its id whatever is asked of it, and its parts make up its price", async () => {
  const fares = await search("VIE-JFK", { fields: allFields });
  const bare = await search("VIE-JFK");
  expect(bare.map(({ id }) => id)).toEqual(fares.map(({ id }) => id));
  expect(bare[0]).not.toHaveProperty("segments");
  for (const { price, priceComponents } of fares) {
    // The sum is rounded below, since adding decimals as floating-point numbers can miss the exact
    // cent by a tiny fraction.
    const sum = (priceComponents ?? []).reduce((total, { value }) => total + Number(value), 0);
    expect(sum.toFixed(2)).toBe(price);
  }
  const flightId = fares[0]?.flightId ?? "";
  // A flight is asked for without route or days; giving both is refused, as a case further down
  // shows.
  const alone = await ask("flightVacancies", {
    flightId,
    journeyType: "ROUND_TRIP",
    minSeats: "1",
  });
  expect(await alone.json()).toEqual(bare.filter((fare) => fare.flightId === flightId));
});

test("a day costs its lowest adult fare, in each currency another one", async () => {
  // Day 10 to day 40, both included, makes the 31 entries expected. Children are asked for too,
  // because their lower fares must not become the price of the day.
  const aggregated = { aggregationType: "DAY", departureTo: inDays(40), paxTypes: "ADULT,CHILD" };
  const cheapest = await Promise.all(
    currencies.map(async ({ id: currencyId }) => {
      const days = await search("FRA-PMI", { ...aggregated, currencyId });
      const prices = (await search("FRA-PMI", { currencyId })).map(({ price }) => Number(price));
      expect(days).toHaveLength(31);
      expect(days[0]).toMatchObject({ paxType: "ADULT", currencyId });
      expect(Number(days[0]?.price)).toBe(Math.min(...prices));
      return days[0]?.price;
    }),
  );
  expect(new Set(cheapest).size).toBe(currencies.length);
});

/**
 * 25 made-up codes from AAA to AYA; with the one destination they make 26 airports.
 */
const manyAirports = Array.from(
  { length: 25 },
  (_, index) => `A${String.fromCharCode(65 + index)}A`,
);

// Limits on the days are tried on both sides, counted as the difference of the dates: day 10 to
// day 17 makes 7 and passes, day 18 makes 8 and is refused. Aggregated by day, 100 passes and 101
// doesn't.
test.each<[string, Record<string, string>, number]>([
  ["7 days of one route", { departureTo: inDays(17) }, 200],
  ["8 days of one route", { departureTo: inDays(18) }, 400],
  ["2 days of several routes", { originIds: "FRA,DUS", departureTo: inDays(11) }, 400],
  ["100 days by day", { aggregationType: "DAY", departureTo: inDays(110) }, 200],
  ["101 days by day", { aggregationType: "DAY", departureTo: inDays(111) }, 400],
  ["26 airports", { originIds: manyAirports.join() }, 400],
  ["no day", { departureFrom: "", departureTo: "" }, 400],
  ["a day that doesn't exist", { departureFrom: "2027-02-30", departureTo: "2027-02-30" }, 400],
  ["a flight and a route", { flightId: "FRA-PMI" }, 400],
  ["money that isn't taken", { currencyId: "JPY" }, 400],
])("%s: %j is answered %i", async (_, changes, status) => {
  const answer = await ask("flightVacancies", createQuery("FRA-PMI", changes));
  expect(answer.status).toBe(status);
});

test("far flights are sorted by price, near ones by time", async () => {
  const far = (await search("FRA-LAS")).map(({ price }) => Number(price));
  // All leave from the same airport on the same day, so sorting the departures as text puts them
  // in order of time.
  const near = (await search("FRA-PMI")).map(({ departure }) => departure);
  expect(far).toEqual(far.toSorted((a, b) => a - b));
  expect(near).toEqual(near.toSorted());
});

test("tariffs hold products of every kind, and one without a name", async () => {
  const [fare] = await search("FRA-PMI");
  const answer = await ask("flightProductDetailsViews", {
    flightId: fare?.flightId ?? "",
    journeyType: "ROUND_TRIP",
    viewTypes: "SUMMARY,FULL",
    currencyId: "CHF",
  });
  const [summary, full]: FlightProductDetailsView[] = await answer.json();
  const details = full?.details ?? [];
  expect([summary?.viewType, full?.viewType]).toEqual(["SUMMARY", "FULL"]);
  expect(details).toEqual(expect.arrayContaining(summary?.details ?? []));

  expect(new Set(details.map(({ customCategory }) => customCategory)).size).toBe(8);
  // Joins the availability with whether an amount is given: only what costs a fee may have one,
  // and it may also lack one.
  const terms = details.map(
    ({ availability, amount }) => `${availability} ${amount !== undefined}`,
  );
  expect([...new Set(terms)].sort()).toEqual([
    "EXCLUDED false",
    "FOR_A_FEE false",
    "FOR_A_FEE true",
    "INCLUDED false",
  ]);
  const measures = details.flatMap(({ properties = [] }) => properties.map(({ name }) => name));
  expect(new Set(measures)).toEqual(new Set(["numberOfItems", "weight", "dimensions"]));
  // Products whose key has no English text; there must be exactly one such key, however often it
  // occurs.
  const nameless = details.filter(({ key }) => !(key in productStringsDefault.en));
  expect(new Set(nameless.map(({ key }) => key)).size).toBe(1);
});
