import { useEffect, useMemo, useState } from "react";
import type { StackScreen } from "@/navigation/routeNames";
import { useClock } from "@/services/platform/appState";
import { logError } from "@/services/platform/logging";
import { useAppDispatch } from "@/state/hooks";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { summariseBooking } from "../flight-rules/summariseBooking";
import type { BookingRetrieval } from "../records/BookingRetrieval";
import { refreshCheckInStatusOfBooking } from "../refreshCheckInStatusOfBooking";
import { useBooking } from "../useBooking";
import { useReturnToList } from "../useReturnToList";
import { BookingOverview } from "./BookingOverview";
import { isCheckInStatusDue } from "./isCheckInStatusDue";

interface DetailsScreenProps {
  route: AppRoute<typeof StackScreen.BookingOverviewDetails>;
}

const getNow = () => Date.now();

/** Decides once, when the screen opens: what the refresh brings is no reason for another one. */
const useCheckInStatusRefresh = (booking: BookingRetrieval | undefined): void => {
  const dispatch = useAppDispatch();
  const [openedBooking] = useState(booking);

  useEffect(() => {
    if (openedBooking?.bookingRef && isCheckInStatusDue(openedBooking)) {
      void dispatch(refreshCheckInStatusOfBooking(openedBooking.bookingRef));
    }
  }, [dispatch, openedBooking]);
};

/** A stored booking. Without it, as after its removal, the passenger is back at the tab's list. */
export const DetailsScreen = ({ route }: DetailsScreenProps) => {
  const booking = useBooking(route.params.bookingRef);
  // Once a flight has left, the next one's boarding passes are needed, refreshed or not.
  const now = useClock(getNow);
  const summary = useMemo(
    () => summariseBooking(booking?.bookingDetails, undefined, new Date(now)),
    [booking, now],
  );
  const isMissing = !summary;
  useCheckInStatusRefresh(booking);
  useReturnToList(isMissing);

  useEffect(() => {
    if (isMissing) logError({ functionName: "BookingDetailsScreen", error: "Booking not found" });
  }, [isMissing]);

  if (!booking || !summary) return null;
  return (
    <BookingOverview booking={booking} summary={summary} bookingRef={route.params.bookingRef} />
  );
};
