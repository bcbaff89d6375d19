/*
 * Invents a fixed daily timetable for two neighbouring stations. It first decides which end is
 * home and which is away; carrier, times, duration and flight number all follow from that pair, so
 * the same stations give the same flights on every call.
 */
import { bases, HUB, measureDistance, type Station, stations } from "../network";
import type { FlightPlan } from "../trips/scheduleJourney";

type TimeOfDay = `${number}:${number}`;

/** A flight that leaves at the same time on every day of its route. */
export type Schedule = Pick<FlightPlan, "flight" | "operatedBy" | "minutes" | "aircraft"> & {
  at: TimeOfDay;
};

/**
 * No list may have more than six times, since each takes two of a route's twelve numbers.
 */
const departures = {
  toTheHub: ["07:05", "12:40", "16:15", "20:30"],
  toPalma: ["05:10", "06:20", "09:50", "13:10", "15:45", "19:30"],
  withinTheArea: ["06:20", "15:45"],
  toOtherAreas: ["11:10", "17:25"],
} satisfies Record<string, TimeOfDay[]>;

/** Who brings passengers to the hub where the airline itself doesn't fly. */
const partners: Record<string, string> = {
  AMS: "KL",
  CPH: "SK",
  LHR: "BA",
  MAN: "BA",
  SZG: "OS",
  VIE: "OS",
  ZRH: "LX",
};
const RAILWAY = "2A";
const OTHER_PARTNER = "EW";

const SISTER_AIRLINE = "QP";
const routesOfTheSisterAirline = ["DUS-AYT", "AYT-DUS"];

/** The longest list of departures, there and back. */
const NUMBERS_PER_ROUTE = 12;
const FIRST_NUMBER = 700;

const findCarrier = ({ id, locationType }: Station) => {
  if (locationType !== "AIRPORT") return RAILWAY;
  return partners[id] ?? OTHER_PARTNER;
};

const findDepartures = (home: Station, away: Station) => {
  // This case comes first: a station without flights of its own gets the hub's feeder times,
  // whatever its area.
  if (away.flownFrom.length === 0) return departures.toTheHub;
  if (away.id === "PMI") return departures.toPalma;
  return home.area === away.area ? departures.withinTheArea : departures.toOtherAreas;
};

const measureMinutes = (home: Station, away: Station) => {
  const distance = measureDistance(home, away);
  // A distance of 1000 gives about 112 minutes by air, rounded to 110, and 500 by land.
  const minutes = away.locationType === "AIRPORT" ? 35 + distance / 13 : distance / 2;
  return 5 * Math.round(minutes / 5);
};

/** What goes every day between two neighbours of a route. */
export const listSchedules = (from: Station, to: Station): Schedule[] => {
  // The hub is home wherever it is an end; otherwise the origin is, if it is a base, and else the
  // destination.
  const startsAtHome = from.id === HUB || (to.id !== HUB && bases.includes(from.id));
  const [home, away] = startsAtHome ? [from, to] : [to, from];
  // Home has to be one of the bases for this index to be unique to the pair.
  const route = stations.indexOf(away) * bases.length + bases.indexOf(home.id);
  const isOwn = away.flownFrom.length > 0 || bases.includes(away.id);
  const carrier = isOwn ? "QV" : findCarrier(away);
  return findDepartures(home, away).map((at, place) => {
    // On route 3 the third departure is 700 + 36 + 4 = 740 from home and 741 towards it. For the
    // sister airline, 740 would become 9240.
    const number = FIRST_NUMBER + NUMBERS_PER_ROUTE * route + 2 * place + (startsAtHome ? 0 : 1);
    const flight = `${carrier} ${number}`;
    const isSisters = routesOfTheSisterAirline.includes(`${from.id}-${to.id}`);
    return {
      flight,
      operatedBy: isSisters ? `${SISTER_AIRLINE} ${9000 + (number % 500)}` : flight,
      minutes: measureMinutes(home, away),
      aircraft: home.area === away.area ? "321" : "339",
      at,
    };
  });
};
