import { fetchBookings, removeBookingWithUnmatchedFilekeyInJwt } from "@/features/bookings";
import { importOldData } from "@/features/home";
import { loadInboxMessages } from "@/features/inbox";
import { i18n } from "@/i18n/i18n";
import { addClientInterceptors } from "@/services/backend/clients/plainClient";
import { handleInitialOAuth } from "@/services/backend/guest-account/handleInitialOAuth";
import { subscribeToAppState } from "@/services/platform/appState";
import { deviceMessaging } from "@/services/platform/deviceMessaging";
import { logDebugInfo } from "@/services/platform/logging";
import { marketingPush } from "@/services/platform/marketingPush";
import { subscribeToNetwork } from "@/services/platform/network";
import { deletePictureStrips } from "@/services/platform/passportCamera/deletePictureStrips";
import { store, writeState } from "@/state/store";
import { asyncSystemActions } from "@/state/system/asyncSystemActions";
import { servicesAddressed } from "./configuration";
import { loadServedData, oldDataImported } from "./loadServedData";
import { runStep } from "./runStep";
import { stateReached } from "./stateReached";

const { dispatch } = store;

/** Whoever needs the guest's token waits for it; nobody else has to. */
const signInGuest = () =>
  void runStep("init>setupAppServices>handleInitialOAuth", handleInitialOAuth);

/** Without a network the old bookings are taken over as they are, so nothing is waited for. */
const startImport = () => void dispatch(importOldData(writeState)).then(oldDataImported.settle);

const loadInbox = () => void dispatch(loadInboxMessages());

/**
 * For as long as the app runs. The message itself isn't read: the inbox holds it, too. Nobody announces
 * those that have come in the background or without a network.
 */
const listenToMessages = () => {
  deviceMessaging.subscribe(() => {
    void logDebugInfo(
      "Got pns foreground >>>> probably Android, ios isnt firing this as content-available is missing",
    );
    loadInbox();
  });
  subscribeToAppState((state) => {
    if (state === "active") loadInbox();
  });
  let wasConnected = true;
  subscribeToNetwork((isConnected) => {
    if (isConnected && !wasConnected) loadInbox();
    wasConnected = isConnected;
  });
};

const enablePush = () =>
  void runStep("init>enablePush", async () => {
    if (!(await marketingPush.isPushEnabled())) await marketingPush.enablePush();
  });

/** Bookings name cities and classes in the language that they were asked for in. */
const followLanguage = () => {
  i18n.on("languageChanged", async () => {
    await stateReached(({ bookings }) => !bookings.isFetchingAll);
    void dispatch(fetchBookings());
  });
};

/** What runs once per process, one step after the other. Nobody waits for the answer about consent. */
const createSteps = (askForConsent: () => Promise<void>): Record<string, () => unknown> => ({
  "setupAppServices>addClientInterceptors": addClientInterceptors,
  startImport,
  deletePictureStrips,
  waitForAddresses: () => servicesAddressed.promise,
  askForConsent: () => void askForConsent(),
  signInGuest,
  followLanguage,
  loadInbox,
  listenToMessages,
  enablePush,
  loadServedData,
  checkTrackingPermission: () => void dispatch(asyncSystemActions.checkIfAttEnabled()),
  removeBookingsOfOtherTokens: () => dispatch(removeBookingWithUnmatchedFilekeyInJwt()),
});

export const runInitialisation = async (askForConsent: () => Promise<void>): Promise<void> => {
  for (const [name, run] of Object.entries(createSteps(askForConsent))) {
    await runStep(`init>${name}`, run);
  }
};
