/** Paths of the booking and common service, appended to the configuration value "api_url". */
export const Api = {
  APIS_SUBMIT: "/api/apis/v0/submit",
  APIS_CONTACT: "/api/apis/v0/contact",
  BOOKINGS: "/api/booking/v0/bookings",
  BOOKINGS_BY_JWS: "/api/booking/v0/bookingsByJWS",
  CHECKIN_SUMMARIES: "/api/checkin/v0/summaries",
  HASHES: "/api/common/v0/hashes",
  TEXT_RESOURCES: "/api/common/v0/textResources",
  INBOX: "/api/notifications/v0/",
  SERVICE_BOOKING: "/api/serviceBooking/v0/",
} as const;
