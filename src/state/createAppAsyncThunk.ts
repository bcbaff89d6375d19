/*
 * Binds createAsyncThunk to the app's state and dispatch types, so thunks needn't name them.
 */
import { createAsyncThunk } from "@reduxjs/toolkit";
import type { AppDispatch, RootState } from "./RootState";

export const createAppAsyncThunk = createAsyncThunk.withTypes<{
  state: RootState;
  dispatch: AppDispatch;
}>();
