/*
 * Checks how getPriceDetails sums price components by code over the passengers and both legs. The
 * tests share one search with two flights and a cart of three adults and a child; the second
 * changes nothing but the journey type. The results are shrunk to short texts before they are
 * compared, so the groups, their order and the sums are all checked at once.
 */
import { flightSearchSlice } from "@/features/flight-search";
import type { PriceComponent } from "@/services/backend/flight-offer/vacancyRecords";
import { createCart } from "@/services/backend/testing/createCart";
import { createFlightVacancy } from "@/services/backend/testing/createFlightVacancy";
import { getPriceDetails } from "./getPriceDetails";

type Prices = Record<string, string>;

/**
 * FARE plays the net price, which must not turn up in any result, and YQ the supplement; other
 * codes count as taxes.
 */
const typeOf = (code: string): PriceComponent["type"] =>
  code === "FARE" ? "NET_PRICE" : code === "YQ" ? "SUPPLEMENT" : "TAX";

/**
 * Makes a flight from prices by code, listed under the ID of their fare; each fare becomes a
 * vacancy.
 */
const createFlight = (fares: Record<string, Prices>) => ({
  flightId: "flight",
  currencyId: "EUR",
  designators: [],
  originId: "FRA",
  destinationId: "CUN",
  departure: "",
  arrival: "",
  stops: 0,
  freeSeats: 9,
  flightPosition: 1,
  vacancies: Object.entries(fares).map(([id, prices]) =>
    createFlightVacancy({
      id,
      priceComponents: Object.entries(prices).map(([code, value]) => ({
        ...{ code, value, type: typeOf(code), cmsKey: code, originalValue: "1.00" },
      })),
    }),
  ),
});

const { selectedData } = flightSearchSlice.getInitialState();
/**
 * The index is there to give each passenger an ID of their own; the sums depend on the type alone.
 */
const paxOf = (...types: ("ADULT" | "CHILD")[]) =>
  createCart({ pax: types.map((paxTypeId, index) => ({ id: `${index}`, paxTypeId, items: [] })) });

/**
 * The tariff doesn't name the fare "other", so its 999.00 would spoil the sum of DE if vacancies
 * weren't matched by ID.
 */
const search = {
  ...selectedData,
  // Two adults and a young adult, who flies at the adults' fare.
  pax: { adults: 2, adolescents: 1, children: 1, infants: 0 },
  cart: paxOf("ADULT", "ADULT", "ADULT", "CHILD"),
  tariff: {
    outbound: { ADULT: "out-adult", ADOLESCENT: "", CHILD: "out-child", INFANT: "" },
    inbound: { ADULT: "in-adult", ADOLESCENT: "", CHILD: "in-child", INFANT: "" },
  },
  outboundVacancy: createFlight({
    "out-adult": { FARE: "300.00", YQ: "0.10", DE: "10.01" },
    "out-child": { FARE: "200.00", DE: "5.00" },
  }),
  inboundVacancy: createFlight({
    "in-adult": { FARE: "300.00", DE: "2.00", OY: "1.10" },
    "in-child": { FARE: "200.00" },
    other: { DE: "999.00" },
  }),
};

const getAmounts = (details: ReturnType<typeof getPriceDetails>) =>
  Object.entries(details).map(([type, components]) => [
    type,
    ...components.map(({ code, value }) => `${code} ${value}`),
  ]);

test("sums taxes and supplements of both legs for everybody in the cart", () => {
  const details = getPriceDetails(search);
  expect(getAmounts(details)).toEqual([
    ["SUPPLEMENT", "YQ 0.30"],
    ["TAX", "DE 41.03", "OY 3.30"],
  ]);
  // The original value belongs to a single component and would mean nothing beside a sum.
  expect(details.TAX?.[0]).not.toHaveProperty("originalValue");
});

// The search still holds the inbound flight. Without it DE loses 3 × 2.00, which leaves 35.03, and
// OY is gone, as it was due on that leg alone.
test("a one-way trip leaves out a flight back that was chosen before", () => {
  const details = getPriceDetails({ ...search, journeyType: "ONE_WAY" });
  expect(getAmounts(details)).toEqual([
    ["SUPPLEMENT", "YQ 0.30"],
    ["TAX", "DE 35.03"],
  ]);
});
