/*
 * Describes teaser content: destination lists, images, flight offers and messages. Text and lists
 * may be missing or null, while numbers, dates and nested images may be missing but not null.
 */
import { z } from "zod";

import { listOf, text } from "./optionalValues";

/**
 * Needs a zone: "2026-05-01T10:00:00Z" and "2026-05-01T10:00:00+02:00" pass, but
 * "2026-05-01T10:00:00" fails.
 */
const dateTime = z.iso.datetime({ offset: true });

export const Skarvo_Cms_Features_TopDestinations_Models_TopDestinationModel = z.looseObject({
  headline: text,
  subline: text,
  airportCode: text,
  imageLink: text,
  description: text,
  detailPage: text,
  sortOrder: z.int().optional(),
});

/**
 * `count` isn't compared with the length of `items`, which may itself be null.
 */
export const Skarvo_Cms_Features_TopDestinations_Models_TopDestinationList = z.looseObject({
  items: listOf(Skarvo_Cms_Features_TopDestinations_Models_TopDestinationModel),
  count: z.int().optional(),
});

export const Skarvo_Cms_Shared_Models_ImageDataModel = z.looseObject({
  url: text,
  alt: text,
  caption: text,
});

export const Skarvo_Cms_Shared_Models_GroupedImageDataModel = z.looseObject({
  groupName: text,
  image: Skarvo_Cms_Shared_Models_ImageDataModel.optional(),
});

/**
 * `price: null` fails the whole teaser, whereas `currency: null` passes, because `text` allows
 * null and `optional()` doesn't.
 */
export const Skarvo_Cms_Features_Blocks_FlightOffer_Models_FlightOfferTeaserItemModel =
  z.looseObject({
    id: text,
    flightId: text,
    originId: text,
    origin: text,
    destinationId: text,
    destination: text,
    destinationCountryId: text,
    price: z.number().optional(),
    previousPrice: z.number().optional(),
    currency: text,
    departureDate: dateTime.optional(),
    arrivalDate: dateTime.optional(),
    compartmentId: text,
    ctaLink: text,
    image: Skarvo_Cms_Shared_Models_ImageDataModel.optional(),
  });

export const Skarvo_Cms_Features_Models_Message = z.looseObject({
  headline: text,
  summary: text,
  link: text,
  severity: text,
  dataLink: text,
});

export const Skarvo_Cms_Features_Models_Messages = z.looseObject({
  items: listOf(Skarvo_Cms_Features_Models_Message),
  count: z.int().optional(),
});
