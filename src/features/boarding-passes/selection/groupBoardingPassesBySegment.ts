import type { BoardingPassStorePassenger, PassData } from "../BoardingPassStorePassenger";
import { getPassKey } from "./flightKeys";

export type BoardingPassesBySegment = ReadonlyMap<string, BoardingPassStorePassenger[]>;

/** By flight and day, in the order in which they first occur. */
export function groupBoardingPassesBySegment(
  passes: readonly BoardingPassStorePassenger[],
): BoardingPassesBySegment {
  const groups = new Map<string, BoardingPassStorePassenger[]>();
  for (const passenger of passes) {
    const key = getPassKey(passenger.pass);
    const group = groups.get(key);
    if (group) group.push(passenger);
    else groups.set(key, [passenger]);
  }
  return groups;
}

/** Whether another flight between the same airports reads alike, unless both tell number and day. */
export const hasTwin = (
  flights: BoardingPassesBySegment,
  { originAirportCode, destinationAirportCode }: PassData,
): boolean =>
  [...flights.values()].filter(
    ([first]) =>
      first?.pass.originAirportCode === originAirportCode &&
      first?.pass.destinationAirportCode === destinationAirportCode,
  ).length > 1;
