/*
 * Connects to the sandbox backend and turns one of its trips into the form values that
 * `fetchBooking` takes, so a test can add a booking through the real thunk.
 */
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import type { AppDispatch } from "@/state/RootState";
import { fetchBooking } from "../fetchBooking";

interface TripOffer {
  name: string;
  bookingCode: string;
  lastName: string;
  departureDate: string;
}

/** For tests: a sandbox and its trips, to be added by name as a passenger would. */
export async function connectTrips() {
  const sandbox = await connectSandbox();

  async function getForm(name: string) {
    const trips: TripOffer[] = await (await sandbox.control("GET", "/trips")).json();
    const trip = trips.find((candidate) => candidate.name === name);
    // A misspelt name fails here, before any booking is requested.
    if (!trip) throw new Error(`The sandbox has no trip "${name}".`);
    return {
      lastName: { value: trip.lastName },
      bookingRef: { value: trip.bookingCode },
      deptDate: { value: trip.departureDate },
    };
  }

  return {
    ...sandbox,
    getForm,
    // Takes anything with a `dispatch`, such as the result of `createBookingsStore`.
    addTrip: async (name: string, { dispatch }: { dispatch: AppDispatch }) =>
      dispatch(fetchBooking(await getForm(name))),
  };
}
