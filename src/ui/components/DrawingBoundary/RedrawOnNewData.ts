import { useEffect, useRef } from "react";
import { shallowEqual } from "react-redux";
import { useAppSelector } from "@/state/hooks";

/** Stands in for what couldn't be drawn, and tries again as soon as other bookings, passes or messages are stored. */
export const RedrawOnNewData = ({ onTryAgain }: { onTryAgain: () => void }) => {
  const stored = useAppSelector(
    ({ bookings, bookingHistory, boardingpasses, inbox }) => [
      bookings.data,
      bookings.legCheckInSummaries,
      bookingHistory.data,
      boardingpasses.boardingPasses,
      inbox.entries,
    ],
    shallowEqual,
  );
  const atFailure = useRef(stored);

  useEffect(() => {
    if (stored !== atFailure.current) onTryAgain();
  }, [stored, onTryAgain]);

  return null;
};
