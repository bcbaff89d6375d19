import type { BoardingPassStorePassenger } from "../BoardingPassStorePassenger";

export type BoardingPassesBySegment = ReadonlyMap<string, BoardingPassStorePassenger[]>;

/** By flight, in the order in which the flights first occur. */
export function groupBoardingPassesBySegment(
  passes: readonly BoardingPassStorePassenger[],
): BoardingPassesBySegment {
  const groups = new Map<string, BoardingPassStorePassenger[]>();
  for (const pass of passes) {
    const flight = pass.pass.flight ?? "";
    const group = groups.get(flight);
    if (group) group.push(pass);
    else groups.set(flight, [pass]);
  }
  return groups;
}
