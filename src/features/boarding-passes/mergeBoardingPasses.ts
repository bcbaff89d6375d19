import type { BoardingPassStorePassenger } from "./BoardingPassStorePassenger";

type Passes = BoardingPassStorePassenger[];

/** The first of each id, at its place. */
function toTable(passes: Passes): Map<string, BoardingPassStorePassenger> {
  const table = new Map<string, BoardingPassStorePassenger>();
  for (const pass of passes) if (!table.has(pass.id)) table.set(pass.id, pass);
  return table;
}

/** Received passes take the place of stored ones with the same id, unless told not to; new ones follow. */
export function mergeBoardingPasses(stored: Passes, received: Passes, keepStored = false): Passes {
  if (received.length === 0) return stored;
  const storedTable = toTable(stored);
  const receivedTable = toTable(received);
  const merged = keepStored
    ? new Map([...storedTable, ...receivedTable, ...storedTable])
    : new Map([...storedTable, ...receivedTable]);
  return [...merged.values()];
}
