/*
 * Plays the master data endpoints on one router, first the lists and then the single records. A
 * handler takes the language from the request, builds its data from the texts, the network or
 * fixed tables, and returns it to playEndpoint. Single records are picked from the same sources as
 * the lists, so an id found in a list can also be asked for alone where such an endpoint exists.
 */
import { type Context, Hono } from "hono";
import { HTTPException } from "hono/http-exception";
import { masterdataEndpoints as endpoints } from "../../../src/services/backend/master-data/endpoints";
import { cmsKeyType } from "../../../src/services/backend/master-data/enumerations";
import type {
  AircraftType,
  Carrier,
  CmsKey,
  Locale,
} from "../../../src/services/backend/master-data/records";
import { stations } from "../../network";
import { playEndpoint } from "../../playEndpoint";
import { listTexts, type TextLanguage, toTextLanguage } from "../../texts";
import { listCountries } from "./countries";
import { describeAirport } from "./describeAirport";
import { findStations } from "./findStations";
import { listPaxTypes } from "./listPaxTypes";
import { agencies, compartments, currencies, tariffs } from "./products";
import { listRegions } from "./regions";
import { tourOperators } from "./tourOperators";

/** The app may rely on an answer for ten minutes, but nobody on the way keeps it. */
const allowUse = (c: Context) => c.header("Cache-Control", "no-store, max-age=600");

/** Requests without a locale get the language that the phone or browser asks for. */
const languageOf = (c: Context, { localeId }: { localeId?: string }) =>
  toTextLanguage(localeId ?? c.req.header("accept-language"));

/**
 * Throws instead of returning undefined, which ends the request with a 404 and lets callers use
 * the result without a check.
 */
const pick = <Item extends { id: string }>(items: Item[], id = "") => {
  const item = items.find((candidate) => candidate.id === id);
  if (!item) throw new HTTPException(404, { message: `There is no "${id}".` });
  return item;
};

const allFamilies = Object.values(cmsKeyType);

/**
 * Follows the order of the families asked for, and a family named twice yields its keys twice. The
 * default applies only when no list is given; an empty list yields no keys.
 */
const listCmsKeys = (
  language: TextLanguage,
  families: readonly cmsKeyType[] = allFamilies,
): CmsKey[] =>
  families.flatMap((family) =>
    listTexts(language, family).map(([id, name]) => ({
      name,
      cmsKeyType: family,
      cmsKey: `${family}/${id}`,
    })),
  );

/** These lists hold whatever the texts name. */
const listAircraftTypes = (): AircraftType[] =>
  listTexts("en", "aircraftTypes").map(([id]) => ({ id, cmsKey: `aircraftTypes/${id}` }));

const listCarriers = (language: TextLanguage): Carrier[] =>
  listTexts(language, "carriers").map(([id, name]) => ({ id, name, cmsKey: `carriers/${id}` }));

/**
 * Two locales share each language, so the language alone does not identify one.
 */
const locales: Locale[] = [
  { id: "en_GB", countryId: "GB", language: "en" },
  { id: "en_US", countryId: "US", language: "en" },
  { id: "de_DE", countryId: "DE", language: "de" },
  { id: "de_CH", countryId: "CH", language: "de" },
];

/**
 * Airports, countries, currencies and tour operators set the caching header through allowUse; the
 * other lists set none here.
 */
const addLists = (router: Hono) => {
  // The same queries serve twice: findStations reads the search from them, and describeAirport the
  // optional parts.
  playEndpoint(router, endpoints.getAirports, ({ queries }, c) => {
    // Worked out once, so that the cities are sorted in the language in which they are shown.
    const language = languageOf(c, queries);
    allowUse(c);
    return findStations(queries, language).map((station) =>
      describeAirport(station, language, queries),
    );
  });
  playEndpoint(router, endpoints.getCountries, ({ queries }, c) => {
    allowUse(c);
    return listCountries(languageOf(c, queries));
  });
  playEndpoint(router, endpoints.getCurrencies, (_, c) => {
    allowUse(c);
    return currencies;
  });
  playEndpoint(router, endpoints.getTourOperators, (_, c) => {
    allowUse(c);
    return tourOperators;
  });
  // Can be passed as it is because it takes no arguments: aircraft types carry ids and text keys
  // but no names, so the request's language does not matter.
  playEndpoint(router, endpoints.getAircraftTypes, listAircraftTypes);
  playEndpoint(router, endpoints.getCarriers, ({ queries }, c) =>
    listCarriers(languageOf(c, queries)),
  );
  playEndpoint(router, endpoints.getCmsKeys, ({ queries }, c) =>
    listCmsKeys(languageOf(c, queries), queries.cmsKeyTypes),
  );
  playEndpoint(router, endpoints.getCompartments, () => compartments);
  playEndpoint(router, endpoints.getLocales, () => locales);
  // The age limits depend on where the journey begins, hence the origins.
  playEndpoint(router, endpoints.getPaxTypes, ({ queries }) => listPaxTypes(queries.originIds));
  playEndpoint(router, endpoints.getRegions, ({ queries }, c) =>
    listRegions(languageOf(c, queries), queries.embed),
  );
  // Asking for the exclusive group is valid but finds nothing, in line with the agencies, whose
  // exclusiveTariffs are null.
  playEndpoint(router, endpoints.getTariffs, ({ queries }) =>
    queries.tariffGroupId === "EXCLUSIVE" ? [] : tariffs,
  );
};

const addSingleRecords = (router: Hono) => {
  playEndpoint(router, endpoints.getAgency, ({ params }) => pick(agencies, params.agencyId));
  playEndpoint(router, endpoints.getAircraftType, ({ params }) =>
    pick(listAircraftTypes(), params.aircraftTypeId),
  );
  // Picks the bare station first, so that only this one is described and an unknown id ends in a
  // 404 before any text is looked up.
  playEndpoint(router, endpoints.getAirport, ({ params, queries }, c) =>
    describeAirport(pick(stations, params.airportId), languageOf(c, queries), queries),
  );
  playEndpoint(router, endpoints.getCarrier, ({ params, queries }, c) =>
    pick(listCarriers(languageOf(c, queries)), params.carrierId),
  );
  playEndpoint(router, endpoints.getCountry, ({ params, queries }, c) =>
    pick(listCountries(languageOf(c, queries)), params.countryId),
  );
  // Hands embed on as the list does, so a single region can also come with its airports.
  playEndpoint(router, endpoints.getRegion, ({ params, queries }, c) =>
    pick(listRegions(languageOf(c, queries), queries.embed), params.regionId),
  );
};

/**
 * Needs no sandbox state: the answers depend only on the request and on data fixed in the modules.
 */
export const createMasterData = () => {
  const router = new Hono();
  addLists(router);
  addSingleRecords(router);
  return router;
};
