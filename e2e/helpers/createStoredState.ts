import { describeBoardingPasses } from "../../sandbox/services/online-check-in/describeBoardingPasses";
import { buildTrips } from "../../sandbox/trips";
import { parseBoardingPassPassenger } from "../../src/features/boarding-passes/parseBoardingPassPassenger";
import type { RootState } from "../../src/state/RootState";
import { toStoredBooking } from "../../tools/lib/toStoredBooking";
import type { Language } from "./harness";

/** Fields of the app's state, by slice. What is left out begins as on a first start. */
export type StoredSlices = { [Slice in keyof RootState]?: Partial<RootState[Slice]> };

/** No migration runs on a state that says it is newer than all of them. */
const CURRENT_VERSION = { version: Number.MAX_SAFE_INTEGER };

const findTrips = (names: string[]) => {
  const trips = buildTrips();
  return names.map((name) => {
    const trip = trips.find((candidate) => candidate.name === name);
    if (!trip) throw new Error(`The sandbox has no trip "${name}".`);
    return trip;
  });
};

/** The state of an app to which the sandbox's named trips were added earlier, with their passes. */
export const createStoredState = (
  tripNames: string[],
  language: Language | "en-CA",
  address: string,
  { bookings, boardingpasses, ...otherSlices }: StoredSlices = {},
) => {
  const trips = findTrips(tripNames);
  const textLanguage = language === "de-DE" ? "de" : "en";
  const passes = trips.flatMap((trip) => describeBoardingPasses(trip, address));
  return {
    ...otherSlices,
    bookings: { data: trips.map((trip) => toStoredBooking(trip, textLanguage)), ...bookings },
    boardingpasses: {
      boardingPasses: parseBoardingPassPassenger(passes),
      ...boardingpasses,
    },
    _persist: CURRENT_VERSION,
  };
};
