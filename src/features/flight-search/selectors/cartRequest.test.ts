import { getObjectEntries } from "@/common/objects";
import { createFare } from "@/features/purchase/testing/createFare";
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

jest.mock("@/services/backend/guest-account/getValidAccessToken", () => ({
  getValidAccessToken: async () => "guest-token",
}));

const outboundPrices = { ADULT: "100.10", ADOLESCENT: "80.20", CHILD: "60.30", INFANT: "20.40" };
const inboundPrices = { ADULT: "200.05", ADOLESCENT: "70.05", CHILD: "50.05", INFANT: "10.05" };

const chooseFares = (prices: typeof outboundPrices, currencyId: string) => {
  const fares = getObjectEntries(prices).map(([paxTypeId, price]) => [
    paxTypeId,
    createFare({ paxTypeId, price, netPrice: "0.00", currencyId }).id,
  ]);
  return Object.fromEntries(fares) as typeof prices;
};

let airports: Airport[];
beforeAll(async () => {
  await connectSandbox();
  airports = await masterdataApi.getAirports({ queries: { embed: ["country"] } });
});

const family = { adults: 2, adolescents: 1, children: 1, infants: 1 };
const outAndBack = { origins: ["FRA"], destinations: ["PMI"] };
const fromBritain = { origins: ["MAN"], destinations: ["CUN"] };

test.each<[string, Partial<PassengerCounts>, object, string[], string]>([
  ["one adult out", {}, { ...outAndBack, journeyType: "ONE_WAY" }, ["ADULT 100.10"], "100.10"],
  ["one adult out and back", {}, outAndBack, ["ADULT 100.10 200.05"], "300.15"],
  [
    "a family, whose young adult pays like the others",
    family,
    outAndBack,
    [
      "ADULT 100.10 200.05",
      "ADULT 100.10 200.05",
      "ADULT 100.10 200.05",
      "CHILD 60.30 50.05",
      "INFANT 20.40 10.05",
    ],
    "1041.25",
  ],
  [
    "a family from Great Britain, whose young adult has a fare of its own",
    family,
    fromBritain,
    [
      "ADULT 100.10 200.05",
      "ADULT 100.10 200.05",
      "ADOLESCENT 80.20 70.05",
      "CHILD 60.30 50.05",
      "INFANT 20.40 10.05",
    ],
    "891.35",
  ],
])("%s", async (_, passengers, route, expected, total) => {
  const currencyId = createFlightSearchStore().getState().system.preferredCurrency.id;
  const store = createFlightSearchStore({
    ...route,
    tariff: {
      outbound: chooseFares(outboundPrices, currencyId),
      inbound: chooseFares(inboundPrices, currencyId),
    },
  });
  store.dispatch(flightSearchSlice.actions.updateSelectedPax(passengers));
  const state = store.getState() as RootState;
  const { origins, destinations } = state.flightSearch.selectedData;
  const isBritish = checkIfBritishAirports([...origins, ...destinations], airports);

  const { pax = [], totalAmount } = await cartApi.createCart(selectCartRequest(isBritish)(state));

  const travellers = pax.map(({ paxTypeId, items = [] }) =>
    [paxTypeId, ...items.map(({ price }) => price)].join(" "),
  );
  expect(travellers).toEqual(expected);
  expect(totalAmount).toBe(total);
});
