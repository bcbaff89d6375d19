import { isFlightMatchingPeloraCriteria } from "./peloraFlights";

test.each([
  [{ carrier: "QV", flightNumber: "9000" }, true],
  [{ carrier: "QV", flightNumber: " 09499 " }, true],
  [{ carrier: "QV", flightNumber: "9500" }, false],
  [{ carrier: "QV", flightNumber: "9100A" }, false],
  [{ carrier: "QV", flightNumber: "100", operatingFlightNumber: "7" }, true],
  [{ carrier: "QP", flightNumber: "100" }, true],
  [{ carrier: "QV", operatingCarrier: "QP" }, true],
  [{ carrier: "QV" }, false],
])("the sister airline checks in %j: %s", (flight, expected) => {
  expect(isFlightMatchingPeloraCriteria(flight, [9000, 9499], [5, 10])).toBe(expected);
});
