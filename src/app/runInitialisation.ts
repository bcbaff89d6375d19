import { removeBookingWithUnmatchedFilekeyInJwt } from "@/features/bookings";
import { addClientInterceptors } from "@/services/backend/clients/plainClient";
import { handleInitialOAuth } from "@/services/backend/guest-account/handleInitialOAuth";
import { store } from "@/state/store";
import { asyncSystemActions } from "@/state/system/asyncSystemActions";
import { servicesAddressed } from "./configuration";
import { loadServedData } from "./loadServedData";
import { runStep } from "./runStep";

const { dispatch } = store;

/** Whoever needs the guest's token waits for it; nobody else has to. */
const signInGuest = () =>
  void runStep("init>setupAppServices>handleInitialOAuth", handleInitialOAuth);

/** What runs once per process, one step after the other. Nobody waits for the answer about consent. */
const createSteps = (askForConsent: () => Promise<void>): Record<string, () => unknown> => ({
  "setupAppServices>addClientInterceptors": addClientInterceptors,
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
