/*
 * Tests the manage-booking page with whole requests to a sandbox: choices that are saved, choices
 * that are refused, and the page for an unknown booking. openBooking creates a sandbox, picks a
 * trip by its name and returns helpers tied to that trip. The tests read a free seat from the
 * page's markup, post changes, and look for the result in the booking API and the check-in answer.
 */
import { createSandbox } from "../../../createSandbox";
import type { TripOffer } from "../../../trips/tripOffers";

const openBooking = async (name: string) => {
  const sandbox = createSandbox();
  const trips: TripOffer[] = await (await sandbox.request("/sandbox/trips")).json();
  const trip = trips.find((candidate) => candidate.name === name) as TripOffer;
  const { bookingCode: bookingNumber, lastName, departureDate } = trip;
  const outboundDate = departureDate.replaceAll("-", "");
  // The changes are spread last, so a test can falsify a single value of an otherwise right
  // address, such as the last name.
  const getPage = (changes = {}, market = "eu") =>
    `/website/${market}/manage-booking?${new URLSearchParams({ bookingNumber, lastName, outboundDate, ...changes })}`;
  return {
    // Without a body the options stay undefined and the request is a GET.
    request: (path: string, body?: object) =>
      sandbox.request(path, body && { method: "POST", body: JSON.stringify(body) }),
    getPage,
    change: (body: object) =>
      sandbox.request(getPage(), { method: "POST", body: JSON.stringify(body) }),
    // Returns one list of item details for each passenger of the first booking found.
    load: async () => {
      const query = { bookingReference: bookingNumber, lastName, departureDate, language: "en" };
      const path = `/api/booking/v0/bookings?${new URLSearchParams(query)}`;
      const { data } = await (await sandbox.request(path)).json();
      return data[0].paxes.map(({ itemDetails }: { itemDetails: object[] }) => itemDetails);
    },
  };
};

/** The first one in the map that nobody has. */
const findFreeSeat = (page: string) => /data-seat="(\w+)" aria-label="\w+" >/.exec(page)?.[1] ?? "";

test("what is chosen stands in the booking and, from the check-in on, in the passes", async () => {
  const { request, getPage, change, load } = await openBooking("family");
  // The pattern relies on the exact markup of the seat map: a free seat has nothing but a space
  // between its label and the closing bracket, where a taken one has "disabled".
  const seat = findFreeSeat(await (await request(getPage())).text());
  for (const choice of [{ seat }, { extra: "VGML" }, { extra: "SKIS" }]) {
    expect((await change({ flight: 0, place: 1, ...choice })).status).toBe(200);
  }
  const segmentRef = { segmentId: "I0J0S0" };
  const [first, second] = await load();
  // One entry of any kind, then the seat and the two extras in the order they were sent.
  expect(second).toEqual([
    expect.anything(),
    { paxItemDetailType: "Asr2PaxSegmentDetail", segmentRef, seat },
    expect.objectContaining({ segmentRef, ssrCode: "VGML", ssrText: "Vegan Meal" }),
    expect.objectContaining({ segmentRef, ssrCode: "SKIS", xbag: { maxWeight: 23, maxPieces: 1 } }),
  ]);
  // The first passenger, place 0, must not get what was chosen for place 1.
  expect(first).not.toContainEqual(expect.objectContaining({ ssrCode: "VGML" }));

  const address = `/website/eu/check-in?${new URLSearchParams({ id: "KXWQTB", surname: "Bergström" })}`;
  // Checks in place 1 alone; the pass has to carry the seat chosen before.
  const { checkinData } = await (await request(address, { passengers: [1] })).json();
  expect(checkinData[1].passes).toMatchObject([{ seat }]);
  // The seat asked for is free, so the refusal comes from the check-in that has just been done.
  expect(
    (
      await change({
        flight: 0,
        place: 1,
        seat: findFreeSeat(await (await request(getPage())).text()),
      })
    ).status,
  ).toBe(409);
});

test("a seat goes to one passenger only, and to nobody on a lap or a flight that has left", async () => {
  const { change, request, getPage } = await openBooking("family");
  const seat = findFreeSeat(await (await request(getPage())).text());
  expect((await change({ flight: 0, place: 0, seat })).status).toBe(200);
  // In turn: a seat just taken by place 0, a seat that can't be had, a passenger on a lap, and a
  // flight number beyond the trip's flights.
  const refused = [
    { flight: 0, place: 1, seat },
    { flight: 0, place: 1, seat: "99Z" },
    { flight: 0, place: 3, seat: "14A" },
    { flight: 7, place: 0, extra: "VGML" },
  ];
  for (const choice of refused) expect((await change(choice)).status).toBe(409);
  // A code that isn't on sale already fails the schema, hence 400 and not 409. This one is also
  // the name of a method that objects inherit, so a careless lookup by key would find it.
  expect((await change({ flight: 0, place: 0, extra: "toString" })).status).toBe(400);

  const flown = await openBooking("flown");
  // The code is on sale here, but the flight has left.
  expect((await flown.change({ flight: 0, place: 0, extra: "VGML" })).status).toBe(409);
});

test("an unknown booking is told in the language of the address", async () => {
  const { request, getPage } = await openBooking("one-way");
  const read = async (changes: object, market?: string) =>
    (await request(getPage(changes, market))).text();
  expect(await read({}, "de")).toContain("Meine Buchung");
  // Code and name are right; the wrong date alone makes the booking unknown.
  expect(await read({ outboundDate: "20200101" }, "de")).toContain("Buchung nicht gefunden");
  expect(await read({ lastName: "Nobody" }, "us")).toContain("Booking not found");
});
