/*
 * Lists the read requests for reference data as a table, in which an entry ties a path to the
 * schemas of its parameters, its answer and its failures by status. Query schemas come from the
 * parameters module and answer schemas from the record modules, and `masterdataApi` is built from
 * the finished table. A list is the element's schema wrapped in `z.array`, so one bad element
 * fails the whole answer. Where an entry has `params`, a pattern limits what may fill the
 * placeholder in its path.
 */
import { z } from "zod";

import { basicError } from "../errorRecords";
import { defineEndpoints } from "../typed-client/defineEndpoints";
import { agency } from "./agency";
import { cmsKeyType, RegionEmbedded, TariffGroupId } from "./enumerations";
import { airportDetails, airportSearch, localized } from "./parameters";
import {
  aircraftType,
  airport,
  carrier,
  cmsKey,
  compartment,
  country,
  currency,
  locale,
  paxType,
  region,
  tariff,
  tourOperator,
} from "./records";

/**
 * The body depends on the status: a 400 carries a list of errors, the others a single one. Two
 * entries declare shorter sets instead of this one: getLocales leaves out 502 and 504, and
 * getCompartments leaves out 400 and 403 as well.
 */
const errors = {
  400: z.array(basicError),
  401: basicError,
  403: basicError,
  500: basicError,
  502: basicError,
  503: basicError,
  504: basicError,
};
/**
 * The spread makes a copy, so the 404 doesn't leak into `errors`. Requests for a single record by
 * its id use this set, and so do the lists of passenger types and tariffs.
 */
const errorsWithNotFound = { ...errors, 404: basicError };

/**
 * Shared by getRegions and getRegion, so that the list and the single record take the same
 * options. `embed` is a list even though just one value exists so far: ["airports"] and an empty
 * list pass, the bare string "airports" fails.
 */
const regionDetails = { ...localized, embed: z.array(z.enum(RegionEmbedded)).optional() };

/** The app asks for airports, countries, currencies and tour operators. */
export const masterdataEndpoints = defineEndpoints({
  getAirports: {
    method: "get",
    path: "/airports",
    queries: airportSearch,
    response: z.array(airport),
    errors,
  },
  getCountries: {
    method: "get",
    path: "/countries",
    queries: localized,
    response: z.array(country),
    errors,
  },
  getCurrencies: { method: "get", path: "/currencies", response: z.array(currency), errors },
  getTourOperators: {
    method: "get",
    path: "/tourOperators",
    response: z.array(tourOperator),
    errors,
  },
  getAgency: {
    method: "get",
    path: "/agencies/:agencyId",
    response: agency,
    errors: errorsWithNotFound,
  },
  getAircraftTypes: {
    method: "get",
    path: "/aircraftTypes",
    response: z.array(aircraftType),
    errors,
  },
  getAircraftType: {
    method: "get",
    path: "/aircraftTypes/:aircraftTypeId",
    params: { aircraftTypeId: z.string().regex(/^[A-Z0-9]{3}$/) },
    response: aircraftType,
    errors: errorsWithNotFound,
  },
  getAirport: {
    method: "get",
    path: "/airports/:airportId",
    params: { airportId: z.string().regex(/^[A-Z]{3}$/) },
    queries: airportDetails,
    response: airport,
    errors: errorsWithNotFound,
  },
  getCarriers: {
    method: "get",
    path: "/carriers",
    queries: localized,
    response: z.array(carrier),
    errors,
  },
  getCarrier: {
    method: "get",
    path: "/carriers/:carrierId",
    params: { carrierId: z.string().regex(/^[A-Z\d]{2,3}$/) },
    queries: localized,
    response: carrier,
    errors: errorsWithNotFound,
  },
  getCmsKeys: {
    method: "get",
    path: "/cmsKeys",
    queries: { ...localized, cmsKeyTypes: z.array(z.enum(cmsKeyType)).optional() },
    response: z.array(cmsKey),
    errors,
  },
  getCompartments: {
    method: "get",
    path: "/compartments",
    response: z.array(compartment),
    errors: { 401: basicError, 500: basicError, 503: basicError },
  },
  getCountry: {
    method: "get",
    path: "/countries/:countryId",
    params: { countryId: z.string().regex(/^[A-Z]{2}$/) },
    queries: localized,
    response: country,
    errors: errorsWithNotFound,
  },
  getLocales: {
    method: "get",
    path: "/locales",
    response: z.array(locale),
    errors: {
      400: z.array(basicError),
      401: basicError,
      403: basicError,
      500: basicError,
      503: basicError,
    },
  },
  getPaxTypes: {
    method: "get",
    path: "/paxTypes",
    queries: { originIds: z.array(z.string()) },
    response: z.array(paxType),
    errors: errorsWithNotFound,
  },
  getRegions: {
    method: "get",
    path: "/regions",
    queries: regionDetails,
    response: z.array(region),
    errors,
  },
  getRegion: {
    method: "get",
    path: "/regions/:regionId",
    params: { regionId: z.string().regex(/^[A-Z0-9]{3}$/) },
    queries: regionDetails,
    response: region,
    errors: errorsWithNotFound,
  },
  getTariffs: {
    method: "get",
    path: "/tariffs",
    queries: { tariffGroupId: z.enum(TariffGroupId).optional(), agencyId: z.string().optional() },
    response: z.array(tariff),
    errors: errorsWithNotFound,
  },
});
