import { useEffect, useMemo } from "react";
import { useInterval } from "@/common/hooks/useInterval";
import { type BookingLeg, fetchCheckInSummary } from "@/features/bookings";
import { isCheckInSummaryDue, selectCheckInSummaryByLeg } from "@/features/bookings/shared";
import { useAppDispatch, useAppSelector } from "@/state/hooks";

const MINUTE = 60_000;

/** Gate and terminal as the check-in service has them, kept fresh as long as the caller is there. */
export const useCheckInSummary = (leg: BookingLeg) => {
  const dispatch = useAppDispatch();
  const summary = useAppSelector(useMemo(() => selectCheckInSummaryByLeg(leg), [leg]));
  const load = () => void dispatch(fetchCheckInSummary(leg));

  // At each drawing: an earlier request may have failed.
  useEffect(() => {
    if (!summary) load();
  });
  useInterval(() => {
    if (isCheckInSummaryDue(leg, summary)) load();
  }, MINUTE);

  return summary;
};
