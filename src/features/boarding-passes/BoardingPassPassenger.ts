import type { BoardingPassStorePassenger, PassData } from "./BoardingPassStorePassenger";

/** One passenger with a pass for each flight, as the check-in service and its web page deliver it. */
export interface BoardingPassPassenger
  extends Pick<BoardingPassStorePassenger, "firstName" | "lastName" | "bookingReference"> {
  passes?: PassData[];
}
