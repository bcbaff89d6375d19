/*
 * Opens several stores over one storage, as browser tabs would, and checks that changes made side
 * by side all survive, that urgent changes are written soon and that a failed write is reported. A
 * tab is a store from `openTab`; the tests act on it by dispatching and then let `settle` write.
 * What was stored is mostly judged through a tab opened afterwards, because that one knows nothing
 * but the storage. Every test starts from the bookings 1 and 2.
 */
import { Alert, AppState } from "react-native";
import { wait } from "@/common/wait";
import { addBoardingPasses } from "@/features/boarding-passes";
import {
  type BookingRetrieval,
  bookingHistorySlice,
  bookingsSlice,
  removeBooking,
} from "@/features/bookings";
import { persistentStorage } from "@/services/platform/storage";
import { createAppStore } from "../createAppStore";
import { systemSlice } from "../system/systemSlice";
import { expectedAfterRestore } from "./storedRecordExamples";

/** The tabs that hear of each other's changes. */
const mockTabs = new Set<(keys: string[]) => void>();
/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock". The value is read when a tab connects, not when the mock is set up.
 */
let mockHears = true;
jest.mock("@/services/platform/storage/connectToOtherTabs", () => ({
  connectToOtherTabs: (onTold: (keys: string[]) => void) => {
    if (mockHears) mockTabs.add(onTold);
    // A tab is never told of its own change. One that doesn't hear is missing from the set but can
    // still tell the others.
    return (keys: string[]) => {
      for (const tellTab of mockTabs) if (tellTab !== onTold) tellTab(keys);
    };
  },
}));

async function openTab() {
  const { store, writeState } = createAppStore();
  // The tests read stored bookings straight after opening a tab, so this has to settle before the
  // tab is handed out.
  await writeState();
  return {
    ...store,
    writeState,
    getRefs: () => store.getState().bookings.data.map(({ bookingRef }) => bookingRef),
  };
}
type Tab = Awaited<ReturnType<typeof openTab>>;

const [booking] = expectedAfterRestore.bookings as unknown as BookingRetrieval[];
/**
 * The reference stands both on the booking and in its details, and the two have to agree.
 */
const make = (bookingRef: string) => {
  const reference = { reference: bookingRef };
  const bookingDetails = { ...booking?.bookingDetails, reference };
  return { ...booking, bookingRef, bookingDetails } as BookingRetrieval;
};
const add = (bookingRef: string) => (tab: Tab) =>
  tab.dispatch(bookingsSlice.actions.addBookingManually(make(bookingRef)));
const remove = (bookingRef: string) => (tab: Tab) => tab.dispatch(removeBooking(bookingRef));
const nothing = () => {};

/** Every stored booking is a new record after a refresh. */
const refresh = ({ getState, dispatch }: Tab) => {
  // The copies are new objects with the same `bookingRef`, so a merge that compared objects
  // instead of references would take them for other bookings.
  const refreshed = getState().bookings.data.map((record) => ({ ...record, surname: "Fresh" }));
  const payload = { archivedRefs: [], refreshed };
  dispatch({ type: "bookings/fetchBookings/fulfilled", payload: [], meta: payload });
};

const settle = async (...tabs: Tab[]) => {
  // The loop runs once per character of the text, so five rounds. The first tab writes before the
  // second in each round and can meet the second one's change only in a later round.
  for (const _ of "twice") for (const { writeState } of tabs) await writeState();
};

beforeEach(async () => {
  // One test below sets this to "background", which must not reach the next test.
  AppState.currentState = "active";
  mockTabs.clear();
  await persistentStorage.setItems([
    ["root/bookings/data", JSON.stringify([make("1"), make("2")])],
    ["root/bookingHistory/data", "[]"],
    ["root", "{}"],
  ]);
});

describe.each([
  ["that hear of each other", true],
  ["that don't", false],
])("two tabs %s", (_, hears) => {
  beforeEach(() => {
    mockHears = hears;
  });

  // Each row has the act of the first tab, the act of the second and the references expected in
  // the end. A removal wins over a refresh in either order: from 1 and 2, refreshing both while
  // the other tab removes 1 leaves only 2.
  test.each<[string, (tab: Tab) => unknown, (tab: Tab) => unknown, string[]]>([
    ["one adds", add("3"), nothing, ["1", "2", "3"]],
    ["both add", add("3"), add("4"), ["1", "2", "3", "4"]],
    ["one adds, the other removes", add("3"), remove("1"), ["2", "3"]],
    ["both remove", remove("2"), remove("1"), []],
    ["one refreshes, the other removes", refresh, remove("1"), ["2"]],
    ["one removes, the other refreshes", remove("1"), refresh, ["2"]],
    ["one refreshes, the other adds", refresh, add("3"), ["1", "2", "3"]],
  ])("at the same moment: %s", async (_what, actFirst, actSecond, expected) => {
    // Both tabs are open before either acts, so both start from the same stored state.
    const [first, second] = [await openTab(), await openTab()];
    actFirst(first);
    actSecond(second);
    await settle(first, second);

    // What is written later must not bring back an older state either.
    first.dispatch(systemSlice.actions.setReviewDone(true));
    second.dispatch(bookingHistorySlice.actions.addArchivedBooking(make("9")));
    // A refresh replaces every record, so both lists count as changed and are written again, even
    // by a tab that may still hold an outdated list.
    refresh(first);
    refresh(second);
    await settle(first, second);

    const later = await openTab();
    expect(later.getRefs().sort()).toEqual(expected);
    expect(later.getState().system.reviewDone).toBe(true);
    expect(later.getState().bookingHistory.data).toHaveLength(1);
    // Open tabs have to show the merged list only if they hear of each other; otherwise just the
    // storage is checked.
    for (const tab of hears ? [first, second] : []) expect(tab.getRefs().sort()).toEqual(expected);
  });
});

