import type { BoardingPassStorePassenger } from "./BoardingPassStorePassenger";
import { generateBoardingPassId } from "./generateBoardingPassId";

const lacksName = ({ firstName, lastName }: BoardingPassStorePassenger) => !firstName || !lastName;

/** A ticket may hold for the same flight on several days. */
export const getDatedId = ({ id, pass }: BoardingPassStorePassenger) =>
  `${id} ${pass.departureDate ?? ""}`;

/** An infant may share a parent's ticket, and two passengers a name. */
export const isHolderInDoubt = (passenger: BoardingPassStorePassenger) =>
  lacksName(passenger) || !passenger.pass.eTicket;

/** Where nothing else tells passes apart, their codes do. */
export const getKey = (passenger: BoardingPassStorePassenger) =>
  `${getDatedId(passenger)} ${(isHolderInDoubt(passenger) && passenger.pass.barCodeStream) || ""}`;

/** The same before and after a new ticket; nothing when the pass doesn't tell who flies when. */
export const getJourneyKey = (passenger: BoardingPassStorePassenger) => {
  const { flight, departureDate } = passenger.pass;
  if (lacksName(passenger) || !flight || !departureDate) return undefined;
  return getDatedId({ ...passenger, id: generateBoardingPassId(passenger, { flight }) });
};

type Said = string | null | undefined;
/** What one of them doesn't say contradicts nothing. */
export const agree = (a: Said, b: Said): boolean => !a || !b || a === b;

/** One code may hold for several flights of a ticket. */
export const isSamePass = (
  { pass: a }: BoardingPassStorePassenger,
  { pass: b }: BoardingPassStorePassenger,
): boolean =>
  Boolean(a.barCodeStream) &&
  a.barCodeStream === b.barCodeStream &&
  agree(a.flight, b.flight) &&
  agree(a.departureDate, b.departureDate);

const isTicketTold = ({ pass }: BoardingPassStorePassenger) =>
  Boolean(pass.eTicket && pass.flight && pass.departureDate);

/** Whether both are of one ticket, flight and day, and no name says that they are two people's. */
export const mayShareHolder = (
  a: BoardingPassStorePassenger,
  b: BoardingPassStorePassenger,
): boolean =>
  getDatedId(a) === getDatedId(b) ||
  (isTicketTold(a) &&
    a.bookingReference === b.bookingReference &&
    a.pass.eTicket === b.pass.eTicket &&
    a.pass.flight === b.pass.flight &&
    a.pass.departureDate === b.pass.departureDate &&
    agree(a.firstName.toLowerCase(), b.firstName.toLowerCase()) &&
    agree(a.lastName.toLowerCase(), b.lastName.toLowerCase()));

/** Whether the other pass says all that this one says of its passenger, flight and code, and more. */
export const isPartOf = (
  one: BoardingPassStorePassenger,
  other: BoardingPassStorePassenger,
): boolean => {
  const getMarks = ({ bookingReference, firstName, lastName, pass }: typeof one) => [
    bookingReference,
    firstName.toLowerCase(),
    lastName.toLowerCase(),
    pass.eTicket,
    pass.flight,
    pass.departureDate,
    // A ticket tells whose pass it is, also once the code has changed.
    isTicketTold(one) ? Boolean(pass.barCodeStream) : pass.barCodeStream,
  ];
  const [marks, others] = [getMarks(one), getMarks(other)];
  return (
    marks.every((mark, index) => !mark || mark === others[index]) &&
    marks.some((mark, index) => !mark && others[index])
  );
};
