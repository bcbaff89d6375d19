/*
 * Runs `deliveryApi` against a sandbox that gives scripted answers and records the requests it
 * receives. The tests script an answer, call the api, then look at the parsed result or the
 * recorded request. They cover which deliveries are accepted on reading, which defaults are filled
 * in, and which input is refused before a request goes out. The sandbox is shared by all tests, so
 * its state is dealt with before each one.
 */
import { connectSandbox } from "../testing/connectSandbox";
import { createDelivery, createDeliveryPax } from "../testing/createDelivery";
import { deliveryApi } from "./deliveryApi";
import type { DeliveryPax } from "./paxRecords";

// Jest hoists this call above the imports, so the api already gets the fake token when its modules
// load.
jest.mock("../guest-account/getValidAccessToken", () => ({
  getValidAccessToken: async () => "guest-token",
}));

/**
 * The shared beginning of the paths used here, such as `/services/deliveries/delivery-1`, not a
 * complete path.
 */
const PATH = "/services/deliver";
/**
 * Holds both ids so that the same object serves the calls for a delivery and those for one
 * passenger.
 */
const params = { deliveryId: "delivery-1", paxId: createDeliveryPax().id };

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
beforeAll(async () => {
  sandbox = await connectSandbox();
});
// Later tests count requests exactly, one for the write and none for the refused check-in, so
// requests from an earlier test must not linger.
beforeEach(async () => {
  await sandbox.scriptAnswers();
  await sandbox.takeRequests();
});

/**
 * The answer has to be scripted before the call, since the call is what uses it up.
 */
const load = async (body: unknown) => {
  await sandbox.scriptAnswers({ path: PATH, body });
  return deliveryApi.getDeliveryById({ params });
};

/**
 * A complete, valid address; a row below replaces just its zip code to show that this member alone
 * causes the refusal.
 */
const residence = {
  objectType: "RegulatoryAddressResidence",
  addressLine: "1 Main Street",
  city: "Miami",
  zipCode: "33101",
  countryCode: "USA",
  stateCode: "FL",
};

// The rows replace members of a passenger that is otherwise valid; the boolean says whether the
// delivery is accepted. Pairs such as 30 and 31 characters, or ages 150 and 151, mark both sides
// of a limit.
test.each<[string, object, boolean]>([
  ["a first name of 30 characters", { firstName: "a".repeat(30) }, true],
  ["a first name of 31 characters", { firstName: "a".repeat(31) }, false],
  ["a blank first name", { firstName: " " }, false],
  ["a null in place of nothing", { firstName: null }, false],
  ["an id of 15 word characters", { id: "a".repeat(15) }, false],
  ["an id with other characters around 16", { id: `--${"a".repeat(16)}--` }, true],
  ["a phone number with a digit", { contactPhoneNumber: "ext. 5" }, true],
  ["a phone number without a digit", { contactPhoneNumber: "none" }, false],
  ["an address that the contact form takes", { contactEmailAddress: "a..b-@x.de" }, true],
  ["text for an e-mail address", { contactEmailAddress: "at home" }, false],
  ["the age 150", { age: 150 }, true],
  ["the age 151", { age: 151 }, false],
  ["half a year of age", { age: 2.5 }, false],
  ["an address for a stay", { regulatoryAddress: residence }, true],
  ["a short zip code", { regulatoryAddress: { ...residence, zipCode: "3310" } }, false],
  ["a transit", { regulatoryAddress: { objectType: "RegulatoryAddressTransit", a: 1 } }, true],
  ["an unknown passenger type", { paxTypeId: "PET" }, false],
  [
    "an unknown criterion",
    { missingAcceptanceCriteria: [{ criteriaType: "MOOD", criteriaSubtype: "VISA" }] },
    false,
  ],
  ["a carrier of capital and digit", { frequentTravelerNumbers: [member("Q4x")] }, true],
  ["a carrier in small letters", { frequentTravelerNumbers: [member("qv")] }, false],
])("a delivery whose passenger has %s", async (_, passenger, isAccepted) => {
  // The cast is needed because some rows hold values that the type forbids, such as a null name.
  const pax = [{ ...createDeliveryPax(), ...passenger } as DeliveryPax];
  // Left without `await`, so that the promise can be checked for either outcome below.
  const answer = load(createDelivery({ pax }));

  // "pax.0" is the path of the first passenger in the error, which ties the refusal to the
  // passenger and not to another part of the delivery.
  if (isAccepted) await expect(answer).resolves.toMatchObject({ pax });
  else await expect(answer).rejects.toThrow("pax.0");
});

