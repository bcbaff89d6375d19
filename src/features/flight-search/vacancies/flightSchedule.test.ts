/*
 * Follows a journey from FRA by way of PUJ to CUN through the mapping of a schedule to timeline
 * items. Four elements become three items, because the final arrival only supplies the end of the
 * second flight.
 */
import type { ScheduleElement } from "@/services/backend/flight-offer/vacancyRecords";
import { mapScheduleToFlightDetailListItems } from "./flightSchedule";

test("each flight lands where and when the next step begins", () => {
  const flight = { carrierId: "DE", flightNumber: "2080" };
  const schedule: ScheduleElement[] = [
    { type: "FLIGHT", airportId: "FRA", time: "2030-05-01T10:00:00+02:00", ...flight },
    { type: "STOPOVER", airportId: "PUJ", time: "2030-05-01T12:00:00-04:00", duration: "PT1H30M" },
    { type: "FLIGHT", airportId: "PUJ", time: "2030-05-01T13:30:00-04:00" },
    { type: "ARRIVAL", airportId: "CUN", time: "2030-05-01T16:00:00-05:00" },
  ];
  // Matches a subset, so ids and departures go unchecked. The second flight has no carrier or
  // number and therefore lists no designators.
  expect(mapScheduleToFlightDetailListItems(schedule)).toMatchObject([
    {
      type: "FLIGHT",
      flight: {
        originId: "FRA",
        destinationId: "PUJ",
        arrival: schedule[1]?.time,
        designators: [flight],
      },
    },
    { type: "STOPOVER", stopover: { duration: "PT1H30M", airportId: "PUJ" } },
    {
      type: "FLIGHT",
      flight: {
        originId: "PUJ",
        destinationId: "CUN",
        arrival: schedule[3]?.time,
        designators: [],
      },
    },
  ]);
  expect(mapScheduleToFlightDetailListItems(undefined)).toEqual([]);
});
