import type { BoardingPassStorePassenger } from "./BoardingPassStorePassenger";
import { generateBoardingPassId } from "./generateBoardingPassId";

/** A ticket may hold for the same flight on several days. */
export const getKey = ({ id, pass }: BoardingPassStorePassenger) =>
  `${id} ${pass.departureDate ?? ""}`;

/** The same before and after a new ticket; nothing when the pass doesn't tell who flies when. */
export const getJourneyKey = (passenger: BoardingPassStorePassenger) => {
  const { firstName, lastName, pass } = passenger;
  const { flight, departureDate } = pass;
  if (!firstName || !lastName || !flight || !departureDate) return undefined;
  return getKey({ ...passenger, id: generateBoardingPassId(passenger, { flight }) });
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

/** Whether the other pass says all that this one says of its passenger, flight and code, and more. */
export const isPartOf = (
  one: BoardingPassStorePassenger,
  other: BoardingPassStorePassenger,
): boolean => {
  // A ticket tells whose pass it is, also once the code has changed.
  const isTicketTold = Boolean(one.pass.eTicket && one.pass.flight && one.pass.departureDate);
  const getMarks = ({ bookingReference, firstName, lastName, pass }: typeof one) => [
    bookingReference,
    firstName.toLowerCase(),
    lastName.toLowerCase(),
    pass.eTicket,
    pass.flight,
    pass.departureDate,
    isTicketTold ? Boolean(pass.barCodeStream) : pass.barCodeStream,
  ];
  const [marks, others] = [getMarks(one), getMarks(other)];
  return (
    marks.every((mark, index) => !mark || mark === others[index]) &&
    marks.some((mark, index) => !mark && others[index])
  );
};
