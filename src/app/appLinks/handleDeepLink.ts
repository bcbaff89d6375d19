import {
  BookingLoadErrorMessage,
  fetchBooking,
  getCurrentBookings,
  isBookingLoadError,
  isBookingStored,
  refusals,
} from "@/features/bookings";
import { flightSearchSlice } from "@/features/flight-search";
import { i18n } from "@/i18n/i18n";
import { showDialog } from "@/services/platform/dialog";
import { logDebugInfo, logError } from "@/services/platform/logging";
import { store } from "@/state/store";
import { requestAppStoreReview } from "@/state/system/requestAppStoreReview";
import { uiSlice } from "@/state/ui/uiSlice";
import { showTravelTab } from "@/ui/navigation/showTravelTab";
import { servicesAddressed } from "../configuration";
import { networkBack } from "../networkBack";
import { storedDataShown } from "../StoredDataGate";
import { stateReached } from "../stateReached";
import { screensReady } from "./screensReady";

export const DeepLinkType = { ADD_BOOKING: "add_booking" } as const;
export type DeepLinkType = (typeof DeepLinkType)[keyof typeof DeepLinkType];

interface DeepLinkParameters {
  booking: Record<"bookingRef" | "lastName" | "deptDate", string>;
}

const { queueBannerNotification, toggleLoadingIndicator } = uiSlice.actions;
const { dispatch, getState } = store;

const showLoading = (options?: { isCancelable: boolean }) =>
  dispatch(
    toggleLoadingIndicator({ visible: true, text: i18n.t("general:msg_loading1"), ...options }),
  );

/**
 * With a bad network this may take long: the app can be used meanwhile. Tells whether the passenger has
 * left the window open, and so still waits.
 */
const waitForServices = async () => {
  showLoading({ isCancelable: true });
  await Promise.all([screensReady.promise, servicesAddressed.promise]);
  await networkBack();
  return getState().ui.loadingPopUp.visible;
};

const hasSearchEnded = () => !getState().bookings.isFetchingSingle;

/** Only one booking can be asked for at a time, and the passenger may be searching one just now. */
const waitForSearch = async (isWaitedFor: boolean) => {
  if (hasSearchEnded()) return isWaitedFor;
  if (isWaitedFor) showLoading({ isCancelable: true });
  await stateReached(hasSearchEnded);
  return isWaitedFor && getState().ui.loadingPopUp.visible;
};

/** Leaves the screen alone: the passenger may be in the middle of something else. */
const announce = (message: string, isFailure = false) =>
  dispatch(queueBannerNotification({ message, isFailure }));

const { BOOKING_NOT_FOUND, SERVER_ERROR } = BookingLoadErrorMessage;

const isAnswer = (failure: unknown) =>
  isBookingLoadError(failure) && failure.message !== SERVER_ERROR;

const addBooking = async (
  { booking }: DeepLinkParameters,
  type: DeepLinkType,
  isWaitedFor: boolean,
): Promise<boolean> => {
  const form = {
    bookingRef: { value: booking.bookingRef },
    lastName: { value: booking.lastName },
    deptDate: { value: booking.deptDate },
  };
  try {
    if (isWaitedFor) {
      showLoading();
      await showTravelTab(dispatch);
    }
    await dispatch(fetchBooking(form)).unwrap();
    void logDebugInfo("handleDeepLink: fetchBooking: success");
    if (isWaitedFor) void dispatch(requestAppStoreReview());
    else announce(i18n.t("general:msg_booking_added"));
    return true;
  } catch (error) {
    // Only the answer has told that the trip is there already, under another code.
    if (error === refusals.duplicatedBooking) return true;
    logError({ functionName: "handleDeepLink>fetchBooking", additionalInfo: { type }, error });
    const isAnswered = isAnswer(error);
    const message = i18n.t(`general:${isAnswered ? BOOKING_NOT_FOUND : SERVER_ERROR}`);
    if (isWaitedFor) showDialog({ title: i18n.t("general:alert"), message });
    else announce(message, true);
    return isAnswered;
  } finally {
    if (isWaitedFor) dispatch(toggleLoadingIndicator({ visible: false }));
  }
};

let lastAddition: Promise<unknown> = Promise.resolve();

/**
 * Adds the link's booking, unless it is there already, and shows it on the Travel tab. False when no
 * service has answered: the link can be tried again.
 */
export const handleDeepLink = async (
  parameters: DeepLinkParameters,
  type: DeepLinkType,
): Promise<boolean> => {
  const { bookingRef, deptDate } = parameters.booking;
  await storedDataShown.promise;
  dispatch(flightSearchSlice.actions.forgetHandedOverCartsOfDay(deptDate));
  if (isBookingStored(getCurrentBookings(getState().bookings.data), bookingRef)) return true;

  const isWaitedFor = await waitForServices();
  // Several links may have waited for the network.
  const addition = lastAddition.then(async () =>
    addBooking(parameters, type, await waitForSearch(isWaitedFor)),
  );
  lastAddition = addition.catch(() => {});
  return addition;
};
