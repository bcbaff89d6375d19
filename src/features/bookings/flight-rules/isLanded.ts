/*
 * Lets tests fix the clock; arriving exactly now isn't landed.
 */
import { getExpectedArrival } from "./expectedTimes";

export const isLanded = (
  leg: Parameters<typeof getExpectedArrival>[0],
  now = new Date(),
): boolean => getExpectedArrival(leg) < now.getTime();
