import { useCallback, useEffect, useState } from "react";
import { useAfterFirstScreen } from "@/common/hooks/useAfterFirstScreen";
import { isLanded } from "@/features/bookings";
import { makeSelectUpcomingBookingSummary } from "@/features/bookings/shared";
import { withReferenceTexts } from "@/i18n/withReferenceTexts";
import { useAppIsActive } from "@/services/platform/appState";
import { useAppSelector } from "@/state/hooks";
import { LateLoadingIndicator } from "@/ui/navigation/LateLoadingIndicator";
import { lazyScreen } from "@/ui/navigation/lazyScreen";
import { UpcomingFlightSummaryCard } from "./summary/UpcomingFlightSummaryCard";
import type { BookedFlight } from "./useFlightOnHome";

const UpcomingFlightDetailCarousel = lazyScreen(
  "UpcomingFlightDetailCarousel",
  withReferenceTexts(() => import("./detail/UpcomingFlightDetailCarousel")),
);

/**
 * React would show the cards 300 ms late if it had to wait for them itself. Those of a later day come
 * once the countdown is on the screen.
 */
const useLoadedCarousel = (isNeeded: boolean) => {
  const [isLoaded, setIsLoaded] = useState(false);
  const load = useCallback(async () => {
    await UpcomingFlightDetailCarousel.load();
    setIsLoaded(true);
  }, []);
  useAfterFirstScreen(load, !isNeeded);

  useEffect(() => {
    if (isNeeded) void load();
  }, [isNeeded, load]);

  return isLoaded ? UpcomingFlightDetailCarousel : LateLoadingIndicator;
};

/** The next journey by what matters of it now. */
export const UpcomingFlightPanel = ({ booking, leg }: BookedFlight) => {
  // A selector answers by the time of its first call; whoever comes back needs the present one.
  const [selectSummary, setSelectSummary] = useState(makeSelectUpcomingBookingSummary);
  useAppIsActive(() => setSelectSummary(makeSelectUpcomingBookingSummary));
  const summary = useAppSelector(selectSummary);
  const isSoon = Boolean(summary?.withinFlightDetailsRange) && !isLanded(leg);
  const DetailCarousel = useLoadedCarousel(isSoon);

  return isSoon ? (
    <DetailCarousel key={booking.reference.reference} booking={booking} />
  ) : (
    <UpcomingFlightSummaryCard booking={booking} leg={leg} />
  );
};
