import { generateBoardingPassId } from "./generateBoardingPassId";

const passenger = { bookingReference: "ABC123", firstName: "FIRST", lastName: "LAST" };

test.each([
  [passenger, { eTicket: "123", flight: "QV12" }, "123_QV12_ABC123_first_last"],
  [{ ...passenger, firstName: "First" }, { flight: "QV12" }, "_QV12_ABC123_first_last"],
  [{ ...passenger, bookingReference: null }, { eTicket: null }, "___first_last"],
  [{ ...passenger, bookingReference: "abc123" }, { eTicket: "1" }, "1__abc123_first_last"],
])("ignores the case of names only and keeps the place of missing parts (%#)", (of, pass, id) => {
  expect(generateBoardingPassId(of, pass)).toBe(id);
});

test("fails for a passenger without a name", () => {
  const nameless = { bookingReference: "ABC123", firstName: "FIRST" } as typeof passenger;
  expect(() => generateBoardingPassId(nameless, { flight: "QV12" })).toThrow();
});
