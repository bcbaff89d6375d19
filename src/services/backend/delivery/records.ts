/*
 * Puts the delivery together from its passengers, items and flights, and defines the small records
 * for acceptances, name matching, PDFs and configuration. The three lists of a delivery sit side
 * by side and refer to each other by id, as an item does with `paxId`. Those references aren't
 * checked, so a lookup may find nothing. A member that breaks a rule in any of the lists makes the
 * whole delivery fail.
 */
import { z } from "zod";

import { AcceptanceState, MessageCode } from "./enumerations";
import { flight } from "./flightRecords";
import { deliverableFlightItem } from "./itemRecords";
import { deliveryPax } from "./paxRecords";

/**
 * A booking as the check-in service sees it. Members that aren't declared stay in every record and
 * go back to the service with the passengers. `doRedirect` lets the app's own check-in run.
 */
export const delivery = z.looseObject({
  id: z.string(),
  doRedirect: z.boolean().optional(),
  messageCodes: z.array(z.enum(MessageCode)),
  pax: z.array(deliveryPax),
  items: z.array(deliverableFlightItem),
  flights: z.array(flight),
});
export type Delivery = z.infer<typeof delivery>;

/**
 * Names the item of a passenger on a flight, not the passenger, so two passengers on one flight
 * need two entries.
 */
export const deliveryAcceptanceCreate = z.looseObject({ deliverableFlightItemId: z.string() });
export type DeliveryAcceptanceCreate = z.infer<typeof deliveryAcceptanceCreate>;

/**
 * Carries the state for each item, so a successful answer can still contain "NOT_ACCEPTED";
 * `denialCause` may be missing even then.
 */
export const deliveryAcceptanceView = z.looseObject({
  id: z.string().optional(),
  deliverableFlightItemId: z.string(),
  paxId: z.string(),
  acceptanceState: z.enum(AcceptanceState),
  emailStatus: z.int().optional(),
  denialCause: z.string().optional(),
});
export type DeliveryAcceptanceView = z.infer<typeof deliveryAcceptanceView>;

/**
 * Both names are optional, so an empty query passes the check here.
 */
export const nameMatchQuery = z.looseObject({
  passportFirstName: z.string().optional(),
  passportLastName: z.string().optional(),
});
export type NameMatchQuery = z.infer<typeof nameMatchQuery>;

/**
 * `matchResult` may be missing, which is not the same as false; a reader has to tell the two
 * apart.
 */
export const nameMatchResult = z.looseObject({
  pnrFirstName: z.string().optional(),
  pnrLastName: z.string().optional(),
  passportFirstName: z.string().optional(),
  passportLastName: z.string().optional(),
  matchResult: z.boolean().optional(),
});
export type NameMatchResult = z.infer<typeof nameMatchResult>;

/**
 * The token goes into the path of `getGeneratedBoardingPassPdf`; the PDF itself isn't in this
 * answer.
 */
export const boardingPassPdfCreateResponse = z.looseObject({ fileToken: z.string() });
export type BoardingPassPdfCreateResponse = z.infer<typeof boardingPassPdfCreateResponse>;

/**
 * Has a direction: a pair from FRA to PMI says nothing about the way back.
 */
const deliveryConfigODPair = z.looseObject({ origin: z.string(), destination: z.string() });
export type DeliveryConfigODPair = z.infer<typeof deliveryConfigODPair>;

/**
 * Any name is accepted as a toggle, but its value must be a boolean, so "true" as text fails. An
 * unlisted toggle reads as undefined.
 */
export const deliveryConfig = z.looseObject({
  featureToggles: z.record(z.string(), z.boolean()),
  idCardODPairs: z.array(deliveryConfigODPair).optional(),
});
export type DeliveryConfig = z.infer<typeof deliveryConfig>;

/** One entry of the service's configuration. No endpoint tells it alone. */
export interface DeliveryConfiguration {
  configurationType: "FEATURE_TOGGLE" | "ORIGIN_DESTINATION_LIST";
  key:
    | "TRAVEL_DOCUMENT_SCAN_ENABLED"
    | "ADDITIONAL_DOCUMENT_SCAN_ENABLED"
    | "SEAT_MAP_ENABLED"
    | "ID_CARD_OD_PAIRS";
}
/**
 * This and the next name are aliases of one interface, so the compiler treats them as
 * interchangeable.
 */
export type DeliveryFeatureConfiguration = DeliveryConfiguration;
export type DeliveryODListConfiguration = DeliveryConfiguration;
