/*
 * Pins how legs are picked, keyed and found: the next departure out of a list, a booking's legs
 * with their check-in marks, the key of a leg, the segment behind a flight name and the indexes in
 * a segment id. Bookings come from createBooking, where each inner array is a journey and each
 * number a segment's departure in hours from now.
 */
import { parseSegmentIdToIndexes } from "../loading/findPaxSegmentDetail";
import { createBooking } from "../testing/createBooking";
import { getLegByFlightNumber } from "./getLegByFlightNumber";
import { getLegID } from "./getLegID";
import { getLegsFromBooking } from "./getLegsFromBooking";
import { getNextJourney, getNextLeg } from "./nextDeparture";

const now = new Date("2025-06-01T12:00:00Z");

test("the next leg is the earliest that hasn't departed, the first listed of equals", () => {
  // Both 14:00+02:00 and 12:00Z are exactly now, so this covers the inclusive limit as well as the
  // tie, which goes to the first listed.
  const legs = [
    { id: "late", departure: "2025-06-03T10:00:00+02:00" },
    { id: "just gone", departure: "2025-06-01T11:59:59.999Z" },
    { id: "next", departure: "2025-06-01T14:00:00+02:00" },
    { id: "same time", departure: "2025-06-01T12:00:00Z" },
  ];
  expect(getNextLeg(legs, now)?.id).toBe("next");
  expect(getNextLeg(legs, new Date("2025-07-01"))).toBeUndefined();
  expect(getNextLeg([])).toBeUndefined();
});

test("a late flight is still to depart, and a cancelled one holds up none after it", () => {
  // Planned for an hour before now but estimated half an hour after it, so only the estimate keeps
  // it in the running.
  const late = {
    departure: "2025-06-01T11:00:00Z",
    estimatedDepartureTime: "2025-06-01T12:30:00Z",
  };
  const cancelled = { departure: "2025-06-01T12:15:00Z", operationalState: "CNL" };
  const planned = { departure: "2025-06-01T13:00:00Z" };
  expect(getNextLeg([planned, cancelled, late], now)).toBe(late);
  expect(getNextLeg([planned, cancelled], now)).toBe(planned);
  expect(getNextLeg([cancelled], now)).toBeUndefined();
});

test("the legs of a booking carry their segment's check-in marks", () => {
  const { bookingDetails } = createBooking({ journeys: [[-30], [20, 24]] });
  const [, back] = bookingDetails.items[0]?.flightJourneys ?? [];
  // The marks are set on the segment, yet expected on the leg that comes out.
  Object.assign(back?.segments[1] ?? {}, { _canCheckIn: true, _checkedIn: false });

  expect(getLegsFromBooking(bookingDetails)).toHaveLength(3);
  // With true the leg of 30 hours ago is dropped, which leaves the two of the way back.
  expect(getLegsFromBooking(bookingDetails, true)).toMatchObject([
    { departure: back?.departure },
    { _canCheckIn: true, _checkedIn: false },
  ]);
  expect(getNextJourney(bookingDetails.items[0]?.flightJourneys ?? [])).toBe(back);
  expect(getLegsFromBooking({ ...bookingDetails, items: [] })).toEqual([]);
  expect(getLegsFromBooking(createBooking({ journeys: [[-30]] }).bookingDetails, true)).toEqual([]);
});

test("a leg's key has the day of its airport, wherever the phone is", () => {
  const leg = { carrier: "QV", flightNumber: "1478", origin: "FRA" };
  // In UTC this is 23:30 on 1 January and the next one 08:30 on 3 January, yet both keys keep the
  // local 2 January.
  expect(getLegID({ ...leg, departure: "2025-01-02T00:30:00+01:00" })).toBe("QV14782025-01-02FRA");
  expect(getLegID({ ...leg, departure: "2025-01-02T23:30:00-09:00" })).toBe("QV14782025-01-02FRA");
  expect(getLegID(undefined)).toBeUndefined();
});

test("a pass finds its segment by the flight's full name", () => {
  const { bookingDetails } = createBooking({ journeys: [[1], [2]] });
  const first = bookingDetails.items[0]?.flightJourneys?.[0]?.segments[0];
  expect(getLegByFlightNumber(bookingDetails, "QV1504")).toBe(first);
  Object.assign(first ?? {}, { carrier: undefined });
  // The segment must still be found once its own carrier is gone.
  expect(getLegByFlightNumber(bookingDetails, "QV1504")).toBe(first);
  // The beginning of a flight name is no match.
  expect(getLegByFlightNumber(bookingDetails, "QV150")).toBeUndefined();
  expect(getLegByFlightNumber(bookingDetails, "")).toBeUndefined();
});

test.each([
  ["I0J1S0", { itemIndex: 0, journeyIndex: 1, segmentIndex: 0 }],
  ["x-I12J3S45-y", { itemIndex: 12, journeyIndex: 3, segmentIndex: 45 }],
  ["I0J1", {}],
  ["", {}],
])("the segment id %j is read", (segmentId, indexes) => {
  expect(parseSegmentIdToIndexes(segmentId)).toEqual(indexes);
});
