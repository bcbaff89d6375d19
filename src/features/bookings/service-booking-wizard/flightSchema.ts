/*
 * Defines the form of one flight leg, its empty start and the schema that validate checks it
 * against.
 */
import { z } from "zod";
import { dateOnlyToDateObjectAtDeviceLocalMidnight } from "@/common/dates";
import type { FormField } from "@/common/forms";
import { isRecord } from "@/common/isRecord";
import type { ServiceBookingFlight } from "../records/ServiceBooking";
import { PLEASE_ENTER } from "./validate";

export interface LegForm {
  originAirportCode: FormField<string>;
  destinationAirportCode: FormField<string>;
  flight: FormField<ServiceBookingFlight>;
  date: FormField<string>;
}

export const initialLegSelectionFormValues: LegForm = {
  originAirportCode: { value: "" },
  destinationAirportCode: { value: "" },
  flight: {},
  date: {},
};

/**
 * The message is given twice so that a missing value and an empty one read the same.
 */
const required = z.string(PLEASE_ENTER).min(1, PLEASE_ENTER);

/**
 * Today is refused once its midnight has passed; tomorrow is accepted.
 */
const isInFuture = (date: string) => dateOnlyToDateObjectAtDeviceLocalMidnight(date) >= new Date();

/**
 * The flight is only checked to be a record, not for its fields.
 */
export const flightSchema = z.object({
  originAirportCode: required,
  destinationAirportCode: required,
  flight: z.custom<ServiceBookingFlight>(isRecord, PLEASE_ENTER),
  date: required.refine(isInFuture, "validation:regex.date"),
});
