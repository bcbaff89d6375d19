import { apisSlice } from "@/features/apis";
import { bookingsSlice, fetchBookings, removeBooking } from "@/features/bookings";
import { flightSearchSlice } from "@/features/flight-search";
import { logError } from "@/services/platform/logging";
import { persistentStorage } from "@/services/platform/storage";
import { createAppStore } from "../createAppStore";
import { replaceState } from "../rootReducer";
import { systemSlice } from "../system/systemSlice";
import { uiSlice } from "../ui/uiSlice";
import { expectedAfterRestore, storedRecordExamples } from "./storedRecordExamples";

jest.mock("@/services/platform/logging", () => ({
  ...jest.requireActual("@/services/platform/logging"),
  logError: jest.fn(),
}));

type AppStore = ReturnType<typeof createAppStore>;

const parts = [
  "root",
  "root/bookingHistory/data",
  "root/bookings/data",
  "root/bookings/legCheckInSummaries",
  "root/boardingpasses/boardingPasses",
  "root/inbox/entries",
  "root/flightSearch/recentSearches",
  "root/flightSearch/handedOverCarts",
];

const started: AppStore[] = [];

/** A start of the app: resolves when the stored record is back in the store. */
async function start(): Promise<AppStore> {
  const app = createAppStore();
  started.push(app);
  await app.restored;
  return app;
}

const stop = ({ writeState }: AppStore) => writeState();

const readPart = async (key: string) =>
  JSON.parse((await persistentStorage.getItem(key)) ?? "null");

beforeEach(() => jest.mocked(logError).mockClear());

afterEach(async () => {
  for (const app of started.splice(0)) await stop(app);
  for (const key of parts) await persistentStorage.removeItem(key);
});

test("what is stored has this shape; changing it needs a migration", async () => {
  await stop(await start());

  expect(await readPart("root")).toEqual({
    apis: {
      submitRequest: { isSubmitting: false, hasError: false },
      contactDetails: { isSubmitting: false, hasError: false },
    },
    boardingpasses: { isBoardingPassesLoading: false },
    bookings: {
      isFetchingAll: false,
      isFetchingSingle: false,
      isFetchingCAC: false,
      isAddingToCac: [],
    },
    bookingHistory: {},
    inbox: { loading: false },
    notifications: {
      asked: false,
      options: { AIRPORT_ALERTS: true, FLIGHT_CHANGES: true, INFORMATION: true },
    },
    system: {
      translationHashes: { en: expect.any(Object), de: expect.any(Object) },
      allowTracking: false,
      isOffline: false,
      preferredLocale: { id: "en_US", countryId: "US", language: "en" },
      preferredCurrency: { id: "USD", symbol: "$", cmsKey: "currencies/USD" },
      selectedOptimizelyEnvironment: "PRODUCTION",
      reviewDone: false,
      installationID: expect.stringMatching(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[\da-f-]{17}$/),
    },
    flightSearch: {
      topDestinations: [],
      searchResults: { data: [], isLoading: false },
      selectedTariffCompartments: {},
      selectedData: {
        journeyType: "ROUND_TRIP",
        pax: { adults: 1, adolescents: 0, children: 0, infants: 0 },
        paxDetails: {
          adults: [{ paxTypeId: "ADULT" }],
          adolescents: [],
          children: [],
          infants: [],
        },
        origins: [],
        destinations: [],
        outboundDate: "2025-01-02",
        inboundDate: "2025-01-01",
        tariff: {
          outbound: { ADULT: "", ADOLESCENT: "", CHILD: "", INFANT: "" },
          inbound: { ADULT: "", ADOLESCENT: "", CHILD: "", INFANT: "" },
        },
        isBritish: false,
      },
      bankAccount: null,
    },
    _persist: { version: 4, rehydrated: true },
  });
  for (const key of parts.slice(1)) expect(await readPart(key)).toEqual([]);
  expect(logError).not.toHaveBeenCalled();
});

test("changes survive a restart, those of the interface don't", async () => {
  const first = await start();
  first.store.dispatch(systemSlice.actions.setReviewDone(true));
  first.store.dispatch(uiSlice.actions.toggleInputBlocker(true));
  const { system } = first.store.getState();
  await stop(first);

  const { store } = await start();
  expect(store.getState().system).toEqual(system);
  expect(store.getState().ui.blockerActive).toBe(false);
});

test("a bank account is never stored, and one that an earlier version has left goes", async () => {
  const account = { accountHolder: "Ada Berg", iban: "DE89370400440532013000" };
  const record = { flightSearch: { bankAccount: account }, _persist: { version: 3 } };
  await persistentStorage.setItem("root", JSON.stringify(record));

  const app = await start();
  expect(app.store.getState().flightSearch.bankAccount).toBeNull();
  app.store.dispatch(flightSearchSlice.actions.setBankAccount(account));
  await stop(app);
  expect(await persistentStorage.getItem("root")).not.toMatch(/Ada|DE89/);
  expect(app.store.getState().flightSearch.bankAccount).toEqual(account);
});

