/*
 * Checks the flight-offer, flight-search and flight services through their real client functions,
 * with a sandbox that plays the backend. A test scripts an answer, makes a call and then looks at
 * what the call returned or at the request that the sandbox recorded. The sandbox is shared by the
 * tests, so its state is reset before each of them. The tests of `getAllFlightVacancies` need no
 * sandbox answers: they pass in a function that reads pages from an object.
 */
import { flightApi } from "../flight/flightApi";
import { flightSearchApi } from "../flight-search/flightSearchApi";
import { connectSandbox } from "../testing/connectSandbox";
import { createFlightVacancy } from "../testing/createFlightVacancy";
import { flightOfferApi } from "./flightOfferApi";
import { getAllFlightVacancies } from "./getAllFlightVacancies";
import type { FlightVacancy } from "./vacancyRecords";

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
beforeAll(async () => {
  sandbox = await connectSandbox();
});
// Taking the requests also removes them, so a test that expects none isn't upset by those of the
// test before it.
beforeEach(async () => {
  await sandbox.scriptAnswers();
  await sandbox.takeRequests();
});

/** What a call makes of the service's answer, or "refused". */
const receive = async (body: unknown, call: () => Promise<unknown>) => {
  // The path is only the common start of the addresses: this one script answers
  // `/services/flightVacancies` as well as the calls of the other two services.
  await sandbox.scriptAnswers({ path: "/services", body });
  // A rejection becomes a plain word, so tests can compare it with the same matchers as an answer.
  return call().catch(() => "refused");
};

/**
 * The changes are spread last and so replace the valid values: `{ minSeats: 1.5 }` spoils just
 * that one query.
 */
const getVacancies = (changes = {}) =>
  flightOfferApi.getFlightVacancies({
    queries: {
      originIds: ["FRA"],
      destinationIds: ["CUN"],
      journeyType: "ROUND_TRIP",
      minSeats: 2,
      ...changes,
    },
  });

test("a search sends its lists joined, and nothing for what is zero or empty", async () => {
  await receive([], () =>
    getVacancies({ paxTypes: ["ADULT", "INFANT"], tariffIds: [], offset: 0 }),
  );
  const [request] = await sandbox.takeRequests();
  expect(request?.path).toBe("/services/flightVacancies");
  // Numbers arrive as text and lists joined. `tariffIds` and `offset` are gone, being empty and
  // zero, while `flightPosition` and `limit` come from their defaults.
  expect(request?.query).toEqual({
    originIds: "FRA",
    destinationIds: "CUN",
    journeyType: "ROUND_TRIP",
    minSeats: "2",
    paxTypes: "ADULT,INFANT",
    flightPosition: "1",
    limit: "100",
  });
});

// The values lie just outside the rules: `flightPosition` ends at 2, and `limit` runs from 1 to
// 100.
test.each<[string, () => Promise<unknown>]>([
  ["half a seat", () => getVacancies({ minSeats: 1.5 })],
  ["a third flight", () => getVacancies({ flightPosition: 3 })],
  ["no flight", () => flightApi.getFlights({ queries: { departureDate: "2030-05-01", limit: 0 } })],
  [
    "too many flights",
    () => flightApi.getFlights({ queries: { departureDate: "2030-05-01", limit: 101 } }),
  ],
])("%s is never asked for", async (_, call) => {
  // The message shows that the check of the queries refused the call, and the empty list below
  // that nothing was sent.
  await expect(call()).rejects.toThrow("query parameter");
  expect(await sandbox.takeRequests()).toEqual([]);
});

test.each<[string, object, boolean]>([
  ["no components of the price", { priceComponents: null }, true],
  ["a field that is new", { meals: 2 }, true],
  ["a departure without an offset", { departure: "2030-05-01T10:00:00" }, false],
  ["fewer than no seats", { freeSeats: -1 }, false],
  ["half a stop", { stops: 1.5 }, false],
  ["an unknown passenger type", { paxType: "DOG" }, false],
  ["a price that is none", { price: "free" }, false],
])("a fare with %s is taken: %s", async (_, changes, isTaken) => {
  // A good fare stands beside the changed one, to show that a single bad record refuses the whole
  // list.
  const fares = [createFlightVacancy(), { ...createFlightVacancy(), ...changes }];
  expect(await receive(fares, getVacancies)).toEqual(isTaken ? fares : "refused");
});

