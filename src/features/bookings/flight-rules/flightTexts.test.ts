/*
 * Checks the day on which getFlightTimes puts an arrival, and the number that
 * determineBookingNumber reads from a text.
 */
import { determineBookingNumber } from "../records/determineBookingNumber";
import { getFlightTimes } from "./getFlightTimes";

// 01:15 is earlier in the day than 22:30, so it falls on day 2; equal times stay on day 1.
test.each([
  ["22:30", "01:15", 2],
  ["10:00", "10:00", 1],
  ["09:40", "11:05", 1],
])("a flight from %s to %s arrives on day %i", (departureTime, arrivalTime, day) => {
  const { departure, arrival } = getFlightTimes(new Date(2025, 2, 1), arrivalTime, departureTime);
  const [hours, minutes] = arrivalTime.split(":").map(Number);
  expect(arrival).toEqual(new Date(2025, 2, day, hours, minutes));
  expect(departure.getDate()).toBe(1);
});

test.each([
  ["123456789012", "123"],
  ["123456789", ""],
  ["            ", ""],
])("the booking number of %j is %j", (text, number) => {
  expect(determineBookingNumber(text)).toBe(number);
});
