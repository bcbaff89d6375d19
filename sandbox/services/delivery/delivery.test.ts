/*
 * Plays through check-in as the app sees it: find a trip, fill in what passengers owe, accept them
 * and read the delivery again. The trips are picked by name from the sandbox's own list, and their
 * data decide which case a test covers. Changes are checked by reloading, and some also through
 * the online check-in and website routes, which have to agree with the delivery service.
 */
import type { DeliveryPax } from "../../../src/services/backend/delivery/paxRecords";
import type { Delivery } from "../../../src/services/backend/delivery/records";
import { createSandbox } from "../../createSandbox";
import type { TripOffer } from "../../trips/tripOffers";

const credentials = { "X-API-KEY": "key", Authorization: "Bearer token" };

/**
 * All helpers returned by one call share one sandbox, so a test sees its own changes when it
 * reloads. Tests that call this again start from another sandbox.
 */
const connect = () => {
  const sandbox = createSandbox();
  // The body is left out when there is none, as a GET request must not have one.
  const call = (path: string, method = "GET", body?: unknown, headers = {}) =>
    sandbox.request(path, {
      method,
      headers: { "Content-Type": "application/json", ...headers },
      ...(body !== undefined && { body: JSON.stringify(body) }),
    });
  const callDelivery = (path: string, method?: string, body?: unknown) =>
    call(`/services/deliveries${path}`, method, body, credentials);
  // Takes code, name and date from the list of trips, so that tests needn't know them. Changes are
  // spread last and replace single values, for example to search with a wrong name. The bare
  // response is returned because some tests want its status.
  const search = async (name: string, changes: Record<string, string> = {}) => {
    const trips: TripOffer[] = await (await call("/sandbox/trips")).json();
    const trip = trips.find((candidate) => candidate.name === name);
    if (!trip) throw new Error(`no trip ${name}`);
    const { bookingCode: recordLocator, lastName: lastNames, departureDate } = trip;
    const wanted = { recordLocator, lastNames, departureDate, checkAcceptanceCriteria: "true" };
    return callDelivery(`?${new URLSearchParams({ ...wanted, ...changes })}`);
  };
  return {
    call,
    callDelivery,
    search,
    find: async (name: string): Promise<Delivery> => (await search(name)).json(),
    reload: async ({ id }: Delivery): Promise<Delivery> =>
      (await callDelivery(`/${id}?checkAcceptanceCriteria=true`)).json(),
    accept: (delivery: Delivery, items = delivery.items) =>
      callDelivery(
        `/${delivery.id}/acceptances?localeId=en-GB`,
        "POST",
        items.map(({ id }) => ({ deliverableFlightItemId: id })),
      ),
  };
};

const passport = { documentType: "PASSPORT", documentNumber: "C01X00T47" } as const;
const address = { objectType: "RegulatoryAddressTransit" } as const;
/**
 * Shortens each missing criterion to a string such as DOCUMENT/VISA. A passenger without a list,
 * or no passenger at all, owes nothing here.
 */
const listOwed = ({ missingAcceptanceCriteria = [] }: Partial<DeliveryPax> = {}) =>
  missingAcceptanceCriteria.map(
    ({ criteriaType, criteriaSubtype }) => `${criteriaType}/${criteriaSubtype}`,
  );

it("finds a trip by either code and gives it nobody without key and token", async () => {
  const { call, search } = connect();
  const delivery = await (await search("family")).json();
  // The trip's other code works as well, and in lower case.
  expect(await (await search("family", { recordLocator: "kxwqtb" })).json()).toEqual(delivery);
  expect((await search("family", { lastNames: "Nobody" })).status).toBe(404);
  expect((await search("family", { departureDate: "2020-01-01" })).status).toBe(404);
  expect((await search("tour-operator")).status).toBe(404);

  // With the key alone the answer is 401, with the token alone it is 403.
  const { Authorization, ...key } = credentials;
  const path = `/services/deliveries/${delivery.id}`;
  expect((await call(path, "GET", undefined, key)).status).toBe(401);
  expect((await call(path, "GET", undefined, { Authorization })).status).toBe(403);
});

it("offers only the flights whose check-in is open, to people who have chosen nothing yet", async () => {
  const { find } = connect();
  const { pax, items, flights, ...family } = await find("family");
  expect(family).toMatchObject({ doRedirect: true, messageCodes: [] });
  expect(flights).toMatchObject([{ originId: "FRA", destinationId: "PMI" }]);
  // One journey is open, so there is exactly one item for each passenger, in the passengers'
  // order.
  expect(items.map(({ paxId }) => paxId)).toEqual(pax.map(({ id }) => id));
  expect(pax.some((passenger) => "selected" in passenger)).toBe(false);
  expect(pax[3]).toMatchObject({ paxTypeId: "INFANT", accompanyingPaxId: pax[0]?.id });

  // Trips without an open flight are still found, but have no items and a code that tells why.
  expect(await find("web-check-in")).toMatchObject({ doRedirect: false });
  expect(await find("one-way")).toMatchObject({ messageCodes: ["ACCEPTANCE_NOT_OPEN"], items: [] });
  expect(await find("flown")).toMatchObject({ messageCodes: ["ACCEPTANCE_FINALISED"], items: [] });
});

