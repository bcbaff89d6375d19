/*
 * Lists the calls of the delivery service with their paths, queries, bodies, answers and errors.
 * `createBackendService` turns the list into the api and its hooks. A search or an id yields a
 * delivery, whose ids fill the paths of the passenger, item and acceptance calls. Creating a PDF
 * yields a `fileToken`, which the call that fetches the PDF takes in its path.
 */
import { z } from "zod";

import { basicError, detailedError } from "../errorRecords";
import { defineEndpoints } from "../typed-client/defineEndpoints";
import { boardingPass } from "./boardingPass";
import { BarcodeType } from "./enumerations";
import { deliverableFlightItem } from "./itemRecords";
import { deliveryPax, updateDeliveryPax } from "./paxRecords";
import {
  boardingPassPdfCreateResponse,
  delivery,
  deliveryAcceptanceCreate,
  deliveryAcceptanceView,
  deliveryConfig,
  nameMatchQuery,
  nameMatchResult,
} from "./records";

/**
 * Status 400 carries a list of errors, while the other statuses carry a single one, so a handler
 * can't treat them alike.
 */
const failures = { 400: z.array(basicError), 404: basicError, 500: basicError, 503: basicError };
/**
 * Kept apart from `failures` because fetching the generated PDF declares no 401 or 403.
 */
const refusals = { 401: basicError, 403: basicError };
/**
 * Kept apart because the configuration call declares no 409. A conflict also has its own, detailed
 * record.
 */
const conflict = { 409: detailedError };
/**
 * The spreads have no status in common, so their order doesn't matter; a status added to two of
 * them would take the later record.
 */
const errors = { ...failures, ...refusals, ...conflict };

/**
 * The default applies when the caller leaves the market out, so a write without queries still goes
 * out with "de".
 */
const market = z.string().default("de");
/**
 * Suits calls that can do without a chosen language. `createAcceptances` and
 * `generateBoardingPassPdf` declare `localeId` without a default instead, so a caller that forgets
 * it gets an error and not an answer in "en-US".
 */
const localized = { localeId: z.string().default("en-US"), market };
/**
 * A caller that wants the criteria checked has to ask for it with true; leaving the query out
 * means false.
 */
const checkAcceptanceCriteria = z.boolean().default(false);

/** The app searches and loads deliveries, changes passengers and creates acceptances. */
export const deliveryEndpoints = defineEndpoints({
  generateBoardingPassPdf: {
    method: "post",
    path: "/boardingPassPdf",
    queries: {
      deliveryId: z.string(),
      bookingReference: z.string(),
      deliverableFlightItemIds: z.string().optional(),
      localeId: z.string(),
      market,
    },
    response: boardingPassPdfCreateResponse,
    errors,
  },
  getGeneratedBoardingPassPdf: {
    method: "get",
    path: "/boardingPassPdf/:fileToken",
    errors: { ...failures, ...conflict },
  },
  /** Found by booking code or by ticket numbers. */
  getDeliveries: {
    method: "get",
    path: "/deliveries",
    queries: {
      recordLocator: z.string().optional(),
      ticketNumbers: z.string().optional(),
      lastNames: z.string(),
      departureDate: z.string(),
      checkAcceptanceCriteria,
    },
    response: delivery,
    errors,
  },
  getDeliveryById: {
    method: "get",
    path: "/deliveries/:deliveryId",
    queries: { checkAcceptanceCriteria },
    response: delivery,
    errors,
  },
  createAcceptances: {
    method: "post",
    path: "/deliveries/:deliveryId/acceptances",
    queries: { localeId: z.string(), market },
    body: z.array(deliveryAcceptanceCreate),
    response: z.array(deliveryAcceptanceView),
    errors,
  },
  patchFlightItem: {
    method: "patch",
    path: "/deliveries/:deliveryId/items/:deliveryFlightItemId",
    body: z.array(deliverableFlightItem),
    response: z.array(delivery),
    errors,
  },
  getBoardingPasses: {
    method: "get",
    path: "/deliveries/:deliveryId/items/:deliveryFlightItemId/boardingPasses",
    queries: {
      barcodeType: z.enum(BarcodeType),
      recipientEmailAddress: z.string().optional(),
      ...localized,
      virtual: z.boolean().optional(),
    },
    response: z.array(boardingPass),
    errors,
  },
  /** The service takes and gives a list of passengers, but promises no form. */
  modifyPaxes: {
    method: "patch",
    path: "/deliveries/:deliveryId/pax",
    queries: localized,
    body: z.unknown(),
    response: z.unknown(),
    errors,
  },
  getPaxById: {
    method: "get",
    path: "/deliveries/:deliveryId/pax/:paxId",
    response: deliveryPax,
    errors,
  },
  modifyPax: {
    method: "patch",
    path: "/deliveries/:deliveryId/pax/:paxId",
    queries: localized,
    body: updateDeliveryPax,
    response: deliveryPax,
    errors,
  },
  nameMatch: {
    method: "post",
    path: "/deliveries/:deliveryId/pax/:paxId/nameMatch",
    body: nameMatchQuery,
    response: nameMatchResult,
    errors,
  },
  getConfiguration: {
    method: "get",
    path: "/deliveryConfiguration",
    response: deliveryConfig,
    errors: { ...failures, ...refusals },
  },
});
