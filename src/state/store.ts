import { connectEnvironments } from "@/config/environments";
import { connectStore } from "@/i18n/storeConnection";
import { createAppStore } from "./createAppStore";
import { systemSlice } from "./system/systemSlice";

export const { store, persistor } = createAppStore();

connectEnvironments(() => store.getState().system);

connectStore({
  getNumberFormatSettings: () => store.getState().system.numberFormatSettings,
  setPreferredLocale: (locale) => {
    store.dispatch(systemSlice.actions.setPreferredLocale(locale));
  },
});
