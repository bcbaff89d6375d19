import type { BoardingPassPassenger } from "./BoardingPassPassenger";
import type { BoardingPassStorePassenger } from "./BoardingPassStorePassenger";
import { generateBoardingPassId } from "./generateBoardingPassId";

/** One record for each pass. At the gate the code counts, also where a name is missing. */
export function parseBoardingPassPassenger(
  received: BoardingPassPassenger | readonly BoardingPassPassenger[],
): BoardingPassStorePassenger[] {
  return [received].flat().flatMap((passenger: BoardingPassPassenger) => {
    const { bookingReference, passes } = passenger;
    const names = { firstName: passenger.firstName ?? "", lastName: passenger.lastName ?? "" };
    return (passes ?? []).map((pass) => ({
      id: generateBoardingPassId({ ...names, bookingReference }, pass),
      ...names,
      bookingReference,
      pass,
    }));
  });
}
