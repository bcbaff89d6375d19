import { useEffect } from "react";
import { removeTime } from "@/common/dates";
import {
  type BookingPax,
  type BookingRetrieval,
  getBookingAlphaNumericRef,
} from "@/features/bookings";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { apisSlice } from "../apisSlice";
import { transformPassengerToApisDataBase } from "../records/ApisSubmitRequest";
import { useBookingAndPassengers } from "../useBookingAndPassengers";

const { setSubmitRequest, resetSubmitRequest } = apisSlice.actions;

const createEntry = (booking: BookingRetrieval | undefined, pax: BookingPax[]) => {
  const bookingRef = getBookingAlphaNumericRef(booking?.bookingDetails);
  if (!bookingRef || !booking?.flightDate) return undefined;
  return transformPassengerToApisDataBase({
    pax,
    bookingRef,
    deptDate: removeTime(booking.flightDate),
  });
};

/**
 * The entry of one booking, from the opening of the screen to its closing. One that a closed app has
 * left is continued.
 */
export const useApisEntry = (bookingRef: string) => {
  const dispatch = useAppDispatch();
  const { booking, passengers } = useBookingAndPassengers(bookingRef);
  const submission = useAppSelector(({ apis }) => apis.submitRequest);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening
  useEffect(() => {
    const { data } = submission;
    const created = createEntry(booking, passengers);
    const isContinued =
      data?.bookingReference.reference === created?.bookingReference.reference &&
      data?.informations.length === created?.informations.length;
    if (created && !isContinued) {
      // What another entry has left may have failed.
      dispatch(resetSubmitRequest());
      dispatch(setSubmitRequest(created));
    }
    return () => {
      dispatch(resetSubmitRequest());
    };
  }, []);

  const rows = (submission.data?.informations ?? []).map((information) => ({
    information,
    passenger: passengers[information.paxRef.paxIndex],
  }));
  return { ...submission, rows };
};