describe.each(storedRecordExamples)("a record of version %s", (_version, entries) => {
  test("gives the passenger's data, with nothing busy, and is written anew", async () => {
    await persistentStorage.setItems(entries);

    const first = await start();
    await stop(first);
    for (const { store } of [first, await start()]) {
      const state = store.getState();
      expect(state.bookings.data).toEqual(expectedAfterRestore.bookings);
      expect(state.boardingpasses).toEqual({
        boardingPasses: expectedAfterRestore.boardingPasses,
        isBoardingPassesLoading: false,
      });
      expect(state.flightSearch.recentSearches).toEqual(expectedAfterRestore.recentSearches);
      expect(state.flightSearch).not.toHaveProperty("monthMatrix");
      expect(state.bookings).toMatchObject({ isFetchingAll: false, isFetchingSingle: false });
      expect(state.ui).toEqual(uiSlice.getInitialState());
    }
    expect(logError).not.toHaveBeenCalled();
    const { flightSearch, _persist } = await readPart("root");
    expect(flightSearch).not.toHaveProperty("monthMatrix");
    expect(_persist).toMatchObject({ version: 4 });
  });
});

test("what ran when the app was closed doesn't count as running, nor a network as lost", async () => {
  const submission = {
    data: { bookingReference: { reference: "1234567" }, informations: [] },
    ...{ isSubmitting: true, hasError: true },
  };
  const apis = { submitRequest: submission, contactDetails: submission };
  const { selectedData } = flightSearchSlice.getInitialState();
  const pax = { adults: 2, adolescents: 0, children: 0, infants: 0 };
  const search = { ...selectedData, pax, origins: ["FRA"], outboundDate: "2026-01-02" };
  const record = {
    apis,
    flightSearch: { selectedData: search },
    system: { isOffline: true },
    _persist: { version: 3 },
  };
  await persistentStorage.setItems([
    ["root", JSON.stringify(record)],
    ["root/bookings/data", JSON.stringify(expectedAfterRestore.bookings)],
  ]);

  const { store } = await start();
  expect(store.getState().system.isOffline).toBe(false);
  const restored = { ...submission, isSubmitting: false };
  expect(store.getState().apis).toEqual({ submitRequest: restored, contactDetails: restored });
  expect(store.getState().flightSearch.selectedData).toEqual({ ...selectedData, pax });
});

test.each<[string, (app: AppStore) => unknown]>([
  ["here", ({ store }) => store.dispatch(removeBooking("1234567"))],
  [
    "in another tab",
    ({ store: { getState, dispatch } }) =>
      dispatch(replaceState({ ...getState(), bookings: { ...getState().bookings, data: [] } })),
  ],
])("passengers' data leave the device with a booking that is removed %s", async (_, remove) => {
  const data = { bookingReference: { reference: "1234567" }, informations: [{ lastName: "Holm" }] };
  const apis = { submitRequest: { data }, contactDetails: { data } };
  await persistentStorage.setItems([
    ["root", JSON.stringify({ apis, _persist: { version: 3 } })],
    ["root/bookings/data", JSON.stringify(expectedAfterRestore.bookings)],
  ]);

  const app = await start();
  app.store.dispatch(systemSlice.actions.setReviewDone(true));
  expect(app.store.getState().apis).toMatchObject(apis);
  await remove(app);
  await app.writeState();
  expect(await persistentStorage.getItem("root")).not.toContain("Holm");
});

describe("of a record that is damaged", () => {
  const [booking] = expectedAfterRestore.bookings;
  const intactLists: [string, string][] = [["root/bookings/data", JSON.stringify([booking])]];

  test.each<[string, [string, string][]]>([
    ["no JSON at all", [...intactLists, ["root", "{broken"]]],
    ["no table", [...intactLists, ["root", "[1]"]]],
    [
      "slices and fields of another kind",
      [
        ...intactLists,
        [
          "root",
          JSON.stringify({
            apis: 7,
            bookings: 7,
            inbox: "{broken",
            system: { installationID: null },
          }),
        ],
      ],
    ],
    [
      "nothing where passengers' data were",
      [
        ...intactLists,
        ["root", JSON.stringify({ apis: { submitRequest: { data: null }, contactDetails: null } })],
      ],
    ],
    [
      "a number where the reference in passengers' data was",
      [
        ...intactLists,
        [
          "root",
          JSON.stringify({
            apis: {
              submitRequest: { data: { bookingReference: { reference: 7 } } },
              contactDetails: null,
            },
          }),
        ],
      ],
    ],
    [
      "lists that can't be read",
      [...intactLists, ["root/inbox/entries", "[{"], ["root/bookingHistory/data", '"text"']],
    ],
    [
      "lists with bad entries",
      [["root/bookings/data", JSON.stringify([null, booking, { bookingDetails: { items: [] } }])]],
    ],
    [
      "old entries that can't be migrated",
      [
        ...intactLists,
        [
          "root",
          JSON.stringify({
            boardingpasses: { boardingPasses: [{ pass: {} }, null] },
            flightSearch: { recentSearches: [{}, { data: { outboundTimestamp: "never" } }] },
          }),
        ],
      ],
    ],
  ])("the rest is kept: %s", async (_damage, entries) => {
    await persistentStorage.setItems(entries);

    const { store } = await start();
    const { apis, bookings, bookingHistory, boardingpasses, inbox, system, flightSearch } =
      store.getState();
    expect(bookings.data).toEqual([booking]);
    expect(apis).toEqual(apisSlice.getInitialState());
    expect(system.installationID).toBe(systemSlice.getInitialState().installationID);
    for (const list of [
      bookingHistory.data,
      boardingpasses.boardingPasses,
      inbox.entries,
      flightSearch.recentSearches,
    ]) {
      expect(list).toEqual([]);
    }
    expect(logError).toHaveBeenCalled();
  });
});