it("asks for what is missing until it is given, and again when it is taken back", async () => {
  const { callDelivery, find, reload } = connect();
  const delivery = await find("united-states");
  const [first, second] = delivery.pax as [DeliveryPax, DeliveryPax];
  const owed = [
    "ADDRESS/DESTINATION",
    "EMERGENCYCONTACT/NO_SUBTYPE",
    "DOCUMENT/REDRESS_NUMBER",
    "DOCUMENT/PASSPORT",
    "DOCUMENT/VISA",
  ];
  // The others owe the address, the emergency contact and the passport, but neither redress number
  // nor visa. The fourth passenger owes nothing.
  const owedByOthers = [owed[0], owed[1], owed[3]];
  expect(delivery.pax.map(listOwed)).toEqual([owed, owed, owedByOthers, [], owedByOthers]);

  const path = `/${delivery.id}/pax`;
  // Declining to name an emergency contact settles that point just as naming one would.
  const given = { ...first, emergencyContact: { declined: true }, regulatoryDocuments: [passport] };
  const changed = await (await callDelivery(`${path}/${first.id}`, "PATCH", given)).json();
  expect(changed).toMatchObject({ firstName: "Lorenz", regulatoryDocuments: [passport] });
  // Contact and passport are gone from the list, which leaves address, redress number and visa in
  // their old order.
  expect(listOwed(changed)).toEqual([owed[0], owed[2], owed[4]]);

  // The first passenger is sent as before the change, without passport and contact. A patch
  // replaces these details, so both are owed again.
  const choice = [first, { ...second, selected: false }];
  const answer = await callDelivery(path, "PATCH", choice);
  expect((await answer.json()).map(listOwed)).toEqual([owed, owed]);
  // One unknown passenger has the whole list refused. The reload below proves that the first one's
  // new details weren't kept either.
  const stranger = { ...second, id: "0123456789abcdef" };
  expect((await callDelivery(path, "PATCH", [given, stranger])).status).toBe(404);
  expect((await callDelivery(path, "PATCH", { selected: true })).status).toBe(400);
  const pax = (await reload(delivery)).pax.slice(0, 2);
  // The first passenger was sent without a choice and counts as selected, the second was
  // deselected expressly.
  expect(pax).toMatchObject([{ selected: true }, { selected: false }]);
  expect(pax.map(listOwed)).toEqual([owed, owed]);
});

it("owes nothing where all is on file, until it is deleted", async () => {
  const { callDelivery, find } = connect();
  const { id, pax } = await find("documents-on-file");
  expect(pax.map(listOwed)).toEqual([[], []]);

  // Leaving details out of the patch deletes them. The address isn't among those left out, so it
  // isn't owed afterwards.
  const { regulatoryDocuments, emergencyContact, ...rest } = pax[0] as DeliveryPax;
  const answer = await callDelivery(`/${id}/pax/${rest.id}`, "PATCH", rest);
  expect(listOwed(await answer.json())).toEqual([
    "EMERGENCYCONTACT/NO_SUBTYPE",
    "DOCUMENT/REDRESS_NUMBER",
    "DOCUMENT/PASSPORT",
    "DOCUMENT/VISA",
  ]);
});