/**
 * A function declaration is hoisted, which lets the table above call it before this line.
 */
function member(carrierId: string) {
  return { carrierId, number: "1" };
}

// Exactly one form is accepted: seconds are required, and a "Z" or an offset is refused.
test.each([
  ["2026-05-01T10:00:00", true],
  ["2026-05-01T10:00", false],
  ["2026-05-01T10:00:00Z", false],
  ["2026-05-01T10:00:00+02:00", false],
])("a flight that departs at %s is read: %s", async (departure, isAccepted) => {
  // Everything except `departure` is fixed and valid, so the outcome depends on that value alone.
  const flight = {
    id: "flight-1",
    operatingCarrierId: "QV",
    operatingFlightNumber: "1504",
    originId: "FRA",
    destinationId: "PMI",
    departure,
    arrival: "2026-05-01T12:00:00",
    totalDuration: "PT2H",
    stopoverDuration: "PT0M",
    flightType: "NON_STOP" as const,
    deliverableSegments: [],
    undeliverableSegments: [],
  };
  // Turns success and failure into true and false, so one assertion serves all the rows.
  const isRead = load(createDelivery({ flights: [flight] })).then(
    () => true,
    () => false,
  );
  await expect(isRead).resolves.toBe(isAccepted);
});

test("a passenger takes part unless the service says otherwise, and unknown fields stay", async () => {
  // Takes `selected` out of the first passenger to show the default; the second passenger's false
  // must survive.
  const { selected: _, ...passenger } = createDeliveryPax(1, { loyalty: { tier: "gold" } });
  const body = { ...createDelivery(), pax: [passenger, createDeliveryPax(2, { selected: false })] };

  const { pax } = await load(body);

  expect(pax).toMatchObject([{ selected: true, loyalty: { tier: "gold" } }, { selected: false }]);
  const [request] = await sandbox.takeRequests();
  expect(request).toMatchObject({ query: {}, headers: { authorization: "Bearer guest-token" } });
});

// The first name of 40 characters would fail on reading, but a write doesn't declare names and
// lets it through. The id "1" is declared and too short, so that call fails.
test("a passenger is written whole; only what a write may change is checked", async () => {
  await sandbox.scriptAnswers({ path: PATH, body: createDeliveryPax() });
  const { selected: _, ...passenger } = createDeliveryPax(1, { firstName: "a".repeat(40) });

  await deliveryApi.modifyPax(passenger, { params });
  await expect(deliveryApi.modifyPax({ ...passenger, id: "1" }, { params })).rejects.toThrow("id");

  const requests = await sandbox.takeRequests();
  // Two calls but one request: the passenger with the bad id was refused before sending.
  expect(requests).toHaveLength(1);
  // `localeId`, `market` and `selected` weren't passed in; they come from the defaults in the
  // endpoint and the passenger schema.
  expect(requests[0]).toMatchObject({
    method: "PATCH",
    path: `/services/deliveries/delivery-1/pax/${passenger.id}`,
    query: { localeId: "en-US", market: "de" },
    body: { ...passenger, selected: true },
  });
});

// Mixed values such as "any" and 1 would fail a passenger schema, so their arrival shows that
// neither direction is checked.
test("several passengers go out and come back unchecked", async () => {
  const answer = { anything: [null] };
  await sandbox.scriptAnswers({ path: PATH, body: answer });

  await expect(deliveryApi.modifyPaxes(["any", 1], { params })).resolves.toEqual(answer);

  expect((await sandbox.takeRequests())[0]?.body).toEqual(["any", 1]);
});

test("nobody is checked in without a language for the answer", async () => {
  const items = [{ deliverableFlightItemId: "item-1" }];
  // The cast hides the missing member from the compiler, so that the check at run time is what
  // gets tested.
  const queries = {} as { localeId: string };
  await expect(deliveryApi.createAcceptances(items, { params, queries })).rejects.toThrow(
    "localeId",
  );
  // The refusal has to come before the request, because a request that got through could check
  // someone in.
  expect(await sandbox.takeRequests()).toEqual([]);
});
