/*
 * Runs actions through the slice's reducer and calls recordRecentSearch directly, without a store
 * or any rendering. The first group checks how a change to the selection affects days, travellers
 * and cart. The second builds lists of recent searches with controlled moments of use, since both
 * the pruning and the limit of ten depend on the clock.
 */
import { addDays, subDays } from "date-fns";
import { deviceLocalDateToDateOnly } from "@/common/dates";
import { createCart } from "@/services/backend/testing/createCart";
import type { FlightSearchSelectedData } from "./FlightSearchSelectedData";
import { type FlightSearchState, flightSearchSlice } from "./flightSearchSlice";
import { recordRecentSearch } from "./RecentSearch";

const { actions, reducer, getInitialState } = flightSearchSlice;
type Action = Parameters<typeof reducer>[1];

/**
 * Lays the start values over the initial selection without going through a reducer, so none of the
 * rules on days or passengers touch them before the first action.
 */
const run = (start: Partial<FlightSearchSelectedData>, ...list: Action[]): FlightSearchState =>
  list.reduce(reducer, {
    ...getInitialState(),
    selectedData: { ...getInitialState().selectedData, ...start },
  });

const trip = {
  origins: ["FRA"],
  destinations: ["CUN"],
  outboundDate: "2030-05-01",
  inboundDate: "2030-05-15",
};

describe("the search in progress", () => {
  // Each row holds a name, the change and the expected outbound and inbound days, starting from
  // the trip above.
  test.each<[string, Partial<FlightSearchSelectedData>, (string | null)[]]>([
    ["the same airport", { origins: ["FRA"] }, ["2030-05-01", "2030-05-15"]],
    ["another origin", { origins: ["MUC"] }, [null, null]],
    [
      "another destination, whatever days come with it",
      { ...trip, destinations: ["PUJ"] },
      [null, null],
    ],
    ["a one-way trip", { journeyType: "ONE_WAY" }, ["2030-05-01", null]],
    ["other days", { outboundDate: "2030-06-01", inboundDate: null }, ["2030-06-01", null]],
  ])("%s leaves the right days", (_, change, days) => {
    const { outboundDate, inboundDate } = run(
      trip,
      actions.updateSelectedData(change),
    ).selectedData;
    expect([outboundDate, inboundDate]).toEqual(days);
  });

  test("the picker of the trip type keeps the days", () => {
    // The same journey type sent through updateSelectedData would clear the day back, as the
    // one-way row above shows.
    const { selectedData } = run(trip, actions.updateJourneyType("ONE_WAY"));
    expect(selectedData).toMatchObject({ ...trip, journeyType: "ONE_WAY" });
  });

  test("a new search forgets the journey, but neither travellers nor cart", () => {
    const cart = createCart();
    const pax = { adults: 2, adolescents: 0, children: 0, infants: 0 };
    // The undefined outboundVacancy matters: toStrictEqual tells a key holding undefined from a
    // missing one, so this passes only if the reducer deletes the key.
    const { selectedData } = run(
      { ...trip, pax, cart, outboundVacancy: undefined },
      actions.resetSelectedAirportsAndFlightData(),
    );
    const { selectedData: initial } = getInitialState();
    expect(selectedData).toStrictEqual({ ...initial, pax, cart });

    // Both ways of dropping the cart must remove its key, not just empty it.
    expect(
      run({ cart }, actions.updateSelectedData({ cart: undefined })).selectedData,
    ).toStrictEqual(initial);
    expect(run({ cart }, actions.resetCart()).selectedData).toStrictEqual(initial);
  });

  test("each adult holds one infant, and everybody counted has a record", () => {
    const { updateSelectedPax } = actions;
    const family = run({}, updateSelectedPax({ adults: 2, infants: 2, children: 2 }));
    expect(family.selectedData.paxDetails).toEqual({
      adults: [{ paxTypeId: "ADULT" }, { paxTypeId: "ADULT" }],
      adolescents: [],
      children: [{ paxTypeId: "CHILD" }, { paxTypeId: "CHILD" }],
      infants: [{ paxTypeId: "INFANT" }, { paxTypeId: "INFANT" }],
    });

    // Only the adults change here, yet the infants fall from 2 to 1 and both lists of records
    // shrink with them.
    const { pax, paxDetails } = reducer(family, updateSelectedPax({ adults: 1 })).selectedData;
    expect(pax).toEqual({ adults: 1, adolescents: 0, children: 2, infants: 1 });
    expect(paxDetails.adults).toHaveLength(1);
    expect(paxDetails.infants).toHaveLength(1);
  });
});

describe("recent searches", () => {
  // Noon on 15 January 2030 in local time, as months count from 0. The few milliseconds or the
  // minute added below never reach another day.
  const now = new Date(2030, 0, 15, 12);
  const toDay = (date: Date) => deviceLocalDateToDateOnly(date);
  const createSearch = (outboundDate: string | null, inboundDate: string | null = null) => ({
    ...getInitialState().selectedData,
    ...trip,
    outboundDate,
    inboundDate,
  });
  // Records the dates one after the other, each a millisecond later than the last, so that the
  // order of last use is unambiguous. The newest addition ends up first.
  const record = (dates: Date[], start = now) =>
    dates.reduce(
      (searches, date, index) =>
        recordRecentSearch(searches, createSearch(toDay(date)), new Date(start.getTime() + index)),
      getInitialState().recentSearches,
    );
  const getDays = (searches: ReturnType<typeof record>) =>
    searches.map(({ data }) => data.outboundDate);

  test("a new one opens the list, which loses what is past", () => {
    const yesterday = subDays(now, 1);
    // Recorded as of yesterday, when neither day was past, so both get into the list.
    const known = record([now, yesterday], yesterday);
    expect(getDays(known)).toEqual([yesterday, now].map(toDay));

    const [added, ...others] = recordRecentSearch(known, createSearch("2099-05-01"), now);
    // The id ends in an underscore because the missing day back is joined as an empty string.
    expect(added?._id).toBe("FRA_CUN_2099-05-01_");
    expect(getDays(others)).toEqual([toDay(now)]);
  });

  test("a known one is renewed in its place, and nothing else is touched", () => {
    const yesterday = subDays(now, 1);
    const known = record([now, yesterday], yesterday);
    const renewed = recordRecentSearch(known, createSearch(toDay(now)), now);
    // The entry of yesterday survives, as pruning happens only when a new search is added. The
    // renewed one keeps its place and its _createdAt.
    expect(renewed).toEqual([known[0], { ...known[1], _updatedAt: now.toISOString() }]);
  });

  test("the ten last used are kept", () => {
    const days = Array.from({ length: 10 }, (_, index) => addDays(now, index));
    const known = record(days);
    const later = new Date(now.getTime() + 60_000);
    const [first = now] = days;
    // Today's search was the first recorded and so the least recently used. Renewing it leaves
    // tomorrow's as the oldest.
    const renewed = recordRecentSearch(known, createSearch(toDay(first)), later);

    const grown = recordRecentSearch(renewed, createSearch("2099-05-01"), later);
    // The new search takes one of the ten places, so nine of the old ones stay and tomorrow's
    // drops out.
    expect(grown).toHaveLength(10);
    expect(getDays(grown)).toContain(toDay(first));
    expect(getDays(grown)).not.toContain(toDay(addDays(now, 1)));
  });

  test("a search without a day isn't recorded", () => {
    const { recentSearches } = run({}, actions.updateRecentSearches(createSearch(null)));
    expect(recentSearches).toEqual([]);
  });
});
