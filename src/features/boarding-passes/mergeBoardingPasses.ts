import type { BoardingPassStorePassenger } from "./BoardingPassStorePassenger";

type Passes = BoardingPassStorePassenger[];

/** A ticket may hold for the same flight on several days. */
const getKey = ({ id, pass }: BoardingPassStorePassenger) => `${id} ${pass.departureDate ?? ""}`;

/** A pass that lacks its day is for the one that is stored already. */
const withStoredDay = (received: Passes, stored: Passes): Passes =>
  received.map((passenger) => {
    const { id, pass } = passenger;
    const departureDate =
      pass.departureDate || stored.find((one) => one.id === id)?.pass.departureDate;
    return pass.departureDate === departureDate
      ? passenger
      : { ...passenger, pass: { ...pass, departureDate } };
  });

/**
 * Received passes take the place of stored ones, unless told not to; new ones follow. Nothing takes the
 * place of a code but another code.
 */
export function mergeBoardingPasses(stored: Passes, added: Passes, keepStored = false): Passes {
  if (added.length === 0) return stored;
  const received = withStoredDay(added, stored);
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
