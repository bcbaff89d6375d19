import type { BoardingPassStorePassenger, PassData } from "./BoardingPassStorePassenger";

type Passenger = Pick<BoardingPassStorePassenger, "firstName" | "lastName"> & {
  bookingReference?: string | null;
};

/** Stored passes are told apart by this id, so it must stay the same in every version of the app. */
export function generateBoardingPassId(
  { bookingReference, firstName, lastName }: Passenger,
  pass: Partial<Pick<PassData, "eTicket" | "flight">>,
): string {
  return [
    pass.eTicket ?? "",
    pass.flight ?? "",
    bookingReference ?? "",
    firstName.toLowerCase(),
    lastName.toLowerCase(),
  ].join("_");
}
