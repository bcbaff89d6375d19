import type { BoardingPassStorePassenger } from "./BoardingPassStorePassenger";
import {
  agree,
  getDatedId,
  getJourneyKey,
  getKey,
  isHolderInDoubt,
  isPartOf,
  isSamePass,
  mayShareHolder,
} from "./comparePasses";
import { generateBoardingPassId } from "./generateBoardingPassId";

type Passes = BoardingPassStorePassenger[];

const hasCode = ({ pass }: BoardingPassStorePassenger) => Boolean(pass.barCodeStream);

/** The stored pass that a new code replaces; none where the code could be somebody else's. */
const findReissued = (passenger: BoardingPassStorePassenger, stored: Passes, received: Passes) => {
  const journeyKey = getJourneyKey(passenger);
  const fits = (one: BoardingPassStorePassenger) =>
    journeyKey ? getJourneyKey(one) === journeyKey : mayShareHolder(passenger, one);
  const [only, second] = stored.filter(fits);
  const isAlone = received.filter(fits).every((one) => isSamePass(one, passenger));
  return isAlone && !second ? only : undefined;
};

const findKnown = (
  passenger: BoardingPassStorePassenger,
  stored: Passes,
  received: Passes,
  keepStored: boolean,
) => {
  const { id, pass } = passenger;
  const known =
    stored.find((one) => isSamePass(one, passenger)) ??
    stored.find(
      (one) =>
        one.id === id && (!pass.departureDate || one.pass.departureDate === pass.departureDate),
    );
  if (known) return known;
  if (!keepStored && hasCode(passenger) && isHolderInDoubt(passenger)) {
    return findReissued(passenger, stored, received);
  }
  const journeyKey = getJourneyKey(passenger);
  return journeyKey && stored.find((one) => getJourneyKey(one) === journeyKey);
};

/**
 * Whose pass it is and for which flight never changes: what a received one lacks of it still holds. So
 * does what is known of the gate, until another one is printed.
 */
const withKnownFields = (received: Passes, stored: Passes, keepStored: boolean): Passes =>
  received.map((passenger) => {
    const { pass } = passenger;
    const known = findKnown(passenger, stored, received, keepStored);
    if (!known) return passenger;
    const completed = {
      ...passenger,
      firstName: passenger.firstName || known.firstName,
      lastName: passenger.lastName || known.lastName,
      knownGate: known.knownGate,
      outdatedGate: agree(pass.gate, known.outdatedGate) ? known.outdatedGate : undefined,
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

/** A code that would get the name and ticket of another one in its answer stays as it came. */
const keepApart = (completed: Passes, received: Passes): Passes =>
  completed.map((one, index) => {
    const isTaken = completed.some(
      (other) => getKey(other) === getKey(one) && hasCode(other) && !isSamePass(other, one),
    );
    return (hasCode(one) && isTaken && received[index]) || one;
  });

/** An answer may hold a pass twice. */
const withoutRepeats = (passes: Passes): Passes => [
  ...new Map(passes.map((one) => [getKey(one), one])).values(),
];

/** What stands in both lists under the same key stands for itself: two passengers may have one name. */
const withoutKeysOf = (passes: Passes, others: Passes): Passes => {
  const keys = new Set(others.map(getKey));
  return passes.filter((one) => !keys.has(getKey(one)));
};

/**
 * With fewer new tickets than passes that are gone, nobody knows which of two namesakes has one. Passes
 * from older data give way all the same.
 */
const findNewTicket = (
  one: BoardingPassStorePassenger,
  gone: Passes,
  fresh: Passes,
  keepStored: boolean,
) => {
  const journeyKey = getJourneyKey(one);
  if (!journeyKey) return undefined;
  const isOfJourney = (other: BoardingPassStorePassenger) => getJourneyKey(other) === journeyKey;
  const after = fresh.filter(isOfJourney);
  if (keepStored || after.length === 0) return after[0];
  const before = gone.filter(isOfJourney);
  return before.length <= after.length ? after[before.indexOf(one)] : undefined;
};

/** A stored code without a name on a shared ticket is either passenger's, until both have newer ones. */
const mayBeAnothers = (one: BoardingPassStorePassenger, stored: Passes, newer: Passes) =>
  hasCode(one) &&
  !newer.some((other) => isSamePass(one, other)) &&
  withoutRepeats(newer.filter(hasCode)).length < 2 &&
  stored.filter((other) => mayShareHolder(one, other)).length > 1;

/** An older pass shares the place of the newer one that is on a new ticket, or that tells more. */
const findSuccessors = (older: Passes, newer: Passes, keepStored: boolean) => {
  const [gone, fresh] = [withoutKeysOf(older, newer), withoutRepeats(withoutKeysOf(newer, older))];
  return new Map(
    gone.flatMap((one) => {
      const heirs = newer.filter(
        (other) => isPartOf(one, other) || getDatedId(one) === getDatedId(other),
      );
      // Most passes are other bookings' and have no heirs: the whole list isn't searched for those.
      const isKept = !keepStored && heirs.length > 0 && mayBeAnothers(one, older, heirs);
      const successor =
        findNewTicket(one, gone, fresh, keepStored) ?? (isKept ? undefined : heirs[0]);
      return successor ? [[one, successor]] : [];
    }),
  );
};

const isUsable = ({ firstName, lastName, pass }: BoardingPassStorePassenger) =>
  Boolean(firstName || lastName || pass.barCodeStream);

/**
 * Received passes take the place of stored ones, unless told not to; new ones follow. Nothing takes the
 * place of a code but another code.
 */
export function mergeBoardingPasses(stored: Passes, added: Passes, keepStored = false): Passes {
  const usable = added.filter(isUsable);
  if (usable.length === 0) return stored;
  const known = withKnownFields(usable, stored, keepStored);
  const completed = keepStored ? known : keepApart(known, usable);
  const missing = withoutKeysOf(stored, completed);
  const received = completed.filter(
    (one) => (!keepStored && hasCode(one)) || !missing.some((other) => isPartOf(one, other)),
  );
  const [older, newer] = keepStored ? [received, stored] : [stored, received];
  const successors = findSuccessors(older, newer, keepStored);
  const getPlace = (one: BoardingPassStorePassenger) => getKey(successors.get(one) ?? one);
  const chosen = new Map<string, BoardingPassStorePassenger>();
  for (const candidate of [...newer, ...older]) {
    const place = getPlace(candidate);
    const present = chosen.get(place);
    if (!present || (!hasCode(present) && hasCode(candidate))) {
      chosen.set(place, candidate);
    }
  }
  const places = new Set([...stored, ...received].map(getPlace));
  return [...places].flatMap((place) => chosen.get(place) ?? []);
}
