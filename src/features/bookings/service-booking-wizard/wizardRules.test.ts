/*
 * Tests the rules behind the wizard: the order of steps, the passenger pages, the two schemas and
 * the loading of flights. The first ones call pure functions, while those on loading run against a
 * sandbox from connectTrips, whose answers can be scripted for each case.
 */
import { waitFor } from "@testing-library/react-native";
import { changeField } from "@/common/testing/changeField";
import { setCrashCollectionEnabled } from "@/services/platform/records";
import { connectTrips } from "../testing/connectTrips";
import { flightSchema, initialLegSelectionFormValues } from "./flightSchema";
import { loadSelectableFlights } from "./loadSelectableFlights";
import {
  addPassenger,
  firstPassengerPage,
  getCompletePassengers,
  removePassenger,
  showPreviousPassenger,
  storePassenger,
} from "./passengerPages";
import { type PaxForm, paxSchema } from "./paxSchema";
import { getNeighbourStep, TourOperatorStep } from "./TourOperatorStep";
import { validate } from "./validate";

/**
 * Already trimmed and valid, so paxSchema returns it unchanged and it can serve as the expected
 * result too.
 */
const passenger = (firstName: string) => ({
  firstName,
  middleName: "",
  lastName: "Falk",
  salutation: "MR" as const,
  title: "",
  gender: "MALE" as const,
});

test("who flies one way has no page for the return flight", () => {
  const { FLIGHT_SEARCH, SECOND_FLIGHT_SEARCH, PASSENGERS } = TourOperatorStep;
  expect(getNeighbourStep(FLIGHT_SEARCH, 1, true)).toBe(PASSENGERS);
  expect(getNeighbourStep(PASSENGERS, -1, true)).toBe(FLIGHT_SEARCH);
  expect(getNeighbourStep(FLIGHT_SEARCH, 1, false)).toBe(SECOND_FLIGHT_SEARCH);
  expect(getNeighbourStep(PASSENGERS, -1, false)).toBe(SECOND_FLIGHT_SEARCH);
});

test("the passengers are complete only when nobody's form is left open", () => {
  // Storing Ann leaves page 0 shown, as it is the last; adding then opens page 1.
  const two = addPassenger(storePassenger(firstPassengerPage, passenger("Ann")));
  const backOnFirst = showPreviousPassenger(two);
  // Overwrites Ann with Anna, then adds a third page while the second is still open.
  const three = addPassenger(storePassenger(backOnFirst, passenger("Anna")));
  expect(three.shown).toBe(2);

  // Carl is on the last page, so the view jumps to the first open form, page 1, instead of
  // finishing.
  const withoutSecond = storePassenger(three, passenger("Carl"));
  expect(withoutSecond.shown).toBe(1);
  expect(getCompletePassengers(three, withoutSecond)).toBeUndefined();

  // Ben fills the gap, but from page 1, so the last page is shown again and nothing is reported
  // yet.
  const withSecond = storePassenger(withoutSecond, passenger("Ben"));
  expect(withSecond.shown).toBe(2);
  expect(getCompletePassengers(withoutSecond, withSecond)).toBeUndefined();

  // Now the last form is submitted with nobody missing, which is what completes the list.
  const end = storePassenger(withSecond, passenger("Carl"));
  expect(getCompletePassengers(withSecond, end)?.map(({ firstName }) => firstName)).toEqual([
    "Anna",
    "Ben",
    "Carl",
  ]);

  // Going back from page 2 shows Ben on page 1; removing him shows page 0.
  const removed = removePassenger(showPreviousPassenger(end));
  expect(removed.shown).toBe(0);
  expect(removed.pages.map((page) => page.passenger?.firstName)).toEqual(["Anna", "Carl"]);
});

test("a leg needs its airports, a flight and a day to come", () => {
  // A single field is enough, as the schema asks only for a record.
  const flight = { origin: "FRA" };
  const leg = { originAirportCode: { value: "FRA" }, destinationAirportCode: { value: "RHO" } };
  // Lists name and error of the refused fields in the order of the form, which validate keeps by
  // copying it.
  const getErrors = (form: object) =>
    Object.entries(validate(flightSchema, form).validatedValues).flatMap(([name, field]) =>
      field.error ? [[name, field.error]] : [],
    );
  // Spelled out instead of imported, so a change of the message key makes this test fail.
  const pleaseEnter = "msg_please_enter";

  expect(getErrors(initialLegSelectionFormValues)).toEqual([
    ["originAirportCode", pleaseEnter],
    ["destinationAirportCode", pleaseEnter],
    ["flight", pleaseEnter],
    ["date", pleaseEnter],
  ]);
  expect(getErrors({ ...leg, flight: { value: flight }, date: { value: "2020-01-01" } })).toEqual([
    ["date", "validation:regex.date"],
  ]);
  // Far enough ahead to count as a day to come whenever the test runs.
  expect(getErrors({ ...leg, flight: { value: flight }, date: { value: "2999-01-01" } })).toEqual(
    [],
  );
});

