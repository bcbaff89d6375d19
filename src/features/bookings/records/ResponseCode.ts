/**
 * Lists the codes with which loading a booking can end and groups those that mean there is no
 * booking to show. The second group is built from the first, so a cancellation code added there
 * counts in both.
 */
export const ResponseCode = {
  Ok: "200",
  BadRequest: "BAD_REQUEST",
  MessageTableNotFound: "404",
  BookingNotFound: "RT_1001",
  BookingCancelled: "RT_1003",
  SalesChannelNotSupported: "RT_1004",
  BookingTypeCodeNotAllowed: "RT_1005",
  GroupBookingNotAllowed: "RT_1006",
  BookingPaxSsrCodeNotAllowed: "RT_1007",
  BookingPaxPricingFlightCurrencyNotAllowed: "RT_1008",
  PaxFlightSegmentStatusNoneConfirmed: "RT_1009",
  CodeshareNotAllowed: "RT_1010",
  BookingInconsistent: "RT_1012",
  ServiceUnavailable: "RT_1013",
  InternalError: "INTERNAL_ERROR",
  /** The app's own refusals. */
  RetrieveFailed: "RETRIEVE_BOOKING_FAILED",
} as const;

/**
 * Typed as plain strings so that any code of the server can be looked up with `includes`.
 */
export const cancellationCodes: string[] = [
  ResponseCode.BookingCancelled,
  ResponseCode.PaxFlightSegmentStatusNoneConfirmed,
];

/** The service is sure that there is no such booking, or no longer. */
export const codesOfNoBooking: string[] = [ResponseCode.BookingNotFound, ...cancellationCodes];
