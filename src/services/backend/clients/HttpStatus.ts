/** The statuses that callers compare against; 483 to 485 are the booking service's own. */
export enum HttpStatus {
  Ok = 200,
  BadRequest = 400,
  NotFound = 404,
  Conflict = 409,
  CustomBookingNotAccessible = 483,
  CustomBookingNotFound = 484,
  CustomBookingInconsistent = 485,
  ServiceUnavailable = 503,
}
