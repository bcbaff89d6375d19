/*
 * Lists a booking's passengers, if wanted without infants, and adds to each the flags for advance
 * passenger data. These are gathered from all segments of the passenger's flight item, so one
 * segment that requires a document is enough to set its flag.
 */
import type { BookingDetails } from "./BookingDetails";
import { type BookingPax, PaxItemDetailType, Salutation } from "./BookingPax";
import { getPaxSegmentDetails } from "./getPaxSegmentDetails";

function getApisDetails({ itemDetails }: BookingPax) {
  const flights = itemDetails?.find(
    ({ paxItemDetailType }) => paxItemDetailType === PaxItemDetailType.FlightJourney,
  );
  // A passenger without a flight item yields an empty list, which makes all eight flags false.
  return getPaxSegmentDetails(flights ?? {}).flatMap(({ apisDetail }) => apisDetail ?? []);
}

/** Says of each passenger which advance passenger data some flight requires and which are complete. */
function addDocumentFlags(passenger: BookingPax): BookingPax {
  const details = getApisDetails(passenger);
  const items = details.flatMap(({ apisItems }) => apisItems ?? []);
  const isComplete = (wanted: string) =>
    items.some((item) => item.code === wanted && item.isComplete);
  // The spread comes first so that the computed flags win over stored ones; the passenger in the
  // store is left as it is, because a new object is returned.
  return {
    ...passenger,
    isDoca: details.some(({ isDoca }) => isDoca),
    isDoco: details.some(({ isDoco }) => isDoco),
    isDocs: details.some(({ isDocs }) => isDocs),
    isDocn: details.some(({ isDocn }) => isDocn),
    isDocaComplete: isComplete("DOCA"),
    isDocoComplete: isComplete("DOCO"),
    isDocsComplete: isComplete("DOCS"),
    isDocnComplete: isComplete("DOCN"),
  };
}

export function getBookingPassengers(
  booking: BookingDetails | undefined,
  withoutInfants = false,
): BookingPax[] {
  return (booking?.paxes ?? [])
    .filter(({ salutation }) => !withoutInfants || salutation !== Salutation.Inf)
    .map(addDocumentFlags);
}
