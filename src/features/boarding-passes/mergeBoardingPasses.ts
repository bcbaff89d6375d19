import type { BoardingPassStorePassenger } from "./BoardingPassStorePassenger";

type Passes = BoardingPassStorePassenger[];

/** A ticket may hold for the same flight on several days. */
const getKey = ({ id, pass }: BoardingPassStorePassenger) => `${id} ${pass.departureDate ?? ""}`;

/**
 * Received passes take the place of stored ones, unless told not to; new ones follow. Nothing takes the
 * place of a code but another code.
 */
export function mergeBoardingPasses(stored: Passes, received: Passes, keepStored = false): Passes {
  if (received.length === 0) return stored;
  const all = [...stored, ...received];
  const chosen = new Map<string, BoardingPassStorePassenger>();
  for (const candidate of keepStored ? all : [...received, ...stored]) {
    const key = getKey(candidate);
    const present = chosen.get(key);
    if (!present || (!present.pass.barCodeStream && candidate.pass.barCodeStream)) {
      chosen.set(key, candidate);
    }
  }
  return [...new Set(all.map(getKey))].flatMap((key) => chosen.get(key) ?? []);
}
