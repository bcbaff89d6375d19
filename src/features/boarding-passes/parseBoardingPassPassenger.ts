import type { BoardingPassPassenger } from "./BoardingPassPassenger";
import type { BoardingPassStorePassenger } from "./BoardingPassStorePassenger";
import { generateBoardingPassId } from "./generateBoardingPassId";

/** One record for each pass. Fails for a nameless passenger with passes. */
export function parseBoardingPassPassenger(
  received: BoardingPassPassenger | readonly BoardingPassPassenger[],
): BoardingPassStorePassenger[] {
  return [received].flat().flatMap((passenger: BoardingPassPassenger) => {
    const { firstName, lastName, bookingReference, passes } = passenger;
    return (passes ?? []).map((pass) => ({
      id: generateBoardingPassId(passenger, pass),
      firstName,
      lastName,
      bookingReference,
      pass,
    }));
  });
}
