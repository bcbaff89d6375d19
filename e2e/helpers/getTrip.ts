import type { TripOffer } from "../../sandbox";
import { control } from "./harness";

/** What a passenger types in to add one of the sandbox's trips. */
export const getTrip = async (name: string) => {
  const trips: TripOffer[] = await control("GET", "trips");
  const trip = trips.find((offer) => offer.name === name);
  if (!trip) throw new Error(`The sandbox has no trip "${name}".`);
  return trip;
};
