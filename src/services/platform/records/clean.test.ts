import { clean } from "./clean";

test("hides what belongs to a person, a booking or a door, at every depth", () => {
  const record = {
    functionName: "bookings/fetchBooking",
    bookingReference: "VUVOZ8",
    departureDate: "2030-05-01",
    booking_haul: "MEDIUM",
    booking_flight_type: "DIRECT",
    access_token: "abc",
    link: "https://user:word@skarvo.example/de/book?lastName=Smith&id=1#top",
    pax: [{ id: "P1", firstName: "Ada", hasPassport: true, documents: [{ number: 123456 }] }],
    response: { anything: "the service answered" },
    body: "Dear Ada",
    failure: { httpStatus: 404, responseCode: "RT_1001", message: "No booking for Ada Smith" },
    passes: [{ id: "2200000000001_QV12_VUVOZ8_ada_li", seat: "12A" }],
  };

  expect(clean(record)).toEqual({
    functionName: "bookings/fetchBooking",
    bookingReference: "***",
    departureDate: "2030-05-01",
    booking_haul: "MEDIUM",
    booking_flight_type: "DIRECT",
    access_token: "***",
    link: "https://skarvo.example/de/book",
    pax: [{ id: "P1", firstName: "***", hasPassport: true, documents: "***" }],
    response: "***",
    body: "***",
    failure: { httpStatus: 404, responseCode: "RT_1001", message: "***" },
    passes: [{ id: "***", seat: "12A" }],
  });
});

test.each([
  ["Booking XKQPLM of ada@mail.example not found", "Booking *** of *** not found"],
  ["to ada@mail.example,bo@mail.example", "to ***"],
  ["'pat.o'neill@mail.example' is unknown", "'***' is unknown"],
  ["one of 'ada@mail.example','bo@mail.example'", "one of '***'"],
  ["ticket 1234567890123, passport C01X00T47", "ticket ***, passport ***"],
  ["key 3f2b8c1e-9d4a-4c55-8f10-aa12bb34cc56-door", "key ***"],
  ["Authorization: Bearer abc.def-ghi", "Authorization: Bearer ***"],
  ["token eyJhbGciOi.eyJzdWIi.c2ln expired", "token *** expired"],
  ["GET /api/bookings?bookingCode=abc&x=1 failed", "GET /api/bookings failed"],
  ["skarvo://addBooking?bookingRef=abc&lastName=O'Neill", "skarvo://addBooking"],
  ['note, [{"lastName":"Smith","leg":1}]', 'note, [{"lastName":"***","leg":1}]'],
  ['"{\\"surname\\":\\"Smith', '"{\\"surname\\":\\"***'],
])("cleans the text %s", (text, expected) => {
  expect(clean(text)).toBe(expected);
});

test.each(["a", "a-", "a'", "'", "\\"])("a long text of %j keeps nobody waiting", (part) => {
  const start = performance.now();
  clean(part.repeat(10_000));
  expect(performance.now() - start).toBeLessThan(50);
});

test.each([
  "QV2184 of 2030-05-01 is late",
  "routes:booking-detail>flight-details",
  "service code RT_1001",
  "at View (index.js:12:345678)",
  "Installation 3f2b8c1e-9d4a-4c55-8f10-aa12bb34cc56",
])("leaves the text %s as it is", (text) => {
  expect(clean(text)).toBe(text);
});

test("keeps status, method, path and service code of a failed request", () => {
  const error = Object.assign(new Error("failed"), {
    isAxiosError: true,
    config: {
      method: "get",
      url: "https://api.skarvo.example/deliveries/VUVOZ8/pax/smith1?lastName=Smith",
      headers: { "X-API-KEY": "key" },
    },
    response: { status: 404, data: { code: "RT_1001", message: "No booking of Smith" } },
  });

  expect(clean([error])).toEqual([
    { status: 404, method: "GET", path: "/deliveries/***/pax/***", serviceCode: "RT_1001" },
  ]);
});

test("survives values that can't be written or read", () => {
  const cyclic: Record<string, unknown> = { step: 1, total: 5n, orderId: 7n };
  cyclic.self = [cyclic];
  const { proxy, revoke } = Proxy.revocable({}, {});
  revoke();

  expect(clean(cyclic)).toEqual({ step: 1, total: "5", orderId: "7", self: ["…"] });
  expect(clean(proxy)).toBe("unreadable value");
});
