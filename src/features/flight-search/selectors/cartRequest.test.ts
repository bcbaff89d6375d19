/*
 * Checks the cart request against the sandbox backend, from chosen fares to the amounts that come
 * back. Each case picks a fare per passenger type for both directions, puts their ids in the
 * store, builds the request with the selector and creates a cart from it. The prices of those same
 * fares then give the expected items and total. The sandbox has to be connected before the
 * airports are loaded, and these decide whether a route counts as British.
 */
import { chooseFare } from "@/features/purchase/testing/chooseFare";
import { cartApi } from "@/services/backend/cart/cartApi";
import { masterdataApi } from "@/services/backend/master-data/masterdataApi";
import type { Airport } from "@/services/backend/master-data/records";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import type { RootState } from "@/state/RootState";
import { checkIfBritishAirports } from "../airports/airportRules";
import type { PassengerCounts } from "../state/FlightSearchSelectedData";
import { flightSearchSlice } from "../state/flightSearchSlice";
import { createFlightSearchStore } from "../testing/createFlightSearchStore";
import { selectCartRequest } from "./selectCartRequest";

// Stands in for the guest login, so requests get a fixed token without asking for one.
jest.mock("@/services/backend/guest-account/getValidAccessToken", () => ({
  getValidAccessToken: async () => "guest-token",
}));

const paxTypes = ["ADULT", "ADOLESCENT", "CHILD", "INFANT"] as const;

/**
 * Returns the fares for their prices and, keyed by passenger type, their ids in the shape that
 * tariff has in the store. The cast is needed because Object.fromEntries forgets the literal keys.
 */
const chooseFares = (route: string, currencyId: string) => {
  const fares = paxTypes.map((paxTypeId) => chooseFare({ route, currencyId, paxTypeId }));
  const ids = Object.fromEntries(fares.map(({ paxTypeId, id }) => [paxTypeId, id]));
  return { fares, ids: ids as Record<(typeof paxTypes)[number], string> };
};

let airports: Airport[];
beforeAll(async () => {
  await connectSandbox();
  airports = await masterdataApi.getAirports({ queries: { embed: ["country"] } });
});

const family = { adults: 2, adolescents: 1, children: 1, infants: 1 };
const outAndBack = { origins: ["FRA"], destinations: ["PMI"] };
const fromBritain = { origins: ["MAN"], destinations: ["CUN"] };

// The last column lists the fare type each passenger pays, in cart order. The two family cases
// differ only in the route, which turns the third entry from ADULT into ADOLESCENT.
test.each<
  [string, Partial<PassengerCounts>, typeof outAndBack, "ONE_WAY" | "ROUND_TRIP", string[]]
>([
  ["one adult out", {}, outAndBack, "ONE_WAY", ["ADULT"]],
  ["one adult out and back", {}, outAndBack, "ROUND_TRIP", ["ADULT"]],
  [
    "a family, whose young adult pays like the others",
    family,
    outAndBack,
    "ROUND_TRIP",
    ["ADULT", "ADULT", "ADULT", "CHILD", "INFANT"],
  ],
  [
    "a family from Great Britain, whose young adult has a fare of its own",
    family,
    fromBritain,
    "ROUND_TRIP",
    ["ADULT", "ADULT", "ADOLESCENT", "CHILD", "INFANT"],
  ],
])("%s", async (_, passengers, route, journeyType, paying) => {
  // Fares are chosen in the currency that a fresh store prefers, the same one the request will
  // name.
  const currencyId = createFlightSearchStore().getState().system.preferredCurrency.id;
  const [from, to] = [route.origins[0], route.destinations[0]];
  const outbound = chooseFares(`${from}-${to}`, currencyId);
  const inbound = chooseFares(`${to}-${from}`, currencyId);
  const store = createFlightSearchStore({
    ...route,
    journeyType,
    tariff: { outbound: outbound.ids, inbound: inbound.ids },
  });
  // Counts are partial: the empty object of the first cases leaves the default of one adult.
  store.dispatch(flightSearchSlice.actions.updateSelectedPax(passengers));
  const state = store.getState() as RootState;
  const { origins, destinations } = state.flightSearch.selectedData;
  const isBritish = checkIfBritishAirports([...origins, ...destinations], airports);

  const { pax = [], totalAmount } = await cartApi.createCart(selectCartRequest(isBritish)(state));

  // A one-way trip has fares for the way back in the store too, but they mustn't reach the cart.
  const legs = journeyType === "ONE_WAY" ? [outbound] : [outbound, inbound];
  const expected = paying.map((type) => [
    type,
    ...legs.map(({ fares }) => fares.find(({ paxTypeId }) => paxTypeId === type)?.price),
  ]);
  expect(pax.map(({ paxTypeId, items = [] }) => [paxTypeId, ...items.map((i) => i.price)])).toEqual(
    expected,
  );
  // Drops the type at the head of each row and keeps the prices: a family of five out and back
  // gives ten numbers to add.
  const total = expected.flatMap(([, ...prices]) => prices.map(Number));
  expect(totalAmount).toBe(total.reduce((sum, price) => sum + price).toFixed(2));
});
