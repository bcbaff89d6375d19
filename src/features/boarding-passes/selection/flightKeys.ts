import type { BookingLeg } from "@/features/bookings";
import { getFlightName, getPassDate } from "@/features/bookings/shared";
import type { PassData } from "../BoardingPassStorePassenger";

/** Equal for all passes of one flight on one day, and for that flight in a booking. */
export const getPassKey = ({ flight, departureDate }: Partial<PassData>): string =>
  `${flight ?? ""} ${departureDate ?? ""}`;

export const getFlightKey = (
  flight: Parameters<typeof getFlightName>[0] & Pick<BookingLeg, "departure">,
): string =>
  getPassKey({ flight: getFlightName(flight), departureDate: getPassDate(flight.departure) });
