/*
 * Tests the selectors of the flight search on real store states: request parameters, cart body,
 * summary, airport query, recent searches and seats. Most cases build a state from one fixed round
 * trip, FRA to CUN, with the fields that matter changed. Several also compare results by
 * reference, because callers rely on an unchanged state giving the same object. The agency test
 * depends on the order of its steps, as the id is kept in module state between reads.
 */
import { addDays, subDays } from "date-fns";
import { deviceLocalDateToDateOnly } from "@/common/dates";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { createCart } from "@/services/backend/testing/createCart";
import { createFlightVacancy } from "@/services/backend/testing/createFlightVacancy";
import { getCountryCode } from "@/services/platform/deviceLocale";
import { collectRecords } from "@/services/platform/records/testing/collectRecords";
import type { RootState } from "@/state/RootState";
import { FlightPosition } from "../FlightPosition";
import type { FlightSearchSelectedData } from "../state/FlightSearchSelectedData";
import { flightSearchSlice } from "../state/flightSearchSlice";
import { createFlightSearchStore } from "../testing/createFlightSearchStore";
import { groupCompartmentsByFlightVacancy } from "../vacancies/flightVacancies";
import { makeSelectFlightVacancyParams } from "./makeSelectFlightVacancyParams";
import { selectCartRequest } from "./selectCartRequest";
import { selectGetAirportsQuery } from "./selectGetAirportsQuery";
import { selectMostRecentSearches, selectSeats } from "./selectors";
import { selectSummaryData } from "./selectSummaryData";

// The device's country decides which agency id is read, so it is fixed to Germany here and changed
// by a single test; the rest of the module stays real.
jest.mock("@/services/platform/deviceLocale", () => ({
  ...jest.requireActual("@/services/platform/deviceLocale"),
  getCountryCode: jest.fn(() => "DE"),
}));

const { updateSelectedPax, updateRecentSearches } = flightSearchSlice.actions;

const trip = {
  origins: ["FRA"],
  destinations: ["CUN"],
  outboundDate: "2030-05-01",
  inboundDate: "2030-05-15",
};
const createState = (
  selected: Partial<FlightSearchSelectedData> = {},
  system?: Partial<RootState["system"]>,
) => createFlightSearchStore({ ...trip, ...selected }, system).getState() as RootState;

describe("the parameters of a search for flights", () => {
  // Shared by the tests of this group, as a screen would keep one selector for its lifetime.
  const selectParams = makeSelectFlightVacancyParams();

  test("the flight back goes the other way, on its own day", () => {
    const { pax } = createFlightSearchStore().getState().flightSearch.selectedData;
    // Two adults and a child need three seats; the infant adds a passenger type but no seat.
    // Adolescents are absent from the types because their count is zero.
    const state = createState({ pax: { ...pax, adults: 2, children: 1, infants: 1 } });
    expect(selectParams(state, FlightPosition.inbound)).toMatchObject({
      originIds: ["CUN"],
      destinationIds: ["FRA"],
      flightPosition: 2,
      departureFrom: trip.inboundDate,
      departureTo: trip.inboundDate,
      minSeats: 3,
      paxTypes: ["ADULT", "CHILD", "INFANT"],
      tariffIds: ["LC", "LM", "G", "SPO", "N", "F"],
    });
  });

  test("the fares asked for are those on sale", () => {
    // An empty key and a missing one are both left out, so two of the four remain.
    const tariffs = [{ apiKey: "LC" }, { apiKey: "" }, { name: "no key" }, { apiKey: "F" }];
    const state = createState({}, { availableTariffs: { tariffs } });
    expect(selectParams(state, FlightPosition.outbound).tariffIds).toEqual(["LC", "F"]);
  });

  test("the agency follows the country, and a missing one is recorded once", async () => {
    const state = createState();
    const getAgency = () => selectParams(state, FlightPosition.outbound).agencyId;
    const sandbox = await connectSandbox();
    await sandbox.configure({ agencyIdOthers: "" });
    jest.useFakeTimers();
    const getRecords = collectRecords();
    // Both reads see the same configuration version, so the second takes the remembered id and
    // nothing more is recorded.
    expect([getAgency(), getAgency()]).toEqual(["", ""]);
    expect(await getRecords()).toHaveLength(1);
    jest.restoreAllMocks();
    jest.useRealTimers();

    await sandbox.configure({ agencyIdUsCa: "11111", agencyIdOthers: "22222" });
    expect(getAgency()).toBe("22222");
    // The same state and arguments must give the same object, not just an equal one.
    expect(selectParams(state, 1)).toBe(selectParams(state, 1));
    // A changed country alone has no effect: the id is read again only with a new configuration,
    // hence the second configure.
    jest.mocked(getCountryCode).mockReturnValue("CA");
    await sandbox.configure({ agencyIdUsCa: "33333" });
    expect(getAgency()).toBe("33333");
  });
});

