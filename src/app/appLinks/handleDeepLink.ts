import { fetchBooking, isBookingPresent } from "@/features/bookings";
import { flightSearchSlice } from "@/features/flight-search";
import { i18n } from "@/i18n/i18n";
import { showDialog } from "@/services/platform/dialog";
import { logDebugInfo, logError } from "@/services/platform/logging";
import { store } from "@/state/store";
import { requestAppStoreReview } from "@/state/system/requestAppStoreReview";
import { uiSlice } from "@/state/ui/uiSlice";
import { showTravelTab } from "@/ui/navigation/showTravelTab";
import { servicesAddressed } from "../configuration";
import { storedDataShown } from "../StoredDataShown";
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
  return getState().ui.loadingPopUp.visible;
};

/** Leaves the screen alone: the passenger may be in the middle of something else. */
const announce = (message: string, isFailure = false) =>
  dispatch(queueBannerNotification({ message, isFailure }));

/** Adds the link's booking, unless it is there already, and shows it on the Travel tab. */
export const handleDeepLink = async (
  { booking }: DeepLinkParameters,
  type: DeepLinkType,
): Promise<void> => {
  const { bookingRef, lastName, deptDate } = booking;
  await storedDataShown.promise;
  dispatch(flightSearchSlice.actions.forgetHandedOverCartsOfDay(deptDate));
  if (getState().bookings.data.some((record) => isBookingPresent(record, bookingRef))) return;

  const isWaitedFor = await waitForServices();
  const form = {
    bookingRef: { value: bookingRef },
    lastName: { value: lastName },
    deptDate: { value: deptDate },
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
  } catch (error) {
    logError({ functionName: "handleDeepLink>fetchBooking", additionalInfo: { type }, error });
    const message = i18n.t("general:booking_not_found");
    if (isWaitedFor) showDialog({ title: i18n.t("general:alert"), message });
    else announce(message, true);
  } finally {
    if (isWaitedFor) dispatch(toggleLoadingIndicator({ visible: false }));
  }
};
