import { z } from "zod";

/** Where the airline keeps its reservations. */
export const BackendSystem = z.enum(["TORVEX", "ALTEA"]).enum;

export const BookingState = z.enum(["OK", "OPTION", "CANCELLED"]).enum;

export const PaymentStatus = z.enum(["OPEN", "PAID"]).enum;
