import { createSignal } from "@/common/createSignal";
import { fetchRemoteConfigValues } from "@/config/fetchRemoteConfigValues";
import { fetchBookings } from "@/features/bookings";
import { loadFallbackTexts } from "@/i18n/loadTexts";
import { store } from "@/state/store";
import { asyncSystemActions } from "@/state/system/asyncSystemActions";
import { isOffline, networkBack } from "./networkBack";
import { runStep } from "./runStep";

const { loadAllTranslations, checkTariffs } = asyncSystemActions;

/** Settles when the data of the app's previous version are in the store. */
export const oldDataImported = createSignal();

const loads = {
  "asyncSystemActions.loadAllTranslations": () => store.dispatch(loadAllTranslations()).unwrap(),
  "asyncSystemActions.checkTariffs": () => store.dispatch(checkTariffs()).unwrap(),
  fetchBookings: async () => {
    await oldDataImported.promise;
    await store.dispatch(fetchBookings()).unwrap();
  },
};

const makeUpForLoads = async () => {
  await networkBack();
  await fetchRemoteConfigValues();
  await loadServedData();
};

/** Brings texts, tariffs and bookings up to date; without a network once more when it is back. */
export const loadServedData = async (): Promise<void> => {
  await Promise.all(
    Object.entries(loads).map(([name, load]) => runStep(`init>asyncStuff>${name}`, load)),
  );
  // The last to come: a start in another language can do without them.
  await runStep("init>asyncStuff>loadFallbackTexts", loadFallbackTexts);
  if (isOffline()) void makeUpForLoads();
};
