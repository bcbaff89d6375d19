/*
 * Runs both submission thunks against a sandbox service and a store with real reducers, and checks
 * what is sent, what the store holds afterwards and what reaches the log. `openEntry` prepares a
 * trip and its stored entry; a test then fills the entry in, scripts the answers for a path and
 * dispatches a thunk. The scripts decide which request fails or lags, so the order of scripting
 * and dispatching matters. The payload mapping is also tested by itself, without a store.
 */
import { waitFor } from "@testing-library/react-native";
import { wait } from "@/common/wait";
import { fetchBookings, getBookingPassengers } from "@/features/bookings";
import { setCrashCollectionEnabled } from "@/services/platform/records";
import { apisSlice } from "../apisSlice";
import {
  type ApisInformation,
  transformPassengerToApisDataBase,
} from "../records/ApisSubmitRequest";
import { apisCompleted } from "../records/apisCompleted";
import { hasApisCompleted } from "../records/completion";
import type { FirstNightAddress } from "../records/FirstNightAddress";
import { transformPassengerToContactDetailsList } from "../records/transformPassengerToContactDetailsList";
import { openBooking } from "../testing/openBooking";
import { mapInformation } from "./mapApisPayload";
import { submitApisContactDetails } from "./submitApisContactDetails";
import { submitApisEntries } from "./submitApisEntries";

const { setSubmitRequest, updateSubmitRequestPassenger, updateAllSubmitRequestPassengers } =
  apisSlice.actions;

/**
 * The umlauts and the hyphen put the mapping to work: the name is sent as "Motel MoeweSued".
 */
const hotel: FirstNightAddress = {
  journeyCause: "hotel",
  accomodationName: "Motel Möwe-Süd",
  postalCode: "33139",
  city: "Miami",
  state: "FL",
};

/**
 * The log check in the failed submission test looks for this document number and birth year, so a
 * change here has to be made there too.
 */
const passport: Partial<ApisInformation> = {
  nationality: "DE",
  residenceCountry: "DE",
  dateOfBirth: "1985-11-30",
  travelDocumentIssueCountry: "DE",
  travelDocumentNumber: "C01X00T47",
  travelDocumentExpirationDate: "2099-01-31",
};

/**
 * Builds the entry from the passengers of the first trip and stores it as the form would find it.
 * `getEntry` reads the state anew on each call, whereas `key` keeps the passengers as they were at
 * the start.
 */
const openEntry = async (...otherTrips: string[]) => {
  const access = await openBooking("passport-data", ...otherTrips);
  const { bookingDetails, flightDate } = access.getBooking();
  const key = { pax: getBookingPassengers(bookingDetails), bookingRef: "DQXNHL" };
  access.dispatch(
    setSubmitRequest(transformPassengerToApisDataBase({ ...key, deptDate: flightDate ?? "" })),
  );
  const getEntry = () => access.getState().apis.submitRequest;
  return { ...access, key, flightDate, getEntry };
};

// Each expected list holds address, city, state, postal code and country, in that order. Fillers
// stand in for what an address lacks: the road trip has no city and gets "XX", the cruise has no
// postal code and gets "99999". Transit sends a fixed text, and its flight number appears nowhere.
test.each<[FirstNightAddress, (string | undefined)[]]>([
  [hotel, ["Motel MoeweSued", "Miami", "FL", "33139", "USA"]],
  [
    { journeyCause: "transit", flightNumber: "QV2198" },
    ["Transit to Non-US country", "", "XX", "99999", "XXX"],
  ],
  [
    { journeyCause: "roadtrip", itinerary: "Route 1", postalCode: "33139", state: "FL" },
    ["Route 1", "XX", "FL", "33139", "XXX"],
  ],
  [
    { journeyCause: "cruise", cruiseName: "Northern Star", city: "Miami", state: "FL" },
    ["Northern Star", "Miami", "FL", "99999", "USA"],
  ],
  [
    { journeyCause: "resident", street: "12 Lime Court", postalCode: "1", city: "X", state: "FL" },
    ["12 Lime Court", "X", "FL", "1", "USA"],
  ],
])("sends the address %j as a destination", (firstNightAddress, destination) => {
  // The names carry a leading blank, a hyphen and an "ß", which come out as "AnnaLena" and
  // "Gross".
  const sent = mapInformation({
    paxRef: { paxIndex: 0 },
    firstName: " Anna-Lena",
    lastName: "Groß",
    gender: "FEMALE",
    travelDocumentType: "PASSPORT",
    firstNightAddress,
  });
  // `toEqual` passes over undefined properties, so fields missing from both sides, such as the
  // nationality, may still be present as undefined in the result.
  expect(sent).toEqual({
    paxRef: { paxIndex: 0 },
    firstName: "AnnaLena",
    lastName: "Gross",
    gender: "FEMALE",
    travelDocumentType: "PASSPORT",
    travelDocumentNumber: "",
    destinationAddress1: destination[0],
    destinationCity: destination[1],
    destinationState: destination[2],
    destinationPostalCode: destination[3],
    destinationCountry: destination[4],
  });
});

