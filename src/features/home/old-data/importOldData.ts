import { removeTime } from "@/common/dates";
import { addBoardingPasses, readBoardingPassPassengers } from "@/features/boarding-passes";
import {
  type BookingRetrieval,
  bookingsSlice,
  fetchBooking,
  getDepartureDateString,
  isBookingStored,
  logBookingFailure,
  readBookingRetrieval,
} from "@/features/bookings";
import { entriesOf } from "@/services/entriesOf";
import { logError } from "@/services/platform/logging";
import type { AppDispatch, RootState } from "@/state/RootState";
import {
  deleteBoardingPassesFromOldStorage,
  deleteBookingsFromOldStorage,
  loadBoardingPassesFromOldStorage,
  loadBookingsFromOldStorage,
} from "./oldStorage";

type GetState = () => RootState;

/** Settles when everything that the store holds has been written. */
type WriteState = () => Promise<void>;

/** A booking without usable details is set aside, so that the next refresh loads it. */
function readOldBooking(value: unknown): BookingRetrieval | undefined {
  const record = readBookingRetrieval(value);
  if (!record || record.flightDate) return record;
  const departure = record.bookingDetails && getDepartureDateString(record.bookingDetails);
  return { ...record, flightDate: removeTime(departure ?? "") };
}

const readOldBookings = entriesOf("importOldData>readBookings", readOldBooking);

/** An import that was cut short has left some bookings in the store already. */
const isTakenOver = ({ bookings, bookingHistory }: RootState, { bookingRef }: BookingRetrieval) =>
  isBookingStored([...bookings.data, ...bookingHistory.data], bookingRef);

/** Loads a booking afresh; where that fails it is taken over as it was kept. */
const importBooking = (record: BookingRetrieval) => async (dispatch: AppDispatch) => {
  const form = {
    lastName: { value: record.surname ?? undefined },
    bookingRef: { value: record.bookingRef },
    deptDate: { value: record.flightDate ?? undefined },
    tourOperator: { value: record.tourOperator ?? undefined },
  };
  try {
    await dispatch(fetchBooking(form)).unwrap();
  } catch (failure) {
    logBookingFailure("importOldData>fetchBooking", failure);
    dispatch(bookingsSlice.actions.addBookingManually(record));
  }
};

const importBookings =
  (writeState: WriteState) => async (dispatch: AppDispatch, getState: GetState) => {
    const list = await loadBookingsFromOldStorage();
    if (list.length === 0) return;
    const records = (readOldBookings(list) ?? []).filter(
      (record) => !isTakenOver(getState(), record),
    );
    await Promise.all(records.map((record) => dispatch(importBooking(record))));
    await writeState();
    await deleteBookingsFromOldStorage();
  };

const importBoardingPasses = (writeState: WriteState) => async (dispatch: AppDispatch) => {
  const list = await loadBoardingPassesFromOldStorage();
  if (list.length === 0) return;
  const passengers = readBoardingPassPassengers(list);
  // Passes that came with a booking loaded afresh are newer.
  await dispatch(addBoardingPasses(passengers, { keepStored: true })).unwrap();
  await writeState();
  await deleteBoardingPassesFromOldStorage();
};

/**
 * Takes over what the app's previous version kept outside the state. A key is deleted only after its
 * data have been written; until then every start tries again. Never fails.
 */
export const importOldData = (writeState: WriteState) => async (dispatch: AppDispatch) => {
  const stages = { bookings: importBookings, boardingPasses: importBoardingPasses };
  for (const [name, run] of Object.entries(stages)) {
    try {
      await dispatch(run(writeState));
    } catch (error) {
      logError({ functionName: `importOldData>${name}`, error });
    }
  }
};