test("names come without the blanks at their ends, and blanks are none", () => {
  const getNames = (firstName: string) => {
    // Blanks stand around the last name and alone in the middle name; they must come out as "Falk"
    // and as an empty middle name.
    const values = { ...passenger(firstName), middleName: " ", lastName: " Falk  " };
    const form = Object.entries(values).map(([name, value]) => [name, { value }]);
    const validation = validate(paxSchema, Object.fromEntries(form) as PaxForm);
    return validation.valid && validation.values;
  };
  // The blank inside the name stays; only those at the ends go.
  expect(getNames(" Ann Kari ")).toEqual(passenger("Ann Kari"));
  expect(getNames("  ")).toBe(false);
});

test("offers only flights that leave later than at this time tomorrow, and back after the arrival", async () => {
  const sandbox = await connectTrips();
  const { deptDate } = await sandbox.getForm("tour-operator");
  const load = async (now: Date, arrival?: string) => {
    const flights = await loadSelectableFlights("FRA", "HER", deptDate.value, arrival, now);
    // Cuts the time out of an ISO date: "2999-01-01T10:00:00+01:00" gives "10:00".
    return flights?.map(({ departure }) => departure.slice(11, 16));
  };
  // A moment on the day before departure, in the device's time zone. The loader adds one day to
  // it, so the limit falls on the departure day at the given time.
  const dayBeforeAt = (time: string) => {
    const date = new Date(`${deptDate.value}T${time}`);
    date.setDate(date.getDate() - 1);
    return date;
  };

  // From midnight on, the whole day is open; the sandbox must offer exactly two flights for the
  // checks below.
  const [first = "", second, ...others] = (await load(dayBeforeAt("00:00"))) ?? [];
  expect([second, others]).toEqual([expect.any(String), []]);
  // The limit now equals the first departure, which is left out because a flight must leave
  // strictly later.
  expect(await load(dayBeforeAt(first))).toEqual([second]);
  // The limit of 24 hours lets both flights through here, so it is the arrival alone that rules
  // out the first.
  const arrival = `${deptDate.value}T${first}:00+01:00`;
  expect(await load(dayBeforeAt("00:00"), arrival)).toEqual([second]);
  // A failed request gives undefined, which the form tells apart from an empty list.
  await sandbox.scriptAnswers({ path: "/api/serviceBooking", status: 500 });
  expect(await load(dayBeforeAt("00:00"))).toBeUndefined();
});

test("leaves out a flight that lacks something of what is sent with the booking", async () => {
  const sandbox = await connectTrips();
  const complete = {
    origin: "FRA",
    destination: "HER",
    departure: "2999-01-01T10:00:00+01:00",
    arrival: "2999-01-01T14:05:00+02:00",
    carrier: "QV",
    flightNumber: "1660",
  };
  // One variant for each of the six fields, each with another field changed.
  const incomplete = Object.keys(complete).map((field) => changeField(complete, field));
  // The null entry shows that an unusable item is dropped without failing the whole list.
  const body = { code: "200", message: "", data: [null, ...incomplete, complete] };
  await sandbox.scriptAnswers({ path: "/api/serviceBooking", body });
  expect(await loadSelectableFlights("FRA", "HER", "2999-01-01")).toEqual([complete]);
});

test("records that flights were refused without the service's own words", async () => {
  const sandbox = await connectTrips();
  // Switched on before the failure, so that the error is recorded at all.
  await setCrashCollectionEnabled(true);
  // The message holds a passenger's name, which must not end up in the records.
  const body = { code: "RT_1001", message: "nothing for Ada Falk" };
  await sandbox.scriptAnswers({ path: "/api/serviceBooking", body });

  expect(await loadSelectableFlights("FRA", "HER", "2999-01-01")).toBeUndefined();

  const readRecords = async () => (await sandbox.control("GET", "/records")).text();
  // The record may arrive after the loader has returned, hence the waiting.
  await waitFor(async () =>
    expect(await readRecords()).toContain("error while running getFlights"),
  );
  // Checked only after the record has arrived; on empty records it would pass without proving
  // anything.
  expect(await readRecords()).not.toContain("Ada");
});
