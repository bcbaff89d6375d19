/*
 * Sets out what can be added to a booking and until when; the sheets draw their buttons from these
 * lists and conditions, and the server checks posted changes against the same ones.
 */
import type { ExtraCode, Flight, Trip } from "../../../trips";

export const bags = ["XBAG", "SKIS", "SURF"] as const satisfies ExtraCode[];
export const meals = [
  "VLML",
  "VGML",
  "GFML",
  "SKML",
  "CHML",
  "BBML",
] as const satisfies ExtraCode[];
export const extrasOnSale = [...bags, ...meals] as const;

/**
 * Compared with the clock at each call, so a page left open can offer what the server then
 * refuses.
 */
export const isAhead = ({ departure }: Flight) => new Date(departure) > new Date();

/** Infants have no seat, and with the check-in it is settled. */
export const canChooseSeat = ({ passengers }: Trip, place: number, flight: Flight) =>
  isAhead(flight) && passengers[place]?.salutation !== "INF" && !flight.checkedIn.includes(place);
