/*
 * Describes the calls of the flight-offer service as data: a GET path, rules for the queries, the
 * record that the answer must match and the bodies of error answers. `flightOfferApi` hands this
 * table to `createBackendService` and gets one function per entry under the same name. Queries are
 * checked and their defaults filled in before a request goes out, so a value that breaks a rule
 * never reaches the service. The answer is then checked against `response`, and one bad record
 * refuses all of it. Rules that several endpoints share stand first, and a change to one reaches
 * each query that uses it.
 */
import { z } from "zod";

import { FlightType, JourneyType, PaxTypeId } from "../master-data/enumerations";
import { defineEndpoints } from "../typed-client/defineEndpoints";
import {
  CheapestFlightOfferAggregationType,
  FlightOfferOptionalFields,
  FlightOfferTeasersAggregationType,
  FlightVacancyAggregationType,
  FlightVacancyOptionalFields,
  FlightVacancySortingType,
} from "./enumerations";
import { errors, errorsWithNotFound } from "./errors";
import { flightPosition, limit, offset } from "./fieldRules";
import {
  ancillaryCategoryAvailability,
  ancillaryOffer,
  flightProductDetail,
  seatMapOffer,
} from "./productRecords";
import { departureDate, flightOffer, flightVacancy } from "./vacancyRecords";

/**
 * Takes any string, so the form of a date or price given this way, as in `departureFrom` or
 * `maxPrice`, isn't checked before it is sent.
 */
const text = z.string().optional();
/**
 * A list goes out as one value joined by commas. An empty list passes the rule but is left out of
 * the request, just as if it had not been given.
 */
const texts = z.array(z.string()).optional();
/**
 * Required where it is used as it stands; `getCheapestFlightOffers` loosens it with `optional()`.
 */
const journeyType = z.enum(JourneyType);
/**
 * Callers that name no agency still send this one. `getFlightVacancies` uses the plain `text` rule
 * for its own `agencyId` instead, so there nothing is sent unless the caller gives it.
 */
const agencyId = z.string().default("46897");
/**
 * Shared by the list and the single vacancy. Parts not asked for here can be missing from the
 * answer, which is why their fields in `flightVacancy` are optional.
 */
const vacancyFields = z.array(z.enum(FlightVacancyOptionalFields)).optional();
/**
 * Shorter than the list for vacancies: it has no parts about the price, and `flightOffer`, the
 * record of these answers, declares none either.
 */
const offerFields = z.array(z.enum(FlightOfferOptionalFields)).optional();

/** The app asks for vacancies and departure dates. */
export const flightOfferEndpoints = defineEndpoints({
  /**
   * By `flightId` alone, or by at most 25 airports and days: up to 100 days when aggregated by day,
   * otherwise up to 7 of one route and a single one of several.
   */
  getFlightVacancies: {
    method: "get",
    path: "/flightVacancies",
    queries: {
      flightId: text,
      aggregationType: z.enum(FlightVacancyAggregationType).optional(),
      originIds: texts,
      destinationIds: texts,
      departureFrom: text,
      departureTo: text,
      flightType: z.enum(FlightType).optional(),
      journeyType,
      flightPosition,
      carrierIds: texts,
      compartmentIds: texts,
      tariffIds: texts,
      agencyId: text,
      paxTypes: z.array(z.enum(PaxTypeId)).default([PaxTypeId.ADULT]),
      minSeats: z.int().min(0),
      maxPrice: text,
      currencyId: text,
      fields: vacancyFields,
      offset,
      sort: z.enum(FlightVacancySortingType).optional(),
      limit,
    },
    response: z.array(flightVacancy),
    errors,
  },
  getDepartureDates: {
    method: "get",
    path: "/departureDates",
    queries: {
      originIds: z.array(z.string()),
      destinationIds: z.array(z.string()),
      journeyType,
      flightPosition,
      carrierIds: texts,
    },
    response: z.array(departureDate),
    errors,
  },
  getFlightVacancy: {
    method: "get",
    path: "/flightVacancies/:flightVacancyId",
    queries: { fields: vacancyFields },
    response: flightVacancy,
    errors: errorsWithNotFound,
  },
  /** Outbound flights only. "ROUTE" needs origins or destinations, "MONTH" both. */
  getCheapestFlightOffers: {
    method: "get",
    path: "/cheapestFlightOffers",
    queries: {
      aggregationType: z.enum(CheapestFlightOfferAggregationType),
      originIds: texts,
      destinationIds: texts,
      compartmentId: text,
      departureFrom: text,
      departureTo: text,
      journeyType: journeyType.optional(),
      flightPosition,
      currencyId: text,
      fields: offerFields,
      offset,
      limit,
    },
    response: z.array(flightOffer),
    errors,
  },
  /** The first request only starts the search: it is answered 202 until the same request finds it done. */
  getFlightOfferTeasers: {
    method: "get",
    path: "/flightOfferTeasers",
    queries: {
      aggregationType: z.enum(FlightOfferTeasersAggregationType),
      originIds: z.array(z.string()),
      destinationIds: z.array(z.string()),
      compartmentId: text,
      tariffIds: texts,
      carrierIds: texts,
      departureFrom: z.string(),
      departureTo: text,
      journeyType,
      flightPosition,
      currencyId: text,
      maxPrice: text,
      fields: offerFields,
      offset,
      limit,
    },
    response: z.array(flightOffer),
    errors,
  },
  getFlightProductDetails: {
    method: "get",
    path: "/flightProductDetails",
    queries: {
      flightId: z.string(),
      compartmentIds: texts,
      tariffIds: texts,
      bookingDate: text,
      journeyType,
      flightPosition,
      agencyId,
      currencyId: text,
    },
    response: z.array(flightProductDetail),
    errors,
  },
  getAncillaryCategoryAvailabilities: {
    method: "get",
    path: "/ancillaryCategoryAvailabilities",
    queries: { flightVacancyIds: texts, agencyId, flightVacancyId: text },
    response: z.array(ancillaryCategoryAvailability),
    errors,
  },
  getAncillaryOffers: {
    method: "get",
    path: "/ancillaryOffers",
    queries: {
      ancillaryCategoryCode: z.string(),
      flightVacancyIds: texts,
      agencyId,
      flightVacancyId: text,
    },
    response: z.array(ancillaryOffer),
    errors,
  },
  getAncillaryOffer: {
    method: "get",
    path: "/ancillaryOffers/:ancillaryOfferId",
    response: ancillaryOffer,
    errors: errorsWithNotFound,
  },
  getSeatMapOffer: {
    method: "get",
    path: "/seatMapOffers/:seatMapOfferId",
    response: seatMapOffer,
    errors: errorsWithNotFound,
  },
});
