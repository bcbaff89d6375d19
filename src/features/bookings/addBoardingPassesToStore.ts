/*
 * Loads the boarding passes of one booking when a leg departs within the check-in window, and puts
 * them in the store. Errors are logged and turned into false, so callers needn't catch them.
 */
import { addBoardingPasses, boardingPassActions } from "@/features/boarding-passes";
import { logError } from "@/services/platform/logging";
import type { AppDispatch } from "@/state/RootState";
import { getCheckInTimeWindow } from "./flight-rules/checkInWindow";
import { getExpectedDeparture } from "./flight-rules/expectedTimes";
import { getLegsFromBooking } from "./flight-rules/getLegsFromBooking";
import { wholeHoursUntil } from "./flight-rules/instants";
import { getBoardingPasses } from "./loading/getBoardingPasses";
import type { BookingRetrieval } from "./records/BookingRetrieval";
import { getReservationCodes } from "./records/getBookingAlphaNumericRef";
import { takeOwnPassengers } from "./records/takeOwnPassengers";

/**
 * One leg is enough. A leg that left ten minutes ago doesn't count, nor does a record without
 * details.
 */
function departsSoon({ bookingDetails }: BookingRetrieval): boolean {
  const now = new Date();
  const legs = bookingDetails ? getLegsFromBooking(bookingDetails) : [];
  return legs
    .map(getExpectedDeparture)
    .some(
      (departure) =>
        departure >= now.getTime() && wholeHoursUntil(departure, now) <= getCheckInTimeWindow(),
    );
}

/** Fetches the passes of a booking whose next leg is near. False when they couldn't be loaded. */
export async function addBoardingPassesToStore(
  record: BookingRetrieval,
  dispatch: AppDispatch,
  { withLoading = false }: { withLoading?: boolean } = {},
): Promise<boolean> {
  // Nothing was due, which isn't a failure, so the caller gets true.
  if (!departsSoon(record)) return true;
  const { setBoardingPassesLoading } = boardingPassActions;
  if (withLoading) dispatch(setBoardingPassesLoading(true));
  let isLoaded = false;
  try {
    const received = await getBoardingPasses(record);
    const passengers = takeOwnPassengers(record, received ?? []);
    const [first] = passengers;
    if (first) {
      // Names every reference the passes may stand under, so that they can be gathered under the
      // one the service now uses before the new ones are added.
      const from = [record.bookingRef, ...getReservationCodes(record.bookingDetails)];
      dispatch(boardingPassActions.gatherBoardingPasses({ from, to: first.bookingReference }));
      // unwrap throws when storing was rejected; the catch then leaves isLoaded false.
      await dispatch(addBoardingPasses(passengers)).unwrap();
    }
    // An empty list is a valid answer and counts as loaded; undefined doesn't.
    isLoaded = received !== undefined;
  } catch (error) {
    const additionalInfo = { departureDate: record.flightDate };
    logError({ functionName: "getBoardingPassesFromBookings", error, additionalInfo });
  }
  // Reached after success and failure alike, so the busy flag can't stay on.
  if (withLoading) dispatch(setBoardingPassesLoading(false));
  return isLoaded;
}
