/*
 * Wraps a reducer so that lists from another tab are put into the state before the reducer runs on
 * that same action. Other actions, and a state that doesn't exist yet, go straight through.
 */
import { createAction, type Reducer } from "@reduxjs/toolkit";
import type { RootState } from "../RootState";

interface ChangedList {
  slice: keyof RootState;
  field: string;
  list: unknown;
}

/** Brings into the store what another tab has changed. */
export const takeOverLists = createAction<ChangedList[]>("state/takeOverLists");

export const withTakenOverLists =
  (reducer: Reducer<RootState>): Reducer<RootState> =>
  (state, action) => {
    if (!state || !takeOverLists.match(action)) return reducer(state, action);
    const changed = { ...state };
    for (const { slice, field, list } of action.payload) {
      // Spreads the slice from `changed`, not from `state`, so that two lists of one slice are
      // both kept.
      Object.assign(changed, { [slice]: { ...changed[slice], [field]: list } });
    }
    return reducer(changed, action);
  };
