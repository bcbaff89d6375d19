import type { BookingPax } from "@/features/bookings";

type ApisFlags = Pick<
  BookingPax,
  "apisCompleted" | "isDocs" | "isDocsComplete" | "isDoca" | "isDocaComplete"
>;

/** Whether a flight asks for the passenger's passport data or address and doesn't have them yet. */
export const owesPassengerInformation = (flags: ApisFlags): boolean =>
  !flags.apisCompleted &&
  Boolean((flags.isDocs && !flags.isDocsComplete) || (flags.isDoca && !flags.isDocaComplete));
