/*
 * Serves the app's texts, the products' names, the top destinations and their pictures. The
 * language comes from the Accept-Language header of each request, and texts are looked up by
 * content key. The destinations are handed in, so the same routes can promote different places.
 */
import { Hono } from "hono";
import { HTTPException } from "hono/http-exception";
import { optimizelyEndpoints as endpoints } from "../../../src/services/backend/content/endpoints";
import { hostsFor, servicePaths } from "../../addresses";
import { playEndpoint } from "../../playEndpoint";
import { findText, servedTexts, type TextLanguage, toTextLanguage } from "../../texts";
import { compartments, tariffs } from "../master-data/products";
import { createPictures } from "../pictures";
import type { Destinations } from "./topDestinations";

/** The bundle's sections and parts have names of their own, which mean nothing to the app. */
const toBundle = (language: TextLanguage) => ({ MOBILE: { texts: servedTexts[language] } });

/**
 * The name is already in the language asked for, while cmsKey and apiKey stay the same in every
 * language.
 */
const describeProducts = (products: { id: string; cmsKey: string }[], language: TextLanguage) =>
  products.map(({ id, cmsKey }) => ({ name: findText(language, cmsKey), cmsKey, apiKey: id }));

/**
 * The order of the object's keys becomes the order of the teasers, counted from 1: PMI as the
 * first key gets sortOrder 1 and the picture pmi.jpg.
 */
const listTopDestinations = (
  destinations: Destinations,
  language: TextLanguage,
  pictures: string,
) =>
  Object.entries(destinations).map(([airportCode, sublines], index) => ({
    headline: findText(language, `airportCities/${airportCode}`),
    subline: sublines[language],
    airportCode,
    imageLink: `${pictures}/${airportCode.toLowerCase()}.jpg`,
    sortOrder: index + 1,
  }));

export const createContent = (destinations: Destinations) => {
  const router = new Hono().route("/pictures", createPictures());
  playEndpoint(router, endpoints.getApilocalizationbundlesBundle, ({ params }, c) => {
    if (params.bundle !== "MOBILE") throw new HTTPException(404, { message: "No such bundle." });
    return toBundle(toTextLanguage(c.req.header("accept-language")));
  });
  playEndpoint(router, endpoints.getApicarriageavailableTariffs, (_, c) => {
    const language = toTextLanguage(c.req.header("accept-language"));
    return {
      tariffs: describeProducts(tariffs, language),
      compartments: describeProducts(compartments, language),
    };
  });
  playEndpoint(router, endpoints.getApitopdestinations, (_, c) => {
    const language = toTextLanguage(c.req.header("accept-language"));
    // The links are absolute and built on the host that belongs to the request's URL. They lead to
    // the path of the regular content service, whichever destinations are listed.
    const pictures = `${hostsFor(c.req.url).outside}${servicePaths.content}/pictures`;
    const items = listTopDestinations(destinations, language, pictures);
    return { items, count: items.length };
  });
  return router;
};
