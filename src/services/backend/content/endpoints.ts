/*
 * Lists the content system's endpoints as data: method, path, headers, queries, and the shapes of
 * answers and errors. defineEndpoints takes the table, and optimizelyApiClient is made from it, so
 * each key becomes the name of a method that callers use. Renaming a key therefore breaks its
 * callers, while changing a path doesn't. A part such as ":bundle" in a path is filled from the
 * call's params. Entries without a response, such as the token and monitor endpoints, declare no
 * shape for their answer.
 */
import { z } from "zod";

import { defineEndpoints } from "../typed-client/defineEndpoints";
import {
  Skarvo_Cms_Features_Blocks_CompartmentItems_Models_AvailableTariffsModel,
  Skarvo_Cms_Features_Blocks_CompartmentItems_Models_ZoneInformationList,
} from "./carriageRecords";
import { Skarvo_Cms_Features_Blocks_Faq_FaqCategoryGrouping } from "./faqRecords";
import {
  Microsoft_AspNetCore_Mvc_ProblemDetails,
  nestedBundle,
  Skarvo_Cms_Features_Localization_Models_LocalizationBundle,
  Skarvo_Cms_Features_Localization_Models_LocalizationItem,
  Skarvo_Core_Models_InvalidRequestMessage,
} from "./localizationRecords";
import { Skarvo_Cms_Shared_Models_TabularData_TabularDataModel } from "./tableRecords";
import {
  Skarvo_Cms_Features_Blocks_FlightOffer_Models_FlightOfferTeaserItemModel,
  Skarvo_Cms_Features_Models_Messages,
  Skarvo_Cms_Features_TopDestinations_Models_TopDestinationList,
  Skarvo_Cms_Shared_Models_GroupedImageDataModel,
} from "./teaserRecords";

/**
 * The language header for endpoints whose content depends on it; a caller may leave it out. The
 * flight offer teaser doesn't use this constant, because its language falls back to "en-US"
 * instead of staying unset.
 */
const localized = { "Accept-Language": z.string().optional() };
/**
 * Stays undefined when the caller gives nothing, in contrast to the constant below.
 */
const optionalText = z.string().optional();
/**
 * A missing value becomes "" when the schema is applied, while null is refused. The market is
 * declared this way for the tariff items and both FAQ endpoints, but is optional for the flight
 * offers, so the two constants can't be swapped without changing what those queries mean.
 */
const textOrNothing = z.string().default("");
/**
 * Serves the resource list, the resource lookup and the severity levels, so a change here affects
 * all three.
 */
const texts = z.array(z.string());
/**
 * Used alone for the market names, and once more as the inner level of the content languages,
 * whose answer is a record of such records.
 */
const textsByName = z.record(z.string(), z.string());

/**
 * The part that GET and HEAD on a bundle have in common. Both entries spread it, so they share the
 * same header, query and error definitions, and an edit here changes both. The format defaults to
 * "jsl10n" and is sent even if the caller names none. GET adds a response that is either nested
 * groups of texts or a flat list of items, so a reader has to tell an object from an array. With
 * "as const" the path keeps its literal type, including the ":bundle" part, instead of widening to
 * string.
 */
const bundle = {
  path: "/api/localization/bundles/:bundle",
  headers: localized,
  queries: { format: z.string().default("jsl10n") },
  errors: { 404: Microsoft_AspNetCore_Mvc_ProblemDetails },
} as const;

