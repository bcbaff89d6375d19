/*
 * Measures in Node what the stored bookings cost: their selectors, then two refreshes in a row.
 * `createStore` fills a store and puts an adapter into the shared axios defaults, so requests made
 * with these are answered from memory. The durations are only printed; the test fails on a
 * selector that gives a new reference after `resetFetching`, a refresh that rejects before its
 * wait ends or a changed number of bookings.
 */
import { configureStore } from "@reduxjs/toolkit";
import axios, { AxiosHeaders } from "axios";
import { bookingHistorySlice, bookingsSlice, fetchBookings } from "../../src/features/bookings";
import { selectUpcomingBooking, selectUpcomingBookings } from "../../src/features/bookings/shared";
import type { AppDispatch, RootState } from "../../src/state/RootState";
import { makeBookings } from "./makeBookings";

const ANSWER_MILLISECONDS = 50;

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

function createStore(count: number) {
  const data = makeBookings(count);
  // Turned into text before any clock starts, so that building the answers doesn't count towards a
  // refresh.
  const answers = new Map(
    data.map(({ bookingDetails }) => [
      bookingDetails?.jws,
      JSON.stringify({ code: "200", message: "OK", data: [bookingDetails] }),
    ]),
  );
  axios.defaults.adapter = async (config) => {
    // Between 50 and 100 ms: a random value of 0.5 gives 75 ms, so answers can arrive in another
    // order than their requests.
    await wait(ANSWER_MILLISECONDS * (1 + Math.random()));
    // The base only serves to parse a relative address. The key is read from the address itself,
    // not from `config.params`.
    const jws = new URL(config.url ?? "", "http://localhost").searchParams.get("jws") ?? "";
    const headers = new AxiosHeaders();
    return { data: answers.get(jws), status: 200, statusText: "OK", headers, config };
  };
  const store = configureStore({
    reducer: { bookings: bookingsSlice.reducer, bookingHistory: bookingHistorySlice.reducer },
    // As in a production build.
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({ immutableCheck: false, serializableCheck: false }),
    preloadedState: { bookings: { ...bookingsSlice.getInitialState(), data } },
  });
  // The store holds two slices but is typed as the whole state, so a selector that reads another
  // slice finds undefined here.
  return { dispatch: store.dispatch as AppDispatch, getState: store.getState as () => RootState };
}

const measure = (run: () => unknown) => {
  const start = performance.now();
  run();
  return performance.now() - start;
};

/** The longest time for which nothing else could run, such as drawing a frame. */
async function measureLongestBlock(work: Promise<unknown>): Promise<number> {
  let isRunning = true;
  const stop = () => {
    isRunning = false;
  };
  // Stopping on both outcomes lets the loop below end when the work fails, too.
  work.then(stop, stop);
  let longest = 0;
  while (isRunning) {
    const start = performance.now();
    // Each pass is one turn of the event loop. If a task holds the thread for 40 ms, this callback
    // comes at least that late, and the pass shows it.
    await new Promise((resolve) => setImmediate(resolve));
    longest = Math.max(longest, performance.now() - start);
  }
  return longest;
}

const report = (label: string, milliseconds: number) =>
  process.stdout.write(`${label.padEnd(52)} ${milliseconds.toFixed(1).padStart(8)} ms\n`);

test.each([50, 500])("%i stored bookings", async (count) => {
  const { dispatch, getState } = createStore(count);
  const selectAll = () => [selectUpcomingBooking(getState()), selectUpcomingBookings(getState())];

  report(`${count} bookings: lists for the first time`, measure(selectAll));
  const before = selectAll();
  report(`${count} bookings: lists again`, measure(selectAll));
  dispatch(bookingsSlice.actions.resetFetching());
  // `selectAll` builds a new array on each call, so the answers are compared one by one and by
  // reference.
  expect(selectAll().map((answer, index) => answer === before[index])).toEqual([true, true]);

  for (const round of ["first", "second"]) {
    const start = performance.now();
    const longestBlock = await measureLongestBlock(dispatch(fetchBookings()).unwrap());
    report(`${count} bookings: ${round} refresh`, performance.now() - start);
    report(`${count} bookings: longest block in it`, longestBlock);
  }
  expect(getState().bookings.data).toHaveLength(count);
});
