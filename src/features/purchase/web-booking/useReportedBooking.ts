import { useEffect, useRef } from "react";
import { useTranslation } from "react-i18next";
import { isRecord } from "@/common/isRecord";
import { parseJson } from "@/common/parseJson";
import { fetchBooking } from "@/features/bookings";
import { flightSearchSlice } from "@/features/flight-search";
import { EventAction, EventCategory, trackFeatureUse } from "@/services/platform/analytics";
import { logError } from "@/services/platform/logging";
import { useAppDispatch } from "@/state/hooks";
import { requestAppStoreReview } from "@/state/system/requestAppStoreReview";
import { uiSlice } from "@/state/ui/uiSlice";
import { showTravelTab } from "@/ui/navigation/showTravelTab";

const readText = (value: unknown) => (typeof value === "string" ? value : "");

/** Nothing without a booking code: pages may send anything. */
const readReport = (message: string) => {
  const content = parseJson(message);
  if (!isRecord(content)) return undefined;
  const bookingReference = readText(content.bookingReference).trim();
  if (!bookingReference) return undefined;
  return {
    bookingReference,
    lastName: readText(content.lastName),
    departureDate: readText(content.departureDate),
  };
};

/**
 * Gives the function that takes what a cart's booking pages report and adds the booking to the app. It shows
 * the trip only to those who still look at the pages: the others may have begun something else.
 */
export const useReportedBooking = (cartId: string) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const areOpen = useRef(true);
  useEffect(
    () => () => {
      areOpen.current = false;
    },
    [],
  );

  return async (message: string): Promise<void> => {
    const report = readReport(message);
    if (!report) {
      const error = new Error("The booking pages sent a message without a booking code");
      logError({ functionName: "addBooking", error });
      return;
    }
    // It is bought, whether or not it can be loaded now: nothing may ask about it or delete its cart.
    dispatch(uiSlice.actions.setFinishedBooking(true));
    dispatch(flightSearchSlice.actions.forgetHandedOverCart(cartId));

    const { bookingReference, lastName, departureDate } = report;
    try {
      await dispatch(
        fetchBooking({
          lastName: { value: lastName },
          bookingRef: { value: bookingReference },
          deptDate: { value: departureDate },
        }),
      ).unwrap();
    } catch (error) {
      const additionalInfo = { bookingReference, departureDate };
      logError({ functionName: "addBooking", error, additionalInfo });
      trackFeatureUse(EventCategory.BOOKING_BOOK, EventAction.FAILED);
      return;
    }
    dispatch(uiSlice.actions.queueBannerNotification({ message: t("general:msg_booking_added") }));
    trackFeatureUse(EventCategory.BOOKING_BOOK, EventAction.COMPLETE);
    if (!areOpen.current) return;
    await showTravelTab(dispatch);
    void dispatch(requestAppStoreReview());
  };
};
