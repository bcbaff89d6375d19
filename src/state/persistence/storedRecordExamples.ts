/** Records as each version of the state wrote them, for the tests of the restore. */

const outbound = new Date(2026, 4, 1, 0, 30);
/**
 * Months count from 0, so 4 is May. Both times are local and lie close to midnight, so reading
 * them as UTC would shift the day: at UTC+2 the outbound 1 May 00:30 is still 30 April, and at
 * UTC-5 the inbound 15 May 23:30 is already 16 May. The restore has to give 2026-05-01 and
 * 2026-05-15 in any zone.
 */
const inbound = new Date(2026, 4, 15, 23, 30);

const flight = {
  origin: "FRA",
  destination: "CUN",
  departure: "2026-05-01T00:30:00+02:00",
  arrival: "2026-05-01T06:30:00-05:00",
};
/**
 * The same flight stands at all three levels, so journey, segment and leg agree on airports and
 * times.
 */
const journey = { ...flight, segments: [{ ...flight, legs: [flight] }] };
const booking = {
  surname: "Sample",
  bookingRef: "1234567",
  flightDate: "2026-05-01",
  bookingDetails: {
    reference: { reference: "1234567" },
    isCancelled: false,
    items: [{ flightJourneys: [journey] }],
    paxes: [],
  },
};
const boardingPass = {
  firstName: "Ann",
  lastName: "SAMPLE",
  bookingReference: "ABC123",
  pass: { eTicket: "9990000000001", flight: "QV12", seat: "12A" },
};
const search = {
  _id: "FRA_CUN_2026-05-01_2026-05-15",
  _createdAt: "2026-01-01T10:00:00.000Z",
  _updatedAt: "2026-01-01T10:00:00.000Z",
};
const route = { origins: ["FRA"], destinations: ["CUN"] };

/** The same passenger's data, whichever version wrote it. */
export const expectedAfterRestore = {
  bookings: [booking],
  boardingPasses: [{ ...boardingPass, id: "9990000000001_QV12_ABC123_ann_sample" }],
  recentSearches: [
    { ...search, data: { ...route, outboundDate: "2026-05-01", inboundDate: "2026-05-15" } },
  ],
};

const bookings = { data: [booking], isFetchingAll: true, isFetchingSingle: true };
/**
 * One date is a number of milliseconds and the other an ISO text, so the restore has to read both
 * forms and turn them into plain days.
 */
const timestampedSearch = {
  ...search,
  data: {
    ...route,
    outboundTimestamp: outbound.getTime(),
    inboundTimestamp: inbound.toISOString(),
  },
};
/**
 * The pass has no id here. The expected one joins ticket, flight, booking reference and the names
 * in lower case: 9990000000001_QV12_ABC123_ann_sample.
 */
const passesWithoutIds = { boardingPasses: [boardingPass], selectedPass: 0 };
const passesWithIds = {
  boardingPasses: expectedAfterRestore.boardingPasses,
  isBoardingPassesLoading: true,
};
const oldUi = { blockerActive: true, loadingPopUp: true };
/**
 * The matrix is a bare list here, while the version 3 example holds an object with dates as keys.
 */
const oldFlightSearch = { recentSearches: [timestampedSearch], monthMatrix: [["old form"]] };

/** Up to version 3 the state was one text that held a text per slice. */
const asOneText = (slices: Record<string, unknown>, version?: number) => {
  // Without a version there is no `_persist` entry at all, which differs from version 0, where it
  // holds `{"version":0}`.
  const parts = version === undefined ? slices : { ...slices, _persist: { version } };
  // Each slice is turned into text first and the whole once more, so a reader has to parse twice:
  // `{ ui: {} }` becomes `{"ui":"{}"}`.
  return JSON.stringify(
    Object.fromEntries(Object.entries(parts).map(([key, part]) => [key, JSON.stringify(part)])),
  );
};

/**
 * Each example pairs a version with the entries to put into the storage. Up to "2" that is a
 * single "root" text; "3" and "4" keep three lists under keys of their own and leave them out of
 * "root".
 */
export const storedRecordExamples: [version: string, entries: [key: string, text: string][]][] = [
  [
    "none",
    [
      [
        "root",
        asOneText({ bookings, boardingpasses: passesWithoutIds, flightSearch: oldFlightSearch }),
      ],
    ],
  ],
  [
    "0",
    [
      [
        "root",
        asOneText(
          { bookings, boardingpasses: passesWithoutIds, ui: oldUi, flightSearch: oldFlightSearch },
          0,
        ),
      ],
    ],
  ],
  [
    "1",
    [
      [
        "root",
        asOneText(
          { bookings, boardingpasses: passesWithIds, ui: oldUi, flightSearch: oldFlightSearch },
          1,
        ),
      ],
    ],
  ],
  [
    "2",
    [
      [
        "root",
        asOneText({ bookings, boardingpasses: passesWithIds, flightSearch: oldFlightSearch }, 2),
      ],
    ],
  ],
  [
    "3",
    [
      ["root/bookings/data", JSON.stringify([booking])],
      ["root/boardingpasses/boardingPasses", JSON.stringify(expectedAfterRestore.boardingPasses)],
      ["root/flightSearch/recentSearches", JSON.stringify(expectedAfterRestore.recentSearches)],
      [
        "root",
        JSON.stringify({
          bookings: { isFetchingAll: true, isFetchingSingle: true },
          boardingpasses: { isBoardingPassesLoading: true },
          flightSearch: { monthMatrix: { "2026-05-01": [[null, "2026-05-01"]] } },
          _persist: { version: 3, rehydrated: true },
        }),
      ],
    ],
  ],
  [
    "4",
    [
      ["root/bookings/data", JSON.stringify([booking])],
      ["root/boardingpasses/boardingPasses", JSON.stringify(expectedAfterRestore.boardingPasses)],
      ["root/flightSearch/recentSearches", JSON.stringify(expectedAfterRestore.recentSearches)],
      [
        "root",
        JSON.stringify({
          bookings: { isFetchingAll: true, isFetchingSingle: true },
          boardingpasses: { isBoardingPassesLoading: true },
          flightSearch: {},
          _persist: { version: 4, rehydrated: true },
        }),
      ],
    ],
  ],
];
