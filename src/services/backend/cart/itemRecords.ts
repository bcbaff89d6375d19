/*
 * Zod schemas for the things a passenger buys, both as the cart service returns them and as a
 * client sends them. The stored kinds extend one base that requires `id` and `price`, while the
 * create and update kinds start from a smaller base without these two. Fields that belong to one
 * kind are optional, and the objects are loose, so a key that isn't declared passes unchecked
 * instead of being refused or dropped.
 */
import { z } from "zod";

import {
  EligibilityType,
  HaulClass,
  JourneyType,
  LayoutElementProperty,
  OciTariffId,
  PetType,
} from "./enumerations";
import {
  airportId,
  countryId,
  idText,
  money,
  productId,
  wordId,
  zonedDateTime,
} from "./fieldRules";

/** One thing that a passenger buys; `itemType` names its kind. */
export const cartPaxItem = z.looseObject({
  id: idText,
  itemType: wordId,
  productId,
  paxId: idText.optional(),
  price: z.string(),
});

/**
 * `uneligibilityReason` isn't tied to `allowed`: a refusal without a reason passes, and so does a
 * reason beside `allowed: true`.
 */
export const eligibility = z.looseObject({
  eligibilityType: z.enum(EligibilityType),
  allowed: z.boolean(),
  uneligibilityReason: z.string().optional(),
});

export const flightOfferSegment = z.looseObject({
  segmentId: z.string(),
  checkinRecordPaxSegmentId: z.string().optional(),
  eligibilities: z.array(eligibility).optional(),
  carrierId: z.string(),
  flightNumber: z.string(),
  compartmentId: z.string(),
  operatingCarrierId: z.string(),
  operatingFlightNumber: z.string(),
  ancillariesAvailable: z.boolean(),
  aircraftOwner: z.string(),
  haulClass: z.enum(HaulClass),
  containsMainLeg: z.boolean(),
  ociTariffId: z.enum(OciTariffId).optional(),
});

/**
 * A passenger's `items` are parsed with the base `cartPaxItem`, so these rules apply only where an
 * item is parsed with this schema itself. A `flightPosition` counts from 1, so 0 fails.
 */
export const cartFlightItem = cartPaxItem.extend({
  flightId: productId.optional(),
  checkInRecordFlightId: productId.optional(),
  destinationCountryId: countryId.optional(),
  originId: airportId.optional(),
  destinationId: airportId.optional(),
  journeyType: z.enum(JourneyType).optional(),
  flightPosition: z.int().min(1).optional(),
  departure: zonedDateTime.optional(),
  arrival: zonedDateTime.optional(),
  compartmentId: z.string().optional(),
  tariffId: z.string().optional(),
  segments: z.array(flightOfferSegment).optional(),
  netPrice: money.optional(),
});

/**
 * `flightId` is free text here, while a flight item holds it to the `productId` pattern. One value
 * in `properties` outside the enumeration fails the whole item.
 */
export const cartSeatMapItem = cartPaxItem.extend({
  rowId: z.int().optional(),
  columnId: z.string().optional(),
  code: z.string().optional(),
  flightId: z.string().optional(),
  flightSegmentId: z.string().optional(),
  compartmentId: z.string().optional(),
  cmsKey: z.string().optional(),
  isOciOffer: z.boolean().optional(),
  ociOfferId: z.string().optional(),
  properties: z.array(z.enum(LayoutElementProperty)).optional(),
  referenceProductId: z.string().optional(),
});

/**
 * The measures are text, and the unit is fixed: a record in any unit but "CM" is refused, not
 * converted.
 */
export const ancillaryItemDimensions = z.looseObject({
  width: z.string(),
  length: z.string(),
  depth: z.string(),
  unit: z.literal("CM"),
});

export const ancillaryItemWeight = z.looseObject({ weight: z.string(), unit: z.literal("KG") });

/**
 * Spread into the stored, the create and the update form of an ancillary, so a change here alters
 * what is read and what may be sent.
 */
const ancillaryFields = {
  quantity: z.int().optional(),
  dimensionsInfo: ancillaryItemDimensions.optional(),
  weightInfo: ancillaryItemWeight.optional(),
  petType: z.enum(PetType).optional(),
};

/**
 * Takes no hyphen and no empty text, but sets no upper length, unlike `wordId`.
 */
const ancillaryCode = z.string().regex(/^\w+$/);

export const cartAncillaryItem = cartPaxItem.extend({
  ancillaryCategoryCode: ancillaryCode.optional(),
  code: ancillaryCode.optional(),
  cmsKey: z.string().optional(),
  flightSegmentId: z.string().optional(),
  ...ancillaryFields,
});

export const createCartPaxItem = z.looseObject({ itemType: wordId, productId });

export const createCartFlightItem = createCartPaxItem.extend({
  checkinRecordPaxSegmentId: z.string().optional(),
});

export const createCartAncillaryItem = createCartPaxItem.extend(ancillaryFields);

/**
 * Only `productId` becomes optional. `{ itemType: "CartFlightItem" }` passes, but `{}` fails,
 * since even a small change has to name its kind.
 */
export const updateCartPaxItem = createCartPaxItem.partial({ productId: true });

export const updateCartAncillaryItem = updateCartPaxItem.extend(ancillaryFields);
