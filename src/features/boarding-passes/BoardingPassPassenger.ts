import { type Fitting, recordOf, text } from "@/common/schemas";
import { entriesOf } from "@/services/entriesOf";
import { readPassData } from "./BoardingPassStorePassenger";

const readPassenger = recordOf(
  {},
  {
    firstName: text,
    lastName: text,
    bookingReference: text,
    passes: entriesOf("readBoardingPassPassengers>passes", readPassData),
  },
);

/** One passenger with a pass for each flight, as the check-in service and its web page deliver it. */
export type BoardingPassPassenger = Fitting<typeof readPassenger>;

export const readBoardingPassPassengers = entriesOf("readBoardingPassPassengers", readPassenger);