it("checks in whoever owes nothing mandatory, and every service tells it", async () => {
  const { accept, call, callDelivery, find, reload } = connect();
  const delivery = await find("united-states");
  const [first] = delivery.pax;
  const couple = delivery.items.slice(0, 2);
  // Contact, redress number and visa are still missing here, yet the passenger is accepted below:
  // only address and passport hold up the check-in.
  const given = { ...first, regulatoryAddress: address, regulatoryDocuments: [passport] };

  // A refusal is not an error of the request: each item is answered with its own state, and the
  // cause names the first thing that is missing.
  expect(await (await accept(delivery, couple)).json()).toMatchObject([
    { acceptanceState: "NOT_ACCEPTED", denialCause: "ADDRESS/DESTINATION is missing." },
    { acceptanceState: "NOT_ACCEPTED" },
  ]);
  // The code appears only after an attempt. It changes from all to some below, once one of the two
  // is in.
  expect((await reload(delivery)).messageCodes).toEqual(["NOT_ACCEPTED_ALL_PAX"]);

  await callDelivery(`/${delivery.id}/pax/${first?.id}`, "PATCH", given);
  await accept(delivery, couple);
  const { items, messageCodes } = await reload(delivery);
  expect(items.slice(0, 2)).toMatchObject([
    { acceptanceState: "ACCEPTED" },
    { acceptanceState: "NOT_ACCEPTED" },
  ]);
  expect(messageCodes).toEqual(["NOT_ACCEPTED_SOME_PAX"]);

  // The same seat has to turn up in the check-in status and on the boarding pass.
  const seat = items[0]?.deliverableSegments[0]?.seats?.[0]?.seatCode;
  const booking = { bookingReference: "XBFKVP", lastName: "Achterberg" };
  const status = await call(`/online-check-in/ocistatus?${new URLSearchParams(booking)}`);
  // Each passenger has two legs, and only the first one is open. The second passenger may check in
  // but hasn't done so.
  expect((await status.json()).data.passengers.slice(0, 2)).toMatchObject([
    { legs: [{ checkinAllowed: true, checkedIn: true, paxLegDetail: { seatCode: seat } }, {}] },
    { legs: [{ checkinAllowed: true, checkedIn: false }, {}] },
  ]);
  const passes = await call("/online-check-in/boardingPass/skarvoAppBoardingPassesData", "POST", {
    bookingReference: "XBFKVP",
    name: "Achterberg",
    departureDate: "",
  });
  const passengers = (await passes.json()).checkinData.slice(0, 2);
  expect(passengers).toMatchObject([{ passes: [{ seat }] }, { passes: [] }]);

  const [item] = delivery.items;
  // J1P0 is the first passenger on the second journey, whose check-in isn't open. The delivery
  // lists no such item, so the id is made up by hand, and the answer is a conflict.
  const closed = { ...item, id: "J1P0" } as (typeof delivery.items)[number];
  expect((await accept(delivery, [closed])).status).toBe(409);
});

it("refuses those who have to see the staff, and names a partner's flight with its own code", async () => {
  const { accept, call, find, reload } = connect();
  const connection = await find("one-refused");
  // The refusal is known only once somebody tries: before that, the delivery gives no hint.
  expect(connection.messageCodes).toEqual([]);
  expect(await (await accept(connection)).json()).toMatchObject([
    { acceptanceState: "ACCEPTED" },
    { acceptanceState: "NOT_ACCEPTED", denialCause: expect.stringContaining("travel document") },
  ]);
  const { messageCodes, flights } = await reload(connection);
  // The second code is about the partner's flight at the end of the journey. It needs somebody who
  // is checked in, so it is missing when all are refused.
  expect(messageCodes).toEqual(["NOT_ACCEPTED_SOME_PAX", "NOT_ACCEPTED_DEFEEDER"]);
  // The partner's flight is listed apart from the own one and carries the partner's booking code.
  expect(flights).toMatchObject([
    {
      deliverableSegments: [{ airlineRecordLocator: "SDGVXR" }],
      undeliverableSegments: [{ carrierId: "OS", airlineRecordLocator: "7KQ2MD" }],
    },
  ]);

  const refused = await find("all-refused");
  await accept(refused);
  expect((await reload(refused)).messageCodes).toEqual(["NOT_ACCEPTED_ALL_PAX"]);
  const website = "/website/eu/check-in?surname=Diallo&id=YLHCBW";
  // The website names passengers by their place in the booking and refuses the same person, with a
  // text instead of a code.
  const answer = await call(website, "POST", { passengers: [0] });
  expect([answer.status, await answer.text()]).toEqual([
    422,
    "Please come to the check-in desk: Amara Diallo",
  ]);
});

it("has closed a check-in that the booking still offers", async () => {
  const { call, find } = connect();
  // The two services disagree on purpose in this trip: the delivery is closed while the status
  // still allows check-in.
  expect(await find("closed")).toMatchObject({ messageCodes: ["ACCEPTANCE_CLOSED"], items: [] });
  const status = await call("/online-check-in/ocistatus?bookingReference=RMPZJQ&lastName=Haddad");
  expect((await status.json()).data.passengers).toMatchObject([
    { legs: [{ checkinAllowed: true }] },
  ]);
});

it("asks one of the family for countries, and knows how to reach nobody", async () => {
  const { pax } = await connect().find("family");
  // Only the second passenger owes anything, namely nationality and country of residence.
  expect(pax.map(listOwed)).toEqual([
    [],
    ["NATIONALITY/NO_SUBTYPE", "COUNTRYOFRESIDENCE/NO_SUBTYPE"],
    [],
    [],
  ]);
  expect(pax.some(({ contactEmailAddress }) => contactEmailAddress)).toBe(false);
});
