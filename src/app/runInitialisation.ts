import { removeBookingWithUnmatchedFilekeyInJwt } from "@/features/bookings";
import { importOldData } from "@/features/home";
import { addClientInterceptors } from "@/services/backend/clients/plainClient";
import { handleInitialOAuth } from "@/services/backend/guest-account/handleInitialOAuth";
import { store, writeState } from "@/state/store";
import { asyncSystemActions } from "@/state/system/asyncSystemActions";
import { servicesAddressed } from "./configuration";
import { loadServedData, oldDataImported } from "./loadServedData";
import { runStep } from "./runStep";

const { dispatch } = store;

/** Whoever needs the guest's token waits for it; nobody else has to. */
const signInGuest = () =>
  void runStep("init>setupAppServices>handleInitialOAuth", handleInitialOAuth);

/** Without a network the old bookings are taken over as they are, so nothing is waited for. */
const startImport = () => void dispatch(importOldData(writeState)).then(oldDataImported.settle);

/** What runs once per process, one step after the other. Nobody waits for the answer about consent. */
const createSteps = (askForConsent: () => Promise<void>): Record<string, () => unknown> => ({
  "setupAppServices>addClientInterceptors": addClientInterceptors,
  startImport,
  waitForAddresses: () => servicesAddressed.promise,
  askForConsent: () => void askForConsent(),
  signInGuest,
  loadServedData,
  checkTrackingPermission: () => void dispatch(asyncSystemActions.checkIfAttEnabled()),
  removeBookingsOfOtherTokens: () => dispatch(removeBookingWithUnmatchedFilekeyInJwt()),
});

export const runInitialisation = async (askForConsent: () => Promise<void>): Promise<void> => {
  for (const [name, run] of Object.entries(createSteps(askForConsent))) {
    await runStep(`init>${name}`, run);
  }
};
