/*
 * Feeds small hand-made fares and products to the list helpers and compares what comes out, order
 * included. The fares come from one factory, so a test states the fields it is about and takes the
 * rest from the defaults.
 */
import type { FlightProductDetail } from "@/services/backend/flight-search/records";
import { createFlightVacancy } from "@/services/backend/testing/createFlightVacancy";
import {
  getAvailableInboundFlightVacancies,
  groupCompartmentsByFlightVacancy,
  mapToContinuousSliderItems,
} from "./flightVacancies";
import { categorizeProductDetails } from "./productCategories";

test("the fares of a flight come together where its first one stands", () => {
  // The index serves as id, so the two fares of flight A stay distinguishable and their order can
  // be checked.
  const fares = ["A", "B", "A"].map((flightId, index) =>
    createFlightVacancy({ flightId, id: String(index) }),
  );
  const flights = groupCompartmentsByFlightVacancy(fares, 1);
  expect(flights.map(({ flightId, vacancies }) => [flightId, vacancies])).toEqual([
    ["A", [fares[0], fares[2]]],
    ["B", [fares[1]]],
  ]);
  expect(flights[0]).toMatchObject({ designators: [], flightPosition: 1 });
});

// The offsets differ so that instants have to be compared, not clock readings. The landing is at
// 19:30 UTC; 16:30-05:00 is 21:30 UTC, exactly two hours later, and still too early, while 16:31
// is enough. Likewise 23:20+02:00 is 21:20 UTC and 23:40+02:00 is 21:40 UTC.
test.each([
  ["2030-05-01T16:30:00-05:00", false],
  ["2030-05-01T16:31:00-05:00", true],
  ["2030-05-01T23:20:00+02:00", false],
  ["2030-05-01T23:40:00+02:00", true],
])(
  "after a landing at 14:30 in Cancún, a flight at %s can be reached: %s",
  (departure, isOffered) => {
    const flight = createFlightVacancy({ departure });
    const offered = getAvailableInboundFlightVacancies([flight], createFlightVacancy());
    expect(offered).toEqual(isOffered ? [flight] : []);
  },
);

test("every day of the slider has an item, up to the last that can be chosen", () => {
  // In UTC this departure is 23:10 on 1 March. The item is expected on 2 March, so the day has to
  // be read from the local time.
  const flight = createFlightVacancy({ departure: "2030-03-02T00:10:00+01:00", price: "49.00" });
  const slider = { flights: [flight], sliderStart: "2030-03-01", sliderEnd: "2030-03-03" };
  const priced = { date: "2030-03-02", price: "49.00", currencyId: "EUR" };
  const [before, after] = ["2030-03-01", "2030-03-03"].map((date) => ({ date, disabled: true }));
  expect(mapToContinuousSliderItems(slider)).toEqual([
    before,
    { ...priced, disabled: false },
    after,
  ]);
  // A disabled day keeps its price: 2 March lies after the given date and loses nothing but the
  // right to be chosen.
  expect(mapToContinuousSliderItems({ ...slider, disableFromDateOnly: "2030-03-01" })[1]).toEqual({
    ...priced,
    disabled: true,
  });
  expect(mapToContinuousSliderItems({ ...slider, sliderEnd: "2030-02-01" })).toEqual([]);
});

test("products stand under their category, those without one together", () => {
  const products = ["MEALS_BEVERAGES", null, "BAGGAGE", undefined, "MEALS_BEVERAGES"].map(
    (customCategory, index) =>
      ({ key: String(index), customCategory, availability: "INCLUDED" }) as FlightProductDetail,
  );
  // Sections stand in the order in which their category first appears, and null and undefined
  // share one.
  const sections = categorizeProductDetails(products);
  expect(
    sections.map(({ title, data, index }) => [index, title, data.map(({ key }) => key)]),
  ).toEqual([
    [0, "MEALS_BEVERAGES", ["0", "4"]],
    [1, undefined, ["1", "3"]],
    [2, "BAGGAGE", ["2"]],
  ]);
});
