/*
 * Holds the app-wide settings: locale, currency, environments, tracking consent, tariffs and what
 * the device reports. Plain reducers store what they are given, while the results of the
 * asynchronous checks come in through the extra reducers. A reset goes back to the one initial
 * state of the process, except for the three fields told by the device.
 */
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { DEFAULT_CURRENCY } from "@/common/constants";
import { OptimizelyEnvironment, type ServerEnvironment } from "@/config/environments";
import { getDefaultLocale, type LocaleRecord } from "@/i18n/locales";
import type { NumberFormatSettings } from "@/services/platform/numberFormat";
import { createRandomUuid } from "@/services/platform/randomness";
import { asyncSystemActions } from "./asyncSystemActions";
import type { PreferredCurrency, SystemState } from "./SystemState";
import { initialTranslationHashes, type TranslationHashes } from "./TranslationHashes";

/** Built once per process; from the second start on the stored installation id replaces this one. */
const initialState: SystemState = {
  translationHashes: initialTranslationHashes,
  allowTracking: false,
  isOffline: false,
  preferredLocale: getDefaultLocale(),
  preferredCurrency: DEFAULT_CURRENCY,
  selectedOptimizelyEnvironment: OptimizelyEnvironment.Production,
  reviewDone: false,
  installationID: createRandomUuid(),
};

export const systemSlice = createSlice({
  name: "system",
  initialState,
  reducers: {
    setNetworkState: (state, { payload }: PayloadAction<boolean>) => {
      state.isOffline = payload;
    },
    setPreferredCurrency: (state, { payload }: PayloadAction<PreferredCurrency>) => {
      // The mark comes after the spread, so it wins over one in the payload.
      state.preferredCurrency = { ...payload, _setByUser: true };
    },
    setEnv: (state, { payload }: PayloadAction<ServerEnvironment>) => {
      state.selectedEnvironment = payload;
    },
    setOptimizelyEnv: (state, { payload }: PayloadAction<OptimizelyEnvironment>) => {
      state.selectedOptimizelyEnvironment = payload;
    },
    // The reset sets this back to false, as it isn't among the fields that are kept.
    setReviewDone: (state, { payload }: PayloadAction<boolean>) => {
      state.reviewDone = payload;
    },
    setPreferredLocale: (state, { payload }: PayloadAction<LocaleRecord>) => {
      state.preferredLocale = payload;
    },
    setTrackingEnabled: (state, { payload }: PayloadAction<boolean>) => {
      state.allowTracking = payload;
    },
    setIsScreenReaderEnabled: (state, { payload }: PayloadAction<boolean>) => {
      state.isScreenReaderEnabled = payload;
    },
    setNumberFormatSettings: (state, { payload }: PayloadAction<NumberFormatSettings>) => {
      state.numberFormatSettings = payload;
    },
    // Replaces the whole map, so the sender has to merge in the other languages first.
    // loadAllTranslations sends this action by its written-out type, so renaming the slice or this
    // reducer means changing that text as well.
    setTranslationHashes: (state, { payload }: PayloadAction<TranslationHashes>) => {
      state.translationHashes = payload;
    },
    /** What the device tells is told once, at the start, so it stays. */
    reset: ({ numberFormatSettings, isOffline, isScreenReaderEnabled }) => ({
      ...initialState,
      ...{ numberFormatSettings, isOffline, isScreenReaderEnabled },
    }),
  },
  // The order of the two tracking checks matters. The first overwrites allowTracking, the second
  // can only lower it: true and a refusal give false, but false and a permission stay false. Were
  // the first fulfilled last, it would undo the refusal.
  extraReducers: (builder) =>
    builder
      .addCase(asyncSystemActions.checkTariffs.fulfilled, (state, { payload }) => {
        state.availableTariffs = payload;
      })
      .addCase(asyncSystemActions.checkShouldTrackUser.fulfilled, (state, { payload }) => {
        state.allowTracking = payload;
      })
      .addCase(asyncSystemActions.checkIfAttEnabled.fulfilled, (state, { payload }) => {
        state.allowTracking = state.allowTracking && payload;
      }),
});
