import { isRecord } from "@/common/isRecord";
import { STATE_RECORD_KEY } from "@/services/platform/storage";
import type { RootState } from "../RootState";
import { getStorageKey, type LongList, longLists } from "./longLists";
import { mergeLists, mergeSlices } from "./mergeChanges";
import { STATE_VERSION } from "./migrateStoredState";
import type { StoredState } from "./StoredState";

/** What is written under one key. */
export interface StoredPart {
  key: string;
  /** Absent for the record with all that is small. */
  longList?: LongList;
  select: (state: RootState) => unknown;
  /** Gives undefined for what another tab can't have written. */
  read: (value: unknown) => unknown;
  /** The others' value with the changes that lead from `base` to `own`; itself when there are none. */
  merge: (base: unknown, own: unknown, others: unknown) => unknown;
}

/** Under the name and in the form in which earlier versions of the app look for it. */
const _persist = { version: STATE_VERSION, rehydrated: true };

/** A bank account is known only while its purchase is open. */
const selectSmallFields = ({ ui: _, flightSearch, ...slices }: RootState): StoredState => {
  const record: StoredState = {
    ...slices,
    flightSearch: { ...flightSearch, bankAccount: null },
    _persist,
  };
  for (const { slice, field } of longLists) {
    const { [field]: _list, ...rest } = record[slice] as StoredState;
    record[slice] = rest;
  }
  return record;
};

const asList = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
const getID = (longList: LongList) => (entry: unknown) =>
  isRecord(entry) ? longList.getID(entry) : entry;
const asFields = (value: unknown) => (isRecord(value) ? value : {});

/** The record comes last: one of an earlier version holds the lists itself until it is replaced. */
export const storedParts: readonly StoredPart[] = [
  ...longLists.map(
    (longList): StoredPart => ({
      key: getStorageKey(longList),
      longList,
      select: (state) => (state[longList.slice] as unknown as StoredState)[longList.field],
      read: longList.read,
      merge: (base, own, others) =>
        own === base
          ? others
          : mergeLists(asList(base), asList(own), asList(others), getID(longList)),
    }),
  ),
  {
    key: STATE_RECORD_KEY,
    select: selectSmallFields,
    read: (value) => (isRecord(value) ? value : undefined),
    merge: (base, own, others) => mergeSlices(asFields(base), asFields(own), asFields(others)),
  },
];

export const withList = (
  state: RootState,
  { slice, field }: LongList,
  list: unknown,
): RootState => ({ ...state, [slice]: { ...state[slice], [field]: list } });

/** Whether a restart would lose an entry that passengers rely on. */
export function wouldLoseEntries({ longList }: StoredPart, own: unknown, stored: unknown): boolean {
  if (!longList?.isReliedOn) return false;
  const storedIDs = new Set(asList(stored).map(getID(longList)));
  return asList(own).some((entry) => !storedIDs.has(getID(longList)(entry)));
}
