/*
 * Turns a station of the network into the airport record that the master data endpoints send.
 * Names come from the texts in the language asked for. Optional parts are worked out only when
 * embed or fields name them, and are otherwise absent rather than null.
 */
import type { Airport } from "../../../src/services/backend/master-data/records";
import { measureDistance, type Station, stations } from "../../network";
import { findText, type TextLanguage } from "../../texts";
import { describeCountry } from "./countries";
import { openJawGroups } from "./openJawGroups";

export interface AirportDetails {
  embed?: readonly string[];
  fields?: readonly string[];
}

const NEARBY_KILOMETRES = 150;

/**
 * Leaves out the station itself, whose distance of zero would always fit.
 */
const listNearby = (station: Station) =>
  stations
    .filter(({ id }) => id !== station.id)
    .filter((other) => measureDistance(station, other) <= NEARBY_KILOMETRES)
    .map(({ id }) => id);

/**
 * Unlike the nearby list, this one includes the station's own id: MAH gives PMI, IBZ and MAH,
 * while an id in no group gives itself alone. The group is the shared array, so callers must not
 * change it.
 */
const listOpenJaw = ({ id }: Station) => openJawGroups.find((group) => group.includes(id)) ?? [id];

/** The city and the name of a station, with the parts that the request asks for. */
export const describeAirport = (
  station: Station,
  language: TextLanguage,
  { embed = [], fields = [] }: AirportDetails,
): Airport => {
  const { id, country, timezone, latitude, longitude, locationType } = station;
  const cmsKey = `airports/${id}`;
  const cityCmsKey = `airportCities/${id}`;
  return {
    id,
    name: findText(language, cmsKey),
    city: findText(language, cityCmsKey),
    cmsKey,
    cityCmsKey,
    locationType,
    ...(embed.includes("country") && { country: describeCountry(country, language) }),
    ...(embed.includes("nearbyAirports") && { nearbyAirports: listNearby(station) }),
    ...(embed.includes("openJawAirports") && { openJawAirports: listOpenJaw(station) }),
    ...(fields.includes("geoLocation") && { geoLocation: { latitude, longitude } }),
    ...(fields.includes("timeZoneId") && { timeZoneId: timezone }),
  };
};
