import type { BookingLeg } from "@/features/bookings";

const PELORA = "QP";

/** Lowest and highest, both included. */
export type FlightNumberRange = readonly [lowest: number, highest: number];

type FlightIdentity = Partial<
  Pick<BookingLeg, "carrier" | "flightNumber" | "operatingCarrier" | "operatingFlightNumber">
>;

/** Numbers with a suffix letter are in no range. */
const isInRange = (
  flightNumber: BookingLeg["flightNumber"],
  [lowest, highest]: FlightNumberRange,
) => {
  const digits = flightNumber?.trim();
  if (!digits || /\D/.test(digits)) return false;
  return lowest <= Number(digits) && Number(digits) <= highest;
};

/** Whether the sister airline checks the passengers of this flight in. */
export const isFlightMatchingPeloraCriteria = (
  { carrier, flightNumber, operatingCarrier, operatingFlightNumber }: FlightIdentity,
  flightNumbers: FlightNumberRange,
  operatingFlightNumbers: FlightNumberRange,
): boolean =>
  isInRange(flightNumber, flightNumbers) ||
  isInRange(operatingFlightNumber, operatingFlightNumbers) ||
  carrier === PELORA ||
  operatingCarrier === PELORA;