/** The app asks for the bundle, the available tariffs and the top destinations. */
export const optimizelyEndpoints = defineEndpoints({
  getApilocalizationbundlesBundle: {
    ...bundle,
    method: "get",
    response: z.union([
      nestedBundle,
      z.array(Skarvo_Cms_Features_Localization_Models_LocalizationItem),
    ]),
  },
  headApilocalizationbundlesBundle: { ...bundle, method: "head" },
  getApicarriageavailableTariffs: {
    method: "get",
    path: "/api/carriage/available-tariffs",
    headers: localized,
    response: Skarvo_Cms_Features_Blocks_CompartmentItems_Models_AvailableTariffsModel,
  },
  getApitopdestinations: {
    method: "get",
    path: "/api/topdestinations",
    headers: localized,
    response: Skarvo_Cms_Features_TopDestinations_Models_TopDestinationList,
  },
  getApicarriagecompartmentTariffItems: {
    method: "get",
    path: "/api/carriage/compartment-tariff-items",
    headers: localized,
    queries: { blockId: optionalText, market: textOrNothing },
    response: Skarvo_Cms_Shared_Models_TabularData_TabularDataModel,
  },
  getApicarriagesalesZones: {
    method: "get",
    path: "/api/carriage/sales-zones",
    headers: localized,
    response: Skarvo_Cms_Features_Blocks_CompartmentItems_Models_ZoneInformationList,
  },
  postApiskarvoconnecttoken: { method: "post", path: "/api/skarvo/connect/token" },
  getApifaqData: {
    method: "get",
    path: "/api/faq-data",
    headers: localized,
    queries: {
      capacity: z.int().optional(),
      category: textOrNothing,
      market: textOrNothing,
    },
    response: z.string(),
  },
  getApifaqDatafromBlock: {
    method: "get",
    path: "/api/faq-data/from-block",
    headers: localized,
    queries: { blockId: optionalText, market: textOrNothing },
    response: z.array(Skarvo_Cms_Features_Blocks_Faq_FaqCategoryGrouping),
  },
  getApiflightOfferTeaseroffers: {
    method: "get",
    path: "/api/flight-offer-teaser/offers",
    headers: { "Accept-Language": z.string().default("en-US") },
    queries: { blockId: optionalText, market: optionalText },
    response: z.array(Skarvo_Cms_Features_Blocks_FlightOffer_Models_FlightOfferTeaserItemModel),
  },
  getApiimageimageDataCmsKey: {
    method: "get",
    path: "/api/image/image-data/:cmsKey",
    headers: localized,
    response: z.array(Skarvo_Cms_Shared_Models_GroupedImageDataModel),
  },
  getApilocalizationbundles: {
    method: "get",
    path: "/api/localization/bundles",
    response: z.array(Skarvo_Cms_Features_Localization_Models_LocalizationBundle),
  },
  getApilocalizationcontentLanguages: {
    method: "get",
    path: "/api/localization/content-languages",
    queries: { languageCode: optionalText },
    response: z.record(z.string(), textsByName),
  },
  getApilocalizationjsl10nTranslationKey: {
    method: "get",
    path: "/api/localization/jsl10n/:translationKey",
    headers: localized,
    response: z.string(),
    errors: { 404: Skarvo_Core_Models_InvalidRequestMessage },
  },
  getApilocalizationlistTranslationKey: {
    method: "get",
    path: "/api/localization/list/:translationKey",
    headers: localized,
    response: z.array(Skarvo_Cms_Features_Localization_Models_LocalizationItem),
  },
  getApilocalizationmarketNames: {
    method: "get",
    path: "/api/localization/market-names",
    response: textsByName,
  },
  getApilocalizationresourceList: {
    method: "get",
    path: "/api/localization/resource-list",
    response: texts,
  },
  getApilocalizationresourceLookup: {
    method: "get",
    path: "/api/localization/resource-lookup",
    queries: { query: optionalText },
    response: texts,
  },
  getApilocalizationtranslateTranslationKey: {
    method: "get",
    path: "/api/localization/translate/:translationKey",
    headers: localized,
    response: Skarvo_Cms_Features_Localization_Models_LocalizationItem,
    errors: { 404: Skarvo_Core_Models_InvalidRequestMessage },
  },
  getApimessages: {
    method: "get",
    path: "/api/messages",
    headers: localized,
    queries: { severity: textOrNothing },
    response: Skarvo_Cms_Features_Models_Messages,
  },
  getApimessagesseverityLevels: {
    method: "get",
    path: "/api/messages/severity-levels",
    response: texts,
  },
  getEpiservermonitor: { method: "get", path: "/episerver/monitor" },
});
