/*
 * Runs the adding of a tour operator's booking against a sandbox, from the request that is sent to
 * the record that is stored. A booking is described from the sandbox's form and flight list, then
 * dispatched to a fresh store. The tests cover the refusal of duplicates before and after the
 * request, the errors kept for failed answers, and the later refresh through the ordinary fetch.
 */
import { createServiceBooking } from "./createServiceBooking";
import { fetchBookings } from "./fetchBookings";
import { getFlights } from "./loading/serviceBookings";
import type { ServiceBooking } from "./records/ServiceBooking";
import { connectTrips } from "./testing/connectTrips";
import { createBookingsStore } from "./testing/createBookingsStore";

let sandbox: Awaited<ReturnType<typeof connectTrips>>;
beforeAll(async () => {
  sandbox = await connectTrips();
});
beforeEach(async () => {
  await sandbox.control("POST", "/reset");
});

/**
 * Asks the service for the flights, so it sends requests of its own. Call it before taking the
 * requests to be checked, and before scripting answers for the whole service.
 */
async function describeTrip(): Promise<ServiceBooking> {
  const form = await sandbox.getForm("tour-operator");
  return {
    language: "de",
    bookingReference: form.bookingRef.value,
    tourOperator: "SOL",
    departure: form.deptDate.value,
    lastName: form.lastName.value,
    flights: await getFlights("FRA", "RHO", form.deptDate.value),
    pax: [
      {
        salutation: "MR",
        gender: "MALE",
        title: "",
        firstName: "Björn",
        middleName: "",
        lastName: "Falk",
      },
    ],
  };
}

test("a tour operator's booking is described, stored and from then on refreshed like others", async () => {
  const store = createBookingsStore();
  await sandbox.addTrip("tour-operator", store);
  // The ordinary way of adding a trip doesn't find this one, so the store is still empty when the
  // service booking is created.
  expect(store.getState().bookings.error).toBe("booking_not_found");
  const serviceBooking = await describeTrip();
  // Empties the list of requests, so that what is taken later comes from the two dispatches alone.
  await sandbox.takeRequests();

  await store.dispatch(createServiceBooking(serviceBooking)).unwrap();
  // Not unwrapped, because this one is expected to be refused and its payload is looked at below.
  const again = await store.dispatch(createServiceBooking(serviceBooking));

  const [request, ...others] = await sandbox.takeRequests();
  const { bookingReference, tourOperator, flights, pax } = serviceBooking;
  // The language sent is the app's, "en", not the "de" of the description; departure and last name
  // stay out of the body.
  expect(request?.body).toEqual({ language: "en", bookingReference, tourOperator, flights, pax });
  // No second request: the duplicate is noticed by its reference before anything is sent.
  expect(others).toEqual([]);
  expect(again.payload).toMatchObject({ message: "duplicated_booking" });
  expect(store.getState().bookings.data).toMatchObject([
    { surname: "Falk", bookingRef: bookingReference, flightDate: serviceBooking.departure },
  ]);

  await store.dispatch(fetchBookings()).unwrap();
  const [record] = store.getState().bookings.data;
  expect(record?.bookingDetails?.paxes).toMatchObject([{ firstName: "Björn", isDocs: false }]);
});

test("a trip that was added by its code isn't added again under the operator's", async () => {
  const store = createBookingsStore();
  await sandbox.addTrip("one-way", store);
  const { data } = store.getState().bookings;
  const [{ bookingDetails } = {}] = data;
  // The service answers with the very details that are stored already. The references differ, so
  // only the comparison after the answer can notice the duplicate.
  const body = { code: "200", message: "", data: [bookingDetails] };
  await sandbox.scriptAnswers({ path: "/api/serviceBooking/v0/create", body });

  const outcome = await store.dispatch(createServiceBooking(await describeTrip()));

  expect(outcome.payload).toMatchObject({ message: "duplicated_booking" });
  // Compares by identity: a refusal must leave the array itself in place.
  expect(store.getState().bookings.data).toBe(data);
});

// A message in the answer is passed on as it is; a dropped connection and an empty list both end
// in the general error.
test.each([
  [{ drop: true }, "err_booking_retrieval_server_error"],
  [{ status: 409, body: { code: "RT_1012", message: "No such flight." } }, "No such flight."],
  [{ body: { code: "200", message: "", data: [] } }, "err_booking_retrieval_server_error"],
])("the answer %j stores nothing", async (answer, error) => {
  const store = createBookingsStore();
  const serviceBooking = await describeTrip();
  // This path covers the list of flights as well, which is why the trip is described first.
  await sandbox.scriptAnswers({ path: "/api/serviceBooking", ...answer });
  await store.dispatch(createServiceBooking(serviceBooking));
  expect(store.getState().bookings).toMatchObject({ data: [], error, isFetchingSingle: false });
});

test("the service's own words reject a list of flights", async () => {
  const body = { code: "500", message: "Closed", data: null };
  await sandbox.scriptAnswers({ path: "/api/serviceBooking", body });
  // The rejection is the bare string, not an Error that wraps it.
  await expect(getFlights("FRA", "RHO", "2025-01-01")).rejects.toBe("Closed");
});