describe("the cart", () => {
  // Ids name their leg and type, so a mix-up shows in the failing output.
  const fares = (leg: string) => ({
    ADULT: `${leg}-adult`,
    ADOLESCENT: `${leg}-adolescent`,
    CHILD: "",
    INFANT: "",
  });
  const tariff = { outbound: fares("out"), inbound: fares("back") };
  const store = createFlightSearchStore({ ...trip, tariff });
  // Adds an adolescent to the default adult, which makes two passengers.
  store.dispatch(updateSelectedPax({ adolescents: 1 }));
  const state = store.getState() as RootState;
  // Reduces the request to rows of fare type followed by product ids, outbound before inbound.
  const listItems = (isBritish: boolean, from = state) =>
    selectCartRequest(isBritish)(from).pax.map(({ paxTypeId, items }) => [
      paxTypeId,
      ...items.map(({ productId }) => productId),
    ]);

  test("adolescents have fares of their own on British routes only", () => {
    const adult = ["ADULT", "out-adult", "back-adult"];
    // Off British routes the adolescent is booked as an adult, with the adult's products on both
    // legs.
    expect(listItems(false)).toEqual([adult, adult]);
    expect(listItems(true)).toEqual([adult, ["ADOLESCENT", "out-adolescent", "back-adolescent"]]);
    // This state has the default single adult, so one row with one product is left.
    const oneWay = createState({ tariff, journeyType: "ONE_WAY" });
    expect(listItems(false, oneWay)).toEqual([["ADULT", "out-adult"]]);
  });

  test("the summary prices the chosen fares once there is a cart", () => {
    // The two vacancies form one flight with two fares. The chosen one comes second, so the
    // summary has to find it by id; tariff F proves that it did.
    const [outboundVacancy] = groupCompartmentsByFlightVacancy(
      [
        createFlightVacancy({ id: "other" }),
        createFlightVacancy({ id: "out-adult", tariffId: "F" }),
      ],
      FlightPosition.outbound,
    );
    const chosen = { tariff, outboundVacancy };
    const leg = { tariffId: "F", compartmentId: "ECONOMY", originId: "FRA" };
    // No inbound flight is chosen, so that leg is null although the tariff names a fare for it.
    // Before there is a cart, the currency is the preferred one.
    expect(selectSummaryData(createState(chosen))).toMatchObject({
      outbound: { ...leg, price: undefined, currency: state.system.preferredCurrency.id },
      inbound: null,
      totalAmount: undefined,
    });

    const item = { id: "1", itemType: "CartFlightItem", productId: "out-adult", price: "99.00" };
    const adult = { id: "2", paxTypeId: "ADULT" as const, items: [item] };
    // The child comes first, so taking the first passenger instead of the adult would lose the
    // price.
    const pax = [{ id: "1", paxTypeId: "CHILD" as const }, adult];
    const cart = createCart({ currencyId: "CHF", totalAmount: "120.00", pax });
    // The cart's currency now replaces the preferred one.
    expect(selectSummaryData(createState({ ...chosen, cart }))).toMatchObject({
      outbound: { ...leg, price: "99.00", currency: "CHF" },
      totalAmount: "120.00",
      currencyId: "CHF",
    });
  });
});

// In the third row the origin is asked for inversely: the flight back starts in CUN, the chosen
// destination, so the query seeks destinations of flights from there.
test.each([
  ["ORIGIN", false, { flightPosition: 1, originIds: [], destinationIds: ["CUN"] }, "ORIGIN"],
  [
    "DESTINATION",
    false,
    { flightPosition: 1, originIds: ["FRA"], destinationIds: [] },
    "DESTINATION",
  ],
  ["ORIGIN", true, { flightPosition: 2, originIds: ["CUN"], destinationIds: [] }, "DESTINATION"],
  ["DESTINATION", true, { flightPosition: 2, originIds: [], destinationIds: ["FRA"] }, "ORIGIN"],
] as const)("airports for the side %s, on the way back: %s", (side, isInverse, query, asked) => {
  const state = createState();
  const selected = selectGetAirportsQuery(state, side, isInverse);
  expect(selected).toEqual({
    ...query,
    originOrDestination: asked,
    journeyType: "ROUND_TRIP",
    embed: ["country"],
  });
  // Asking again with the same arguments returns the remembered object.
  expect(selectGetAirportsQuery(state, side, isInverse)).toBe(selected);
});

test("the two searches used last are shown, as long as their day hasn't passed", () => {
  const store = createFlightSearchStore();
  const { selectedData } = store.getState().flightSearch;
  const now = new Date();
  const [later, today, yesterday] = [addDays(now, 3), now, subDays(now, 1)].map((date) =>
    deviceLocalDateToDateOnly(date),
  );
  // With the clock a day back, yesterday's search isn't past yet when it is stored.
  jest.useFakeTimers({ now: subDays(now, 1) });
  for (const outboundDate of ["2099-01-01", later, today, yesterday]) {
    // Moves the clock so that no two searches share a time of use; yesterday's is the latest.
    jest.advanceTimersByTime(1);
    store.dispatch(updateRecentSearches({ ...selectedData, outboundDate: outboundDate ?? null }));
  }
  const getDays = (day = "") =>
    selectMostRecentSearches(store.getState() as RootState, day).map(
      ({ data }) => data.outboundDate,
    );
  jest.useRealTimers();
  // Seen from yesterday, all four lie ahead and the two used last win. Seen from today,
  // yesterday's drops out and the next in line, the later one, moves up.
  expect(getDays(yesterday)).toEqual([yesterday, today]);
  expect(getDays(today)).toEqual([today, later]);
});

test("a search is for one seat at least", () => {
  const nobody = { adults: 0, adolescents: 0, children: 0, infants: 0 };
  expect(selectSeats(createState({ pax: nobody }))).toBe(1);
});
