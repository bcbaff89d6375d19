import { useEffect, useMemo, useReducer } from "react";
import { useInterval } from "@/common/hooks/useInterval";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { type BookingLeg, fetchCheckInSummary, getLegID } from "@/features/bookings";
import { isCheckInSummaryDue, selectCheckInSummaryByLeg } from "@/features/bookings/shared";
import { useAppDispatch, useAppSelector } from "@/state/hooks";

const MINUTE = 60_000;

/**
 * Gate and terminal as the check-in service has them, kept fresh as long as the caller is there. The
 * caller is drawn again every minute, since it is by their age that they count.
 */
export const useCheckInSummary = (leg: BookingLeg) => {
  const dispatch = useAppDispatch();
  const legID = getLegID(leg);
  const summary = useAppSelector(useMemo(() => selectCheckInSummaryByLeg(leg), [leg]));
  const isRefreshing = useAppSelector(({ bookings }) => bookings.isFetchingAll);
  const [, drawAgain] = useReducer((minutes: number) => minutes + 1, 0);

  const load = () => void dispatch(fetchCheckInSummary(leg));
  const loadIfDue = () => {
    if (isCheckInSummaryDue(leg, summary)) load();
  };
  const loadIfMissingOrDue = useNewestRef(summary ? loadIfDue : load);

  // A pull refreshes the bookings, and so does the return to the app.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them is a moment to ask
  useEffect(() => loadIfMissingOrDue.current(), [legID, isRefreshing]);
  useInterval(() => {
    loadIfDue();
    drawAgain();
  }, MINUTE);

  return summary;
};
