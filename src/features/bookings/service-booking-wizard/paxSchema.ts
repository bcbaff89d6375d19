/*
 * Defines a passenger's form, its empty start and the schema that turns it into a
 * ServiceBookingPassenger.
 */
import { z } from "zod";
import type { FormField } from "@/common/forms";
import type { ServiceBookingPassenger } from "../records/ServiceBooking";
import { PLEASE_ENTER } from "./validate";

/**
 * Keyed by the passenger type, so a field added there must be added to the initial value too.
 */
export type PaxForm = Record<keyof ServiceBookingPassenger, FormField<string>>;

export const initialPaxFormValue: PaxForm = {
  firstName: { value: "" },
  lastName: { value: "" },
  salutation: { value: "" },
  gender: { value: "" },
  title: { value: "" },
  middleName: { value: "" },
};

/**
 * Trimming comes before the length check, so a name of blanks only is refused.
 */
export const paxSchema: z.ZodType<ServiceBookingPassenger> = z.object({
  firstName: z.string().trim().min(1, PLEASE_ENTER),
  lastName: z.string().trim().min(1, PLEASE_ENTER),
  salutation: z.enum(["MR", "MRS", "CHD", "INF"], PLEASE_ENTER),
  /** Comes with the salutation. */
  gender: z.enum(["MALE", "FEMALE"], PLEASE_ENTER),
  title: z.string(),
  middleName: z.string().trim(),
});
