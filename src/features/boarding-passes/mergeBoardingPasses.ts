import type { BoardingPassStorePassenger } from "./BoardingPassStorePassenger";
import { agree, getJourneyKey, getKey, isPartOf, isSamePass } from "./comparePasses";
import { generateBoardingPassId } from "./generateBoardingPassId";

type Passes = BoardingPassStorePassenger[];

const findKnown = (passenger: BoardingPassStorePassenger, stored: Passes) => {
  const { id, pass } = passenger;
  const journeyKey = getJourneyKey(passenger);
  return (
    stored.find((one) => isSamePass(one, passenger)) ??
    stored.find(
      (one) =>
        one.id === id && (!pass.departureDate || one.pass.departureDate === pass.departureDate),
    ) ??
    (journeyKey && stored.find((one) => getJourneyKey(one) === journeyKey))
  );
};

/**
 * Whose pass it is and for which flight never changes: what a received one lacks of it still holds. So
 * does what is known of the gate, until another one is printed.
 */
const withKnownFields = (received: Passes, stored: Passes): Passes =>
  received.map((passenger) => {
    const { pass } = passenger;
    const known = findKnown(passenger, stored);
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

/** What stands in both lists under the same key stands for itself: two passengers may have one name. */
const withoutKeysOf = (passes: Passes, others: Passes): Passes => {
  const keys = new Set(others.map(getKey));
  return passes.filter((one) => !keys.has(getKey(one)));
};

/** An older pass shares the place of the newer one that is on a new ticket, or that tells more. */
const findSuccessors = (older: Passes, newer: Passes) =>
  new Map(
    withoutKeysOf(older, newer).flatMap((one) => {
      const journeyKey = getJourneyKey(one);
      const successor =
        (journeyKey && newer.find((other) => getJourneyKey(other) === journeyKey)) ||
        newer.find((other) => isPartOf(one, other));
      return successor ? [[one, successor]] : [];
    }),
  );

const isUsable = ({ firstName, lastName, pass }: BoardingPassStorePassenger) =>
  Boolean(firstName || lastName || pass.barCodeStream);

/**
 * Received passes take the place of stored ones, unless told not to; new ones follow. Nothing takes the
 * place of a code but another code.
 */
export function mergeBoardingPasses(stored: Passes, added: Passes, keepStored = false): Passes {
  const usable = added.filter(isUsable);
  if (usable.length === 0) return stored;
  const completed = withKnownFields(usable, stored);
  const missing = withoutKeysOf(stored, completed);
  const received = completed.filter((one) => !missing.some((other) => isPartOf(one, other)));
  const [older, newer] = keepStored ? [received, stored] : [stored, received];
  const successors = findSuccessors(older, newer);
  const getPlace = (one: BoardingPassStorePassenger) => getKey(successors.get(one) ?? one);
  const chosen = new Map<string, BoardingPassStorePassenger>();
  for (const candidate of [...newer, ...older]) {
    const place = getPlace(candidate);
    const present = chosen.get(place);
    if (!present || (!present.pass.barCodeStream && candidate.pass.barCodeStream)) {
      chosen.set(place, candidate);
    }
  }
  const places = new Set([...stored, ...received].map(getPlace));
  return [...places].flatMap((place) => chosen.get(place) ?? []);
}