test("each tab writes only the small things that it has changed", async () => {
  const [first, second] = [await openTab(), await openTab()];
  first.dispatch(systemSlice.actions.setReviewDone(true));
  await settle(first);
  // The second tab was opened before `reviewDone` was stored, so writing its whole state would set
  // that back.
  second.dispatch(systemSlice.actions.setTrackingEnabled(true));
  await settle(second);
  const { system } = (await openTab()).getState();
  expect(system).toMatchObject({ reviewDone: true, allowTracking: true });
});

test("passes of one ticket and flight on two days, received in two tabs, are both kept", async () => {
  const days = ["05MAR 2045", "06MAR 2045"];
  const tabs = await Promise.all(days.map(openTab));
  for (const [index, departureDate] of days.entries()) {
    // Ticket, flight, name and booking reference are the same in both tabs, so only the departure
    // date tells the passes apart.
    const passes = [{ eTicket: "1", flight: "QV1", departureDate }];
    const passenger = { firstName: "Ann", lastName: "Sample", bookingReference: "ABCDEF", passes };
    await tabs[index]?.dispatch(addBoardingPasses(passenger));
  }
  await settle(...tabs);

  const { boardingPasses } = (await openTab()).getState().boardingpasses;
  expect(boardingPasses.map(({ pass }) => pass.departureDate).sort()).toEqual(days);
});

test.each<[string, (tab: Tab) => unknown, string, string]>([
  ["a booking has been added", add("3"), "root/bookings/data", '"3"'],
  [
    "the app leaves the foreground",
    ({ dispatch }) => {
      dispatch(systemSlice.actions.setTrackingEnabled(true));
      // No real event occurs in a test, so the listeners registered for "change" are called
      // directly.
      for (const [event, report] of jest.mocked(AppState.addEventListener).mock.calls) {
        if (event === "change") report("background" as never);
      }
    },
    "root",
    '"allowTracking":true',
  ],
  [
    "something changes in the background",
    ({ dispatch }) => {
      // Only the current state is changed and no event is reported, so the write has to follow
      // from the dispatch itself.
      AppState.currentState = "background";
      dispatch(systemSlice.actions.setTrackingEnabled(true));
    },
    "root",
    '"allowTracking":true',
  ],
])("no rest after a long write when %s", async (_, act, key, expected) => {
  const tab = await openTab();
  const { changeItems } = persistentStorage;
  // Only the first write is slowed, to at least 200 ms; later ones reach the real function. It is
  // taken from the storage before the spy replaces it, or the call inside would end up in the spy
  // again.
  jest.spyOn(persistentStorage, "changeItems").mockImplementationOnce(async (...given) => {
    await wait(200);
    await changeItems(...given);
  });
  tab.dispatch(systemSlice.actions.setReviewDone(true));
  await tab.writeState();

  act(tab);
  // The urgent change has to be stored within this time, although a long write has just ended.
  await wait(100);
  expect(await persistentStorage.getItem(key)).toContain(expected);
});

test("passengers hear once that a trip can't be stored, and again after it could", async () => {
  const alert = jest.spyOn(Alert, "alert").mockReturnValue();
  const tab = await openTab();
  const actAndCount = async (act: (tab: Tab) => unknown) => {
    act(tab);
    await wait(50);
    return alert.mock.calls.length;
  };

  const write = jest.spyOn(persistentStorage, "changeItems").mockRejectedValue(new Error("Full"));
  // A failed refresh stays silent, since the storage still holds bookings 1 and 2 and no entry
  // would be lost. Adding 3 would lose one, so the count becomes 1, and it stays there for 4.
  expect(await actAndCount(refresh)).toBe(0);
  expect(await actAndCount(add("3"))).toBe(1);
  expect(await actAndCount(add("4"))).toBe(1);
  write.mockRestore();
  // The refresh now succeeds and also stores 3 and 4, which had only been in the store. That ends
  // the silence, so the next failure raises the count to 2.
  expect(await actAndCount(refresh)).toBe(1);
  expect(await persistentStorage.getItem("root/bookings/data")).toContain('"4"');
  jest.spyOn(persistentStorage, "changeItems").mockRejectedValueOnce(new Error("Full"));
  expect(await actAndCount(add("5"))).toBe(2);
});
