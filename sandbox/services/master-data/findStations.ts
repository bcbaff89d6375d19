/*
 * Answers an airport search by filtering the stations of the network, sorting what is left and
 * cutting the list to the limit. The cut has to come last, or it would drop stations before the
 * nearest or the first by city are known. The route test is built once per search and then applied
 * to each station.
 */
import { HTTPException } from "hono/http-exception";
import type { z } from "zod";
import type { airportSearch } from "../../../src/services/backend/master-data/parameters";
import { measureDistance, type Station, stations } from "../../network";
import { findText, type TextLanguage } from "../../texts";
import { findRoute } from "../../timetable";
import { openJawGroups } from "./openJawGroups";

export type AirportSearch = z.output<z.ZodObject<typeof airportSearch>>;

/**
 * An airport matches itself even if it belongs to no group.
 */
const shareOpenJaw = (first: string, second: string) =>
  first === second ||
  openJawGroups.some((group) => group.includes(first) && group.includes(second));

/**
 * A missing or empty choice sets no condition; of several ids, one that fits is enough.
 */
const fitsAny = (chosen: string[] | undefined, fits: (id: string) => boolean) =>
  !chosen?.length || chosen.some(fits);

/** Whether a station fits what is already chosen next to it in the journey. */
const createRouteTest = (search: AirportSearch) => {
  const { originOrDestination } = search;
  if (search.journeyType && !originOrDestination) {
    throw new HTTPException(400, { message: "journeyType needs originOrDestination" });
  }
  // With previousDestinationIds LPA and destinationIds HAM, TFS passes if it has a route to HAM,
  // because it shares a group with LPA.
  if (originOrDestination === "ORIGIN") {
    return ({ id }: Station) =>
      fitsAny(search.destinationIds, (other) => findRoute(id, other) !== undefined) &&
      fitsAny(search.previousDestinationIds, (other) => shareOpenJaw(id, other));
  }
  // The mirror image: the candidate is now the end of the route, so it goes second into findRoute.
  if (originOrDestination === "DESTINATION") {
    return ({ id }: Station) =>
      fitsAny(search.originIds, (other) => findRoute(other, id) !== undefined) &&
      fitsAny(search.nextOriginIds, (other) => shareOpenJaw(id, other));
  }
  // Without a side, ids chosen in the search have no effect.
  return () => true;
};

const sortByCity = (found: Station[], language: TextLanguage) => {
  const cityOf = ({ id }: Station) => findText(language, `airportCities/${id}`);
  return found.toSorted((a, b) => cityOf(a).localeCompare(cityOf(b), language));
};

const findAround = (found: Station[], geoLocation: string, radius = Number.POSITIVE_INFINITY) => {
  // "51.3,9.5" becomes latitude 51.3 and longitude 9.5.
  const [latitude = 0, longitude = 0] = geoLocation.split(",").map(Number);
  return found
    .map((station) => ({ station, distance: measureDistance({ latitude, longitude }, station) }))
    .filter(({ distance }) => distance <= radius)
    .toSorted((a, b) => a.distance - b.distance)
    .map(({ station }) => station);
};

/** By city, or the nearest first when a position is given. */
export const findStations = (search: AirportSearch, language: TextLanguage) => {
  const { locationType, geoLocation, geoLocationRadius, limit } = search;
  const fitsRoute = createRouteTest(search);
  const found = stations
    .filter(fitsRoute)
    .filter((station) => !locationType || station.locationType === locationType);
  const sorted = geoLocation
    ? findAround(found, geoLocation, geoLocationRadius)
    : sortByCity(found, language);
  // Without a limit, slice returns the whole list.
  return sorted.slice(0, limit);
};
