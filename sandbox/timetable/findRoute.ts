import { findStation, HUB, type Station } from "../network";
import { findLimitedRoute } from "./limitedRoutes";

/** Whoever has no flights of its own is a base or a feeder, and all of these have a way to the hub. */
const reachesHub = ({ id, flownFrom }: Station) =>
  id !== HUB && (flownFrom.length === 0 || flownFrom.includes(HUB));

/**
 * The airports that a journey touches, as ["HAM", "FRA", "LAS"]; undefined when it isn't sold. One
 * changes at the hub only on the way to another part of the world.
 */
export const findRoute = (originId: string, destinationId: string): string[] | undefined => {
  const origin = findStation(originId);
  const destination = findStation(destinationId);
  if (!origin || !destination) return undefined;
  if (
    origin.flownFrom.includes(destinationId) ||
    destination.flownFrom.includes(originId) ||
    findLimitedRoute(originId, destinationId)
  ) {
    return [originId, destinationId];
  }
  const changesAtHub =
    origin.area !== destination.area && reachesHub(origin) && reachesHub(destination);
  return changesAtHub ? [originId, HUB, destinationId] : undefined;
};