describe("more fares than one call brings", () => {
  // Ids count up from `first`: `createFares(99, 100)` gives "99" to "198".
  const createFares = (first: number, count: number) =>
    Array.from({ length: count }, (_, index) => createFlightVacancy({ id: `${first + index}` }));
  /** By offset; what isn't given fails. */
  const getAll = (pages: Record<number, FlightVacancy[]>) =>
    getAllFlightVacancies(
      async ({ queries: { offset = 0 } }) => {
        const page = pages[offset];
        if (!page) throw new Error(`Nothing from ${offset}`);
        // A copy, because `getAllFlightVacancies` adds further fares to the first list it gets.
        // Without it the test's own page would grow, and a comparison with that page would prove
        // nothing.
        return [...page];
      },
      { queries: { journeyType: "ONE_WAY", minSeats: 1 } },
    );

  test("come as one list, each of them once", async () => {
    // The page at 100 begins with "99", which the first page already held, as if the list had
    // moved by one between the calls.
    const pages = { 0: createFares(0, 100), 100: createFares(99, 100), 200: createFares(199, 100) };
    // The second round asks for 400, 500 and 600 together. The single fare at 400 ends the list,
    // so the failures at 500 and 600 don't count.
    const end = { 300: createFares(299, 100), 400: createFares(399, 1) };
    expect(await getAll({ ...pages, ...end })).toEqual(createFares(0, 400));
  });

  test("are all missing when one of the calls fails, but not for one behind the end", async () => {
    const first = createFares(0, 100);
    // 100, 200 and 300 are asked for together. The full first page says that there is more, so the
    // failure at 100 counts even though 200 was answered.
    await expect(getAll({ 0: first, 200: [] })).rejects.toThrow("Nothing from 100");
    expect(await getAll({ 0: first, 100: [] })).toEqual(first);
  });

  test("end with a service that repeats itself", async () => {
    const same = createFares(0, 100);
    // The page at 100 is full but brings no new id, and that ends the search; without this rule it
    // would go on for as long as full pages came.
    expect(await getAll({ 0: same, 100: same, 200: same, 300: same })).toEqual(same);
  });
});

const ancillary = {
  id: "1",
  ancillaryCategoryCode: "BAG",
  code: "XBAG",
  cmsKey: "ancillaries/XBAG",
  flightSegmentId: "1",
  dimensionsInfoRequired: false,
  weightInfoRequired: false,
  ancillaryTypeRequired: false,
};
const seat = {
  id: "1",
  rowId: "12",
  columnId: "A",
  code: "SEAT",
  flightId: "1",
  flightSegmentId: "1",
  compartmentId: "ECONOMY",
  available: true,
  price: "19.00",
  currencyId: "EUR",
  cmsKey: "ancillaries/SEAT",
};
const product = {
  key: "LOUNGE",
  cmsKey: "flightProductDetails/LOUNGE",
  category: "LOUNGE",
  availability: "INCLUDED",
  compartmentId: "BUSINESS",
  tariffId: "LC",
  flightId: "1",
};

const getAncillary = () =>
  flightOfferApi.getAncillaryOffer({ params: { ancillaryOfferId: ancillary.id } });
const getSeat = () => flightOfferApi.getSeatMapOffer({ params: { seatMapOfferId: seat.id } });
const getProducts = () =>
  flightOfferApi.getFlightProductDetails({ queries: { flightId: "1", journeyType: "ONE_WAY" } });
const getViews = () =>
  flightSearchApi.getFlightProductDetailsViews({
    queries: { flightId: "1", journeyType: "ONE_WAY", viewTypes: ["SUMMARY", "FULL"] },
  });
const getFlight = () => flightApi.getFlight({ params: { flightId: "1" } });

test("answers of the other endpoints may leave out and hold what their format says", async () => {
  // `currencyId` of an ancillary offer is declared unknown, so it may be missing or hold a number,
  // an object or null, and comes back untouched.
  for (const currency of [
    {},
    { currencyId: 7 },
    { currencyId: { id: "EUR" } },
    { currencyId: null },
  ]) {
    const offer = { ...ancillary, ...currency };
    expect(await receive(offer, getAncillary)).toEqual(offer);
  }
  // Both values, the second with its odd spelling, have to be in `LayoutElementProperty`; one that
  // isn't, like "BALCONY", refuses the seat.
  const wingSeat = { ...seat, properties: ["WING", "PRIORITY_THRID"] };
  expect(await receive(wingSeat, getSeat)).toEqual(wingSeat);
  expect(await receive({ ...seat, properties: ["BALCONY"] }, getSeat)).toBe("refused");

  // The product leaves out `limitedAvailability`, and the check fills in false, so the result
  // differs from the body sent.
  const completed = { ...product, limitedAvailability: false };
  expect(await receive([product], getProducts)).toEqual([completed]);

  // The flight-offer record of a product would refuse both of these nulls; the flight-search
  // record takes them.
  const lenient = {
    ...completed,
    tariffId: null,
    properties: [{ name: "numberOfItems", value: null }],
  };
  expect(await receive([{ details: [lenient] }, {}], getViews)).toEqual([
    { details: [lenient] },
    {},
  ]);
  // A default replaces only a missing value, so null is still refused.
  const unclear = { ...product, limitedAvailability: null };
  expect(await receive([{ details: [unclear] }], getViews)).toBe("refused");

  expect(await receive({}, getFlight)).toEqual({});
  // Four characters, where `aircraftOwner` may have three at most.
  expect(await receive({ segments: [{ aircraftOwner: "QVAX" }] }, getFlight)).toBe("refused");
});
