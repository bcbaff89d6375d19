/*
 * Creates the app's one store and connects the configuration and the language code to it. Both get
 * functions rather than values, so each read sees the current state.
 */
import { connectEnvironments } from "@/config/environments";
import { connectStore } from "@/i18n/storeConnection";
import { createAppStore } from "./createAppStore";
import { systemSlice } from "./system/systemSlice";

export const { store, restored, writeState } = createAppStore();

connectEnvironments(() => store.getState().system);

connectStore({
  getNumberFormatSettings: () => store.getState().system.numberFormatSettings,
  setPreferredLocale: async (locale) => {
    // Set earlier, the stored locale would replace it again.
    await restored;
    store.dispatch(systemSlice.actions.setPreferredLocale(locale));
  },
});