test("an entry is complete when it holds what is asked of its passenger", async () => {
  const { dispatch, getEntry, key } = await openEntry();
  // Pairs each entry with the passenger at the same place, so it relies on the entries keeping the
  // order of `key.pax`.
  const listComplete = () =>
    (getEntry().data?.informations ?? []).map((entry, place) =>
      hasApisCompleted(entry, key.pax[place] ?? {}),
    );
  expect(getEntry().data?.informations).toMatchObject([
    { firstName: "Jördis Marie" },
    { firstName: "Karl-Heinz", dateOfBirth: undefined },
    { firstName: "Fenja" },
    { firstName: "Mats", paxRef: { paxIndex: 3 } },
  ]);

  // The fourth passenger is complete from the start, without any input.
  expect(listComplete()).toEqual([false, false, false, true]);
  // Passport data alone doesn't complete the second passenger, who has no address yet, and index 7
  // belongs to nobody, so the list stays as it was.
  dispatch(updateSubmitRequestPassenger({ paxRef: { paxIndex: 1 }, ...passport }));
  dispatch(updateSubmitRequestPassenger({ paxRef: { paxIndex: 7 }, ...passport }));
  expect(listComplete()).toEqual([false, false, false, true]);
  // Now the second passenger has both passport data and address. The first and the third got the
  // address only and remain incomplete.
  dispatch(updateAllSubmitRequestPassengers({ firstNightAddress: hotel }));
  expect(listComplete()).toEqual([false, true, false, true]);
});

test("a failed submission loses nothing and tells nobody about the passengers", async () => {
  const { sandbox, dispatch, getEntry, getBooking } = await openEntry();
  await setCrashCollectionEnabled(true);
  dispatch(updateAllSubmitRequestPassengers({ ...passport, firstNightAddress: hotel }));
  const { data } = getEntry();

  // Three ways to fail: an error status, a dropped connection, and a 201, which is a success in
  // HTTP but not the one status that counts as accepted. The thunk still fulfils each time, with
  // false as its payload, and the entry must survive for the next round.
  for (const fault of [{ status: 500 }, { drop: true }, { status: 201 }]) {
    await sandbox.scriptAnswers({ path: "/api/apis", ...fault });
    expect((await dispatch(submitApisEntries())).payload).toBe(false);
    expect(getEntry()).toEqual({ data, isSubmitting: false, hasError: true });
  }
  // Nothing in the submission waits for its log entries, so they get time to arrive before they
  // are read.
  await wait(1_200);
  const records = await (await sandbox.control("GET", "/records")).text();
  // Proves that records did arrive; otherwise the next check would also pass on an empty log.
  expect(records).toContain("submitApisEntries");
  expect(records).not.toMatch(/J(ö|oe)rdis|Kr(ü|ue)ger|C01X00T47|1985|Motel|DQXNHL/);

  await sandbox.scriptAnswers();
  // Empties the list of requests, so that the count below covers only the two dispatches that
  // follow.
  await sandbox.takeRequests();
  // The first dispatch marks the entry as submitting before it returns, so the thunk's condition
  // turns the second away before it sends anything.
  const [first, second] = [dispatch(submitApisEntries()), dispatch(submitApisEntries())];
  expect((await first).payload).toBe(true);
  expect((await second).type).toBe("apis/submitApisEntries/rejected");
  const requests = await sandbox.takeRequests();
  expect(requests.filter(({ path }) => path.startsWith("/api/apis"))).toHaveLength(1);
  expect(getEntry()).toEqual({ data: undefined, isSubmitting: false, hasError: false });
  // The thunk waits for the refresh before it fulfils, so the booking already shows the new state
  // here.
  expect(apisCompleted(getBooking().bookingDetails)).toBe(true);
});

