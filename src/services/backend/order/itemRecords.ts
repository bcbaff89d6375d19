/*
 * Adds to the order's common item record what is particular to ancillaries, flights and seats. The
 * three kinds extend `orderItem`, so they inherit its required `objectType` and its tolerance of
 * undeclared members. Everything added is optional: an item with nothing but `objectType` passes,
 * yet a member that is present must fit its rule.
 */
import { z } from "zod";

import { LayoutElementProperty, PetType } from "../cart/enumerations";
import { airportId, countryId, productId, zonedDateTime } from "../cart/fieldRules";
import * as cartItems from "../cart/itemRecords";
import { orderItem } from "./records";

const text = z.string().optional();

/**
 * `partial` returns a new schema whose members may be absent; the cart's own schema stays as
 * strict as it was.
 */
export const ancillaryItemDimensions = cartItems.ancillaryItemDimensions.partial();

export const ancillaryItemWeight = cartItems.ancillaryItemWeight.partial();

/** Holds less than the cart's record of this name. */
export const flightOfferSegment = z.looseObject({
  segmentId: z.string(),
  carrierId: z.string(),
  flightNumber: z.string(),
  compartmentId: text,
  operatingCarrierId: text,
  operatingFlightNumber: text,
  ancillariesAvailable: z.boolean().optional(),
});

export const orderAncillaryItem = orderItem.extend({
  ancillaryCategoryCode: text,
  code: text,
  cmsKey: text,
  flightSegmentId: text,
  quantity: z.int().optional(),
  dimensionsInfo: ancillaryItemDimensions.optional(),
  weightInfo: ancillaryItemWeight.optional(),
  petType: z.enum(PetType).optional(),
});

/**
 * An empty `segments` list passes, but a segment without its id, carrier or flight number fails
 * the item.
 */
export const orderFlightItem = orderItem.extend({
  flightId: productId.optional(),
  destinationCountryId: countryId.optional(),
  originId: airportId.optional(),
  destinationId: airportId.optional(),
  departure: zonedDateTime.optional(),
  arrival: zonedDateTime.optional(),
  compartmentId: text,
  tariffId: text,
  segments: z.array(flightOfferSegment).optional(),
});

/**
 * The row is a whole number and the column a string: 12 and "A" pass, "12" as a row fails.
 */
export const orderSeatMapItem = orderItem.extend({
  rowId: z.int().optional(),
  columnId: text,
  code: text,
  flightId: text,
  flightSegmentId: text,
  compartmentId: text,
  cmsKey: text,
  properties: z.array(z.enum(LayoutElementProperty)).optional(),
});
