/*
 * Checks which facts about a failed request are kept, and which results then count as a load
 * error.
 */
import { AxiosError, type AxiosResponse } from "axios";
import { isBookingLoadError, toBookingLoadError } from "./BookingLoadError";

/**
 * Called without a response, it stands for a request that got no answer.
 */
const httpError = (response?: Partial<AxiosResponse>) =>
  new AxiosError("failed", undefined, undefined, null, response as AxiosResponse);

// A gateway's page gives only its status. From the envelope, code and message are kept and `data`
// is dropped; its empty message doesn't stop it from being a load error.
test.each([
  ["no answer", httpError(), {}, false],
  ["a gateway's page", httpError({ status: 502, data: "<h1>" }), { httpStatus: 502 }, false],
  [
    "the service's envelope",
    httpError({ status: 409, data: { code: "RT_1003", message: "", data: [] } }),
    { httpStatus: 409, responseCode: "RT_1003", message: "" },
    true,
  ],
  ["a load error", { responseCode: "x", message: "y" }, { responseCode: "x", message: "y" }, true],
])("a failure with %s says what is known", (_, error, expected, isLoadError) => {
  expect(toBookingLoadError(error)).toEqual(expected);
  expect(isBookingLoadError(toBookingLoadError(error))).toBe(isLoadError);
});

test("a fault of the app itself is thrown on", () => {
  const fault = new TypeError("undefined is not a function");
  expect(() => toBookingLoadError(fault)).toThrow(fault);
  // A code alone isn't enough: `message` has to be there too, even if empty.
  expect(isBookingLoadError({ responseCode: "RT_1003" })).toBe(false);
});