test("a booking that can't be drawn is set aside and stays stored", async () => {
  const [booking] = expectedAfterRestore.bookings;
  const unusable = { items: [], jws: "token" };
  const stored = [{ ...booking, bookingDetails: unusable }, booking];
  await persistentStorage.setItem("root/bookings/data", JSON.stringify(stored));

  const app = await start();
  const { bookingDetails: _, ...record } = stored[0] ?? {};
  const expected = [{ ...record, _unusableDetails: unusable }, booking];
  expect(app.store.getState().bookings.data).toEqual(expected);
  expect(logError).toHaveBeenCalledTimes(1);
  await stop(app);
  expect(await readPart("root/bookings/data")).toEqual(expected);
});

test("a printed gate that had changed before an update stays outdated", async () => {
  const describeBookings = (gate: string) => {
    const text = JSON.stringify(expectedAfterRestore.bookings);
    const flight = { carrier: "QV", flightNumber: "12", legDOTStatus: { gate } };
    return text.replaceAll('"origin"', `${JSON.stringify(flight).slice(1, -1)},"origin"`);
  };
  const pass = { flight: "QV12", gate: "A17" };
  const passenger = { id: "1", firstName: "Ann", lastName: "Sample", bookingReference: "1234567" };
  await persistentStorage.setItems([
    ["root/bookings/data", describeBookings("C04")],
    ["root/boardingpasses/boardingPasses", JSON.stringify([{ ...passenger, pass }])],
  ]);

  const { pending, fulfilled } = fetchBookings;
  const app = await start();
  app.store.dispatch({ type: pending.type });
  const meta = { archivedRefs: [], refreshed: JSON.parse(describeBookings("")) };
  app.store.dispatch({ type: fulfilled.type, payload: [], meta });
  await stop(app);
  const { boardingPasses } = (await start()).store.getState().boardingpasses;
  expect(boardingPasses).toMatchObject([{ pass, outdatedGate: "A17" }]);
});

test("a state that can't be read isn't written over", async () => {
  const list = JSON.stringify(expectedAfterRestore.bookings);
  await persistentStorage.setItem("root/bookings/data", list);
  jest.spyOn(persistentStorage, "getItem").mockRejectedValueOnce(new Error("Locked"));

  const app = await start();
  app.store.dispatch(systemSlice.actions.setReviewDone(true));
  await expect(app.writeState()).rejects.toThrow("Locked");
  expect(logError).toHaveBeenCalledTimes(1);
  expect(await persistentStorage.getItem("root/bookings/data")).toBe(list);
  started.pop();
});

test("a change elsewhere leaves the stored bookings alone", async () => {
  const [booking] = expectedAfterRestore.bookings;
  await persistentStorage.setItem("root/bookings/data", JSON.stringify([booking]));
  const app = await start();
  await persistentStorage.setItem("root/bookings/data", "[]");

  app.store.dispatch(systemSlice.actions.setReviewDone(true));
  await app.writeState();
  expect(await readPart("root")).toMatchObject({ system: { reviewDone: true } });
  expect(await readPart("root/bookings/data")).toEqual([]);
});

test("one reset empties the bookings and their history", async () => {
  const list = JSON.stringify(expectedAfterRestore.bookings);
  await persistentStorage.setItems([
    ["root/bookings/data", list],
    ["root/bookingHistory/data", list],
  ]);

  const { store } = await start();
  expect(store.getState().bookingHistory.data).toHaveLength(1);
  store.dispatch(bookingsSlice.actions.reset());
  expect(store.getState().bookings.data).toEqual([]);
  expect(store.getState().bookingHistory.data).toEqual([]);
});
