import type { BoardingPassStorePassenger } from "./BoardingPassStorePassenger";
import { generateBoardingPassId } from "./generateBoardingPassId";

type Passes = BoardingPassStorePassenger[];

/** A ticket may hold for the same flight on several days. */
const getKey = ({ id, pass }: BoardingPassStorePassenger) => `${id} ${pass.departureDate ?? ""}`;

type Said = string | null | undefined;
const agree = (a: Said, b: Said) => !a || !b || a === b;

/** One code may hold for several flights of a ticket. */
const isSamePass = (
  { pass: a }: BoardingPassStorePassenger,
  { pass: b }: BoardingPassStorePassenger,
): boolean =>
  Boolean(a.barCodeStream) &&
  a.barCodeStream === b.barCodeStream &&
  agree(a.flight, b.flight) &&
  agree(a.departureDate, b.departureDate);

/** Whose pass it is and for which flight never changes: what a received one lacks of it still holds. */
const withKnownFields = (received: Passes, stored: Passes): Passes =>
  received.map((passenger) => {
    const { id, pass } = passenger;
    const known =
      stored.find((one) => isSamePass(one, passenger)) ??
      stored.find(
        (one) =>
          one.id === id && (!pass.departureDate || one.pass.departureDate === pass.departureDate),
      );
    if (!known) return passenger;
    const completed = {
      ...passenger,
      firstName: passenger.firstName || known.firstName,
      lastName: passenger.lastName || known.lastName,
      pass: {
        ...pass,
        eTicket: pass.eTicket || known.pass.eTicket,
        flight: pass.flight || known.pass.flight,
        departureDate: pass.departureDate || known.pass.departureDate,
        originAirportCode: pass.originAirportCode || known.pass.originAirportCode,
        destinationAirportCode: pass.destinationAirportCode || known.pass.destinationAirportCode,
      },
    };
    return { ...completed, id: generateBoardingPassId(completed, completed.pass) };
  });

const isIncomplete = ({ firstName, lastName, pass }: BoardingPassStorePassenger) =>
  !firstName || !lastName || !pass.eTicket || !pass.flight || !pass.departureDate;

/** One that lacked something when it was stored has another key than the same pass in full. */
const withoutIncompleteTwins = (stored: Passes, received: Passes): Passes =>
  stored.filter(
    (one) =>
      !isIncomplete(one) ||
      !received.some((other) => isSamePass(one, other) && getKey(one) !== getKey(other)),
  );

/**
 * Received passes take the place of stored ones, unless told not to; new ones follow. Nothing takes the
 * place of a code but another code.
 */
export function mergeBoardingPasses(stored: Passes, added: Passes, keepStored = false): Passes {
  if (added.length === 0) return stored;
  const received = withKnownFields(added, stored);
  const kept = keepStored ? stored : withoutIncompleteTwins(stored, received);
  const all = [...kept, ...received];
  const chosen = new Map<string, BoardingPassStorePassenger>();
  for (const candidate of keepStored ? all : [...received, ...kept]) {
    const key = getKey(candidate);
    const present = chosen.get(key);
    if (!present || (!present.pass.barCodeStream && candidate.pass.barCodeStream)) {
      chosen.set(key, candidate);
    }
  }
  return [...new Set(all.map(getKey))].flatMap((key) => chosen.get(key) ?? []);
}
