import type { BoardingPassStorePassenger } from "./BoardingPassStorePassenger";
import { generateBoardingPassId } from "./generateBoardingPassId";

type Passenger = BoardingPassStorePassenger;
type Mark = string | null | undefined;
type Comparison = (one: Passenger) => (other: Passenger) => boolean;

/** A code is one pass, however its answers spell the name. */
const getKey = ({ id, pass }: Passenger): string =>
  [pass.barCodeStream || id, pass.flight, pass.departureDate].join(" ");

const hasCode = ({ pass }: Passenger) => Boolean(pass.barCodeStream);

/** Nothing takes the place of a code but another code. */
const mayReplace = (one: Passenger, other: Passenger) => hasCode(one) || !hasCode(other);

/** What one of them leaves out contradicts nothing. */
const agree = (one: Mark, other: Mark) => !one || !other || one === other;

/** A card is who flies when: ticket, seat and code may change on it. */
const getCard = ({ bookingReference, firstName, lastName, pass }: Passenger): Mark[] => [
  bookingReference,
  firstName.toLowerCase(),
  lastName.toLowerCase(),
  pass.flight,
  pass.departureDate,
];

const compareCards =
  (areAlike: (one: Mark, other: Mark) => boolean): Comparison =>
  (one) => {
    const marks = getCard(one);
    return (other) => getCard(other).every((mark, index) => areAlike(mark, marks[index]));
  };

const sharesCard = compareCards((one, other) => Boolean(one) && one === other);
const mayShareCard = compareCards(agree);

const sharesTicket: Comparison = (one) => (other) =>
  one.id === other.id && one.pass.departureDate === other.pass.departureDate;

/** One code may hold for several flights of a ticket. */
const sharesCode: Comparison = (one) => (other) =>
  hasCode(one) &&
  one.pass.barCodeStream === other.pass.barCodeStream &&
  agree(one.pass.flight, other.pass.flight) &&
  agree(one.pass.departureDate, other.pass.departureDate);

/** What an answer leaves out still holds, and what is known of the gate until another one is printed. */
function complete(passenger: Passenger, known: Passenger): Passenger {
  const { pass } = passenger;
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
}

/** Received passes take the place of stored ones, or with `keepStored` add only what nobody knows yet. */
export function mergeBoardingPasses(
  stored: Passenger[],
  added: Passenger[],
  keepStored = false,
): Passenger[] {
  const isKnown = (one: Passenger) =>
    stored.filter((other) => mayReplace(other, one)).some(mayShareCard(one));
  const received = added.filter(
    (one) => (one.firstName || one.lastName || hasCode(one)) && !(keepStored && isKnown(one)),
  );
  if (received.length === 0) return stored;

  const places = new Map<Passenger, Passenger>();
  let rest = [...new Map(received.map((one) => [getKey(one), one])).values()];
  for (const compare of [sharesCode, sharesTicket, sharesCard]) {
    for (const one of rest) {
      const isAlike = compare(one);
      const before = stored.filter((other) => isAlike(other) && !places.has(other));
      const [known] = before;
      // With fewer new passes than stored ones, nobody knows which of two namesakes has one.
      if (!known || before.length > rest.filter(isAlike).length) continue;
      places.set(known, mayReplace(one, known) ? complete(one, known) : known);
      rest = rest.filter((other) => other !== one);
    }
  }
  const merged = [...stored.map((one) => places.get(one) ?? one), ...rest];
  const codes = merged.filter(hasCode);
  /** A pass without a code gives way to one that may be the same. */
  const isNeeded = (one: Passenger) =>
    hasCode(one) ||
    !codes.some((other) => agree(one.pass.eTicket, other.pass.eTicket) && mayShareCard(one)(other));
  return merged.filter(isNeeded);
}
