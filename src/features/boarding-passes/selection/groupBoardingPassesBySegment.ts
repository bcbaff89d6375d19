import { groupBy } from "@/common/arrays";
import type { BoardingPassStorePassenger, PassData } from "../BoardingPassStorePassenger";
import { getPassKey } from "./flightKeys";

export type BoardingPassesBySegment = ReadonlyMap<string, BoardingPassStorePassenger[]>;

/** By flight and day, in the order in which they first occur. */
export const groupBoardingPassesBySegment = (
  passes: readonly BoardingPassStorePassenger[],
): BoardingPassesBySegment => groupBy(passes, ({ pass }) => getPassKey(pass));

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
