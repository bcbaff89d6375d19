/*
 * Defines the boarding pass that the delivery service returns, together with the small records
 * nested in it. The endpoint for passes wraps this schema in an array, so one pass with a bad
 * member makes the whole list fail. Optional members may be left out but not sent as null.
 * Undeclared members survive parsing because the objects are loose.
 */
import { z } from "zod";

import { CompartmentId } from "../master-data/enumerations";
import { Gender, HaulClass, PaxTypeId, StaffTravelStatus, Tariff } from "./enumerations";
import { carrierCode, localDateTime } from "./fieldRules";

/**
 * Kept as a string of one to five digits, so leading zeros survive: "0042" stays "0042". A number
 * with its carrier in front, such as "QV1504", fails.
 */
const flightNumber = z.string().regex(/^\d{1,5}$/);
/**
 * Takes exactly three capital letters: "FRA" passes, "fra" and "FRAX" fail.
 */
const airportCode = z.string().regex(/^[A-Z]{3}$/);

/**
 * A pass must carry the list of these, though the list may be empty; within an entry, `text` may
 * be missing and `code` may not.
 */
const boardingPassHandlingInformation = z.looseObject({
  code: z.string(),
  text: z.string().optional(),
});
export type BoardingPassHandlingInformation = z.infer<typeof boardingPassHandlingInformation>;

/**
 * Both members are open strings, so a new kind of advice parses without a change here.
 */
const boardingPassContentAdvice = z.looseObject({
  adviceType: z.string(),
  adviceValue: z.string(),
});
export type BoardingPassContentAdvice = z.infer<typeof boardingPassContentAdvice>;

/**
 * Names the lounge even where `accessAllowed` is false, so the presence of an entry doesn't mean
 * that the passenger may enter.
 */
const boardingPassLounge = z.looseObject({ accessAllowed: z.boolean(), loungeName: z.string() });
export type BoardingPassLounge = z.infer<typeof boardingPassLounge>;

/** The delivery service's own form of a pass; the passes that the app keeps come from elsewhere. */
export const boardingPass = z.looseObject({
  id: z.string(),
  paxId: z.string(),
  deliverableSegmentId: z.string().optional(),
  deliverableSegmentItemId: z.string(),
  recordLocator: z.string(),

  firstName: z.string(),
  lastName: z.string(),
  paxTypeId: z.enum(PaxTypeId),
  gender: z.enum(Gender),
  staffTravelStatus: z.enum(StaffTravelStatus),

  carrierId: carrierCode.optional(),
  operatingCarrierId: carrierCode,
  flightNumber: flightNumber.optional(),
  operatingFlightNumber: flightNumber,
  carrierName: z.string().optional(),
  operatingCarrierName: z.string(),
  subsidiaryCarrierName: z.string().optional(),

  originId: airportCode,
  destinationId: airportCode,
  originAirportName: z.string(),
  originCityName: z.string(),
  destinationAirportName: z.string(),
  destinationCityName: z.string(),

  departure: localDateTime,
  arrival: localDateTime,
  latestBagDropOff: localDateTime,
  recommendedAirportArrival: localDateTime,
  boarding: localDateTime,

  compartment: z.string(),
  compartmentId: z.enum(CompartmentId),
  compartmentCode: z.string(),
  bookingClass: z.string(),
  tariff: z.enum(Tariff),
  haulClass: z.enum(HaulClass).optional(),

  ticketNumber: z.string(),
  ticketCouponStatus: z.int(),

  priority: z.boolean(),
  tsaPreCheck: z.boolean(),
  standBy: z.boolean(),
  otherAirlineDefeederFollows: z.boolean().optional(),

  seatNumber: z.string(),
  extraSeatNumber: z.string().optional(),
  overheadBin: z.string().optional(),
  cabinBaggage: z.string().optional(),

  securityNumber: z.string(),
  selecteeStatus: z.string(),

  departureTerminal: z.string(),
  arrivalTerminal: z.string().optional(),
  departureGate: z.string().optional(),
  boardingGroup: z.string(),

  segmentIndex: z.int().optional(),
  segmentsTotal: z.int(),

  aircraft: z.string(),
  aircraftOwner: z.string().optional(),

  barcodeQr: z.string(),
  barcodePdf417: z.string(),
  barcodeRaw: z.string().optional(),

  handlingInformation: z.array(boardingPassHandlingInformation),
  contentAdvices: z.array(boardingPassContentAdvice),
  lounges: z.array(boardingPassLounge),

  appleWalletUrl: z.string(),
  googleWalletUrl: z.string(),
});
/**
 * Inferred from the schema, so a change to a rule above changes this type too; the pattern rules
 * show up here as plain `string`.
 */
export type BoardingPass = z.infer<typeof boardingPass>;
