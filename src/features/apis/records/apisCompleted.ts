import type { BookingDetails } from "@/features/bookings";

/** Whether the airline has passenger information of anybody on the booking. */
export const apisCompleted = (booking: BookingDetails | undefined): boolean =>
  (booking?.paxes ?? []).some((passenger) => passenger.apisCompleted);
