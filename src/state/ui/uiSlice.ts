/*
 * Keeps what lies over the screens: queued banners, one alert, the loading pop-up, the input
 * blocker and the flags that let modals close. Banners are added at the end and taken from the
 * front, so they appear in the order they came, whereas a new alert replaces the one before.
 */
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type {
  BannerNotification,
  LoadingPopUp,
  PreventCloseStates,
  UiAlert,
  UiState,
} from "./UiState";

export const initialLoadingPopUp: LoadingPopUp = { visible: false, text: "", isCancelable: false };

/**
 * The optional flags are left out here and read as undefined, thus as not finished, until they are
 * set.
 */
const initialState: UiState = {
  pendingBannerNotifications: [],
  blockerActive: false,
  loadingPopUp: initialLoadingPopUp,
  preventCloseStates: {
    finishedAddPersonalData: false,
    finishedOnlineCheckin: false,
    finishedAddPassengerDetails: false,
  },
};

/**
 * Builds the reducer for one flag. Assigning to the state is fine here because createSlice hands
 * over an Immer draft.
 */
const setFlag =
  (flag: keyof PreventCloseStates) =>
  (state: UiState, { payload }: PayloadAction<boolean>) => {
    state.preventCloseStates[flag] = payload;
  };

export const uiSlice = createSlice({
  name: "ui",
  initialState,
  reducers: {
    queueBannerNotification: (state, { payload }: PayloadAction<BannerNotification>) => {
      state.pendingBannerNotifications.push(payload);
    },
    disposeBannerNotification: (state) => {
      // On an empty queue this changes nothing.
      state.pendingBannerNotifications.shift();
    },
    /** For whoever tries again: the failure before is no longer news. */
    dropFailureNotifications: (state) => {
      state.pendingBannerNotifications = state.pendingBannerNotifications.filter(
        ({ isFailure }) => !isFailure,
      );
    },
    postAlert: (state, { payload }: PayloadAction<UiAlert>) => {
      state.alert = payload;
    },
    dismissAlert: (state) => {
      state.alert = undefined;
    },
    // Sets the state that the payload names and doesn't flip it. Nothing is taken over from the
    // pop-up before: showing it again with { visible: true } alone clears an earlier text and
    // makes it not cancelable.
    toggleLoadingIndicator: (
      state,
      { payload }: PayloadAction<Pick<LoadingPopUp, "visible"> & Partial<LoadingPopUp>>,
    ) => {
      const { visible, text = "", isCancelable = false } = payload;
      state.loadingPopUp = visible ? { visible, text, isCancelable } : initialLoadingPopUp;
    },
    toggleInputBlocker: (state, { payload }: PayloadAction<boolean>) => {
      state.blockerActive = payload;
    },
    setFinishedBooking: setFlag("finishedBooking"),
    setFinishedOnlineCheckin: setFlag("finishedOnlineCheckin"),
    setFinishedAddPersonalData: setFlag("finishedAddPersonalData"),
    setFinishedAddBillingContact: setFlag("finishedAddBillingContact"),
    setFinishedAddPassengerDetails: setFlag("finishedAddPassengerDetails"),
    setFinishedAddSepaDetails: setFlag("finishedAddSepaDetails"),
    // Also drops waiting banners and an open alert.
    reset: () => initialState,
  },
});
