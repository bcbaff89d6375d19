import { groupBy } from "@/common/arrays";
import type { BoardingPassStorePassenger } from "./BoardingPassStorePassenger";
import { generateBoardingPassId } from "./generateBoardingPassId";

type Passenger = BoardingPassStorePassenger;

/** A card is who flies when and from where: ticket, seat and code may change on it. */
const cardMarks: ((one: Passenger) => string | null | undefined)[] = [
  ({ bookingReference }) => bookingReference,
  ({ firstName }) => firstName.toLowerCase(),
  ({ lastName }) => lastName.toLowerCase(),
  ({ pass }) => pass.flight,
  ({ pass }) => pass.departureDate,
  ({ pass }) => pass.originAirportCode,
];
const getCard = (one: Passenger) => cardMarks.map((read) => read(one)).join("_");

/** Whether a pass can be on the other one's card, of which it may leave out something. */
const fits = (one: Passenger, other: Passenger) =>
  cardMarks.every((read) => !read(one) || read(one) === read(other));

const hasName = ({ firstName, lastName }: Passenger) => Boolean(firstName && lastName);
const hasCode = ({ pass }: Passenger) => Boolean(pass.barCodeStream);
const getCode = ({ pass }: Passenger) => pass.barCodeStream || pass.eTicket || "";
const getTicket = ({ pass }: Passenger) => pass.eTicket || pass.barCodeStream || "";

/** What a pass can be among others: all with its code, else with its ticket, else with its name. */
function findMatches(one: Passenger, others: Passenger[]): Passenger[] {
  const possible = others.filter((other) => fits(one, other));
  const withCode = possible.filter((other) => getCode(one) === getCode(other));
  // A nameless code on somebody's ticket may be an infant's.
  if (withCode.length > 0 || (hasCode(one) && !hasName(one))) return withCode;
  const withTicket = possible.filter((other) => getTicket(one) === getTicket(other));
  return withTicket.length > 0 || !hasCode(one) ? withTicket : possible;
}

/** What an answer leaves out still holds, and what is known of the gate until another one is printed. */
function complete(one: Passenger, matches: Passenger[]): Passenger {
  const [known, namesake] = matches;
  if (!known || new Set(matches.map(getCard)).size > 1) return one;
  if (hasCode(known) && !hasCode(one) && !namesake) return known;
  const { gate, eTicket, destinationAirportCode } = one.pass;
  const pass = {
    ...one.pass,
    // Of two people of one name, nobody knows whose ticket is missing.
    eTicket: eTicket || (namesake ? null : known.pass.eTicket),
    flight: known.pass.flight,
    departureDate: known.pass.departureDate,
    originAirportCode: known.pass.originAirportCode,
    destinationAirportCode: destinationAirportCode || known.pass.destinationAirportCode,
  };
  const outdatedGate = !gate || gate === known.outdatedGate ? known.outdatedGate : undefined;
  return { ...known, id: generateBoardingPassId(known, pass), outdatedGate, pass };
}

/** An answer with fewer tickets than are stored has left out somebody of the same name. */
function mergeCard(stored: Passenger[], received: Passenger[]): Passenger[] {
  // Nothing takes the place of a code but another code.
  const codes = received.filter(hasCode);
  const hasLostCodes = codes.length < stored.filter(hasCode).length;
  const before = groupBy(stored, getTicket);
  const now = groupBy(hasLostCodes ? codes : received, getTicket);
  const merged = now.size < before.size ? new Map([...before, ...now]) : now;
  return [...merged.values()].flat();
}

/**
 * What an answer says of a card takes the place of all that is stored of it. With `keepStored` it adds
 * only what nobody knows yet.
 */
export function mergeBoardingPasses(
  stored: Passenger[],
  added: Passenger[],
  keepStored = false,
): Passenger[] {
  const isNew = (one: Passenger) =>
    !stored.some(
      (other) => (hasCode(other) || !hasCode(one)) && (fits(one, other) || fits(other, one)),
    );
  const namedCards = new Set(added.filter(hasName).map(getCard));
  const received = added
    .filter((one) => one.firstName || one.lastName || hasCode(one))
    .filter((one) => !keepStored || isNew(one))
    .map((one) => {
      const whole = complete(one, findMatches(one, stored));
      // Whoever is named in the answer isn't the one without a name beside them.
      return hasName(one) || !namedCards.has(getCard(whole)) ? whole : one;
    });
  if (received.length === 0) return stored;

  // A stored pass with gaps gives way to a whole one, and a code only to another code.
  const codes = received.filter(hasCode);
  const merged = groupBy(stored, (one) => {
    const [match = one] = findMatches(one, hasCode(one) ? codes : received);
    return getCard(match);
  });
  const before = groupBy(stored, getCard);
  // An answer may hold a pass twice.
  const unique = new Map(received.map((one) => [getCard(one) + getCode(one), one]));
  for (const [card, now] of groupBy([...unique.values()], getCard)) {
    merged.set(card, mergeCard(before.get(card) ?? [], now));
  }
  return [...merged.values()].flat();
}