test("an entry that was begun before its trip was moved to another day is accepted", async () => {
  const { dispatch, getEntry } = await openEntry();
  dispatch(updateAllSubmitRequestPassengers({ ...passport, firstNightAddress: hotel }));
  const { data } = getEntry();
  // Only the entry gets another day while the trip keeps its own, which looks the same as a trip
  // moved after the entry was begun. The submission must send the day of the stored booking.
  if (data) dispatch(setSubmitRequest({ ...data, departureDate: "2025-05-01" }));
  expect((await dispatch(submitApisEntries())).payload).toBe(true);
});

test("after refused contact details the app learns whether the trip was moved", async () => {
  const { sandbox, dispatch, key, getBooking } = await openEntry();
  const request = transformPassengerToContactDetailsList({ ...key, deptDate: "2025-05-01" });
  dispatch(apisSlice.actions.setContactDetails(request));
  const answer = getBooking().bookingDetails;
  // The refresh is answered with the stored booking on a new day, as if the trip had been moved.
  const reference = { ...answer.reference, departure: "2045-05-01" };
  const body = { code: "200", message: "", data: [{ ...answer, reference }] };
  await sandbox.scriptAnswers({ path: "/api/booking", body });
  expect((await dispatch(submitApisContactDetails())).payload).toBe(false);
  // After a refusal the thunk rejects without waiting for its refresh, so the new day may arrive
  // later than the result.
  await waitFor(() => expect(getBooking().flightDate).toBe("2045-05-01"));
});

test("contact details show at once, even when a refresh was asking before them", async () => {
  const { sandbox, dispatch, key, flightDate, getBooking } = await openEntry("web-check-in");
  // Takes the passengers from the booking as it is now; those in `key` are older and would hide
  // the change.
  const readContacts = () =>
    transformPassengerToContactDetailsList({
      ...key,
      pax: getBooking().bookingDetails.paxes,
      deptDate: flightDate ?? "",
    });
  const request = readContacts();
  const [contact] = request.detailsList;
  expect(contact).toMatchObject({
    email: "joerdis.krueger-holm@mail.example",
    phone: "+493023125071",
  });
  const { email = "", phone = "" } = contact ?? {};
  // Everyone gets the contact of the first passenger, just checked to be filled in.
  const detailsList = request.detailsList.map((entry) => ({ ...entry, email, phone }));
  dispatch(apisSlice.actions.setContactDetails({ ...request, detailsList }));

  // Holds back one answer of the refresh started next. The submission follows 100 ms later, so the
  // older refresh is still under way and its late answer mustn't undo the new contacts.
  await sandbox.scriptAnswers({ path: "/online-check-in", delayMs: 300, times: 1 });
  void dispatch(fetchBookings());
  await wait(100);
  expect((await dispatch(submitApisContactDetails())).payload).toBe(true);
  expect(readContacts().detailsList).toEqual(detailsList);
});

test("a refresh that fails doesn't spoil an accepted submission", async () => {
  const { sandbox, dispatch, getState } = await openEntry();
  dispatch(updateAllSubmitRequestPassengers({ ...passport, firstNightAddress: hotel }));
  // Hits the refresh only, as the entries go to another path.
  await sandbox.scriptAnswers({ path: "/api/booking", status: 500 });
  expect((await dispatch(submitApisEntries())).payload).toBe(true);
  // The accepted entry is gone and no error is left behind.
  expect(getState().apis).toEqual(apisSlice.getInitialState());
});

test("nobody waits for silent services longer than for any other request", async () => {
  const { sandbox, dispatch, getEntry } = await openEntry();
  // Switched only now, so that opening the trip still runs on real time.
  jest.useFakeTimers();
  await sandbox.scriptAnswers({ path: "/api", delayMs: 600_000 });
  const submission = dispatch(submitApisEntries());
  // This has to cover the post and the refresh together: the refresh gets only what the post has
  // left of `REQUEST_TIMEOUT`, not a full timeout of its own.
  await jest.advanceTimersByTimeAsync(15_100);
  expect(getEntry()).toMatchObject({ isSubmitting: false, hasError: true });
  expect((await submission).payload).toBe(false);
  await sandbox.scriptAnswers();
  // Lets the leftover timers run out before real time returns, so that they can't reach into the
  // next test.
  await jest.runAllTimersAsync();
  jest.useRealTimers();
});

test("without a record there is nothing to send", async () => {
  // Opens the trip without storing an entry or contact details.
  const { sandbox, dispatch, getState } = await openBooking("passport-data");
  expect((await dispatch(submitApisEntries())).payload).toBe(false);
  expect((await dispatch(submitApisContactDetails())).payload).toBe(false);
  expect(await sandbox.takeRequests()).toEqual([]);
  expect(getState().apis.submitRequest.hasError).toBe(true);
});
