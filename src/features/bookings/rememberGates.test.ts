/*
 * Tests whether a gate printed on a boarding pass still holds after refreshes of the booking. Each
 * step adds a pass, plays a finished refresh and then sends the passes through JSON as a restart
 * would. What `rememberGates` needs to know must therefore survive in the stored passes, not just
 * in memory.
 */
import { configureStore, type Reducer } from "@reduxjs/toolkit";
import {
  addBoardingPasses,
  boardingPassSlice,
  readBoardingPassStorePassenger,
} from "@/features/boarding-passes";
import type { AppDispatch, RootState } from "@/state/RootState";
import { bookingsSlice } from "./bookingsSlice";
import { rememberGates } from "./rememberGates";
import { createBooking } from "./testing/createBooking";

type State = Pick<RootState, "boardingpasses" | "bookings">;

/**
 * Bookings are reduced first, since `rememberGates` compares the passes with the bookings as they
 * are after the same action.
 */
const reducer: Reducer<State> = (state, action) => {
  const bookings = bookingsSlice.reducer(state?.bookings, action);
  const passes = boardingPassSlice.reducer(state?.boardingpasses, action);
  return { bookings, boardingpasses: rememberGates(passes, bookings) };
};

const createPassenger = (gate: string) => ({
  firstName: "Ann",
  lastName: "Sample",
  bookingReference: "ABCDEF",
  passes: [{ flight: "QV1504", gate }],
});

/**
 * Writes the gate into the first leg of the first journey; an empty gate stands for a booking that
 * tells none.
 */
const createRecord = (gate: string) => {
  const booking = createBooking();
  const [journey] = booking.bookingDetails.items[0]?.flightJourneys ?? [];
  Object.assign(journey?.segments[0]?.legs[0] ?? {}, { legDOTStatus: { gate } });
  return booking;
};

/**
 * Made by hand in the shape of the fulfilled `fetchBookings` action, so that no request is needed.
 */
const createRefresh = (gate: string) => ({
  type: "bookings/fetchBookings/fulfilled",
  payload: [],
  meta: { archivedRefs: [], refreshed: [createRecord(gate)] },
});

/**
 * Only what `readBoardingPassStorePassenger` accepts comes back, so a field it doesn't know would
 * be lost here. The bookings are carried over unchanged.
 */
const restart = ({ boardingpasses, bookings }: State): State => {
  const stored: unknown[] = JSON.parse(JSON.stringify(boardingpasses.boardingPasses));
  const boardingPasses = stored.flatMap((one) => readBoardingPassStorePassenger(one) ?? []);
  return { bookings, boardingpasses: { ...boardingpasses, boardingPasses } };
};

/** What is printed, then what the booking says, at one refresh after the other. */
test.each([
  ["holds while no other one was known", ["A17 A17", "A17 "], "A17"],
  ["doesn't once another one was known", ["A17 A17", "A17 C04", "A17 "], undefined],
  ["doesn't however often it comes again", ["A17 C04", "A17 ", " ", "A17 "], undefined],
  ["holds when another one was printed", ["A17 C04", "A17 ", "B02 "], "B02"],
  ["holds when it is newer than the known one", ["A17 C04", "B02 C04", "B02 "], "B02"],
  ["doesn't when a third one came after it", ["A17 C04", "B02 C04", "B02 D05", "B02 "], undefined],
  ["holds when it is printed anew after another one", ["A17 C04", "C04 ", "A17 "], "A17"],
])("a printed gate %s", async (_rule, answers, expected) => {
  const { bookings, boardingpasses } = reducer(undefined, { type: "start" });
  let state: State = { boardingpasses, bookings: { ...bookings, data: [createRecord("")] } };
  for (const answer of answers) {
    // "A17 C04" prints A17 while the booking says C04; "A17 " leaves the known gate empty, and " "
    // leaves both empty.
    const [printed = "", known = ""] = answer.split(" ");
    // A new store for every answer, started from the state that the last restart left.
    const store = configureStore({ reducer, preloadedState: state });
    await (store.dispatch as AppDispatch)(addBoardingPasses(createPassenger(printed)));
    store.dispatch(createRefresh(known));
    state = restart(store.getState());
  }
  const [{ pass, outdatedGate } = { pass: {} }] = state.boardingpasses.boardingPasses;
  // A printed gate equal to `outdatedGate` no longer holds and counts as undefined. In the second
  // case A17 is printed throughout, but C04 was known in between, so A17 isn't trusted again once
  // the booking tells no gate.
  expect(pass.gate === outdatedGate ? undefined : pass.gate).toBe(expected);
});
