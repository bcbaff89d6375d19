import { useEffect, useState } from "react";
import { isLanded } from "@/features/bookings";
import { makeSelectUpcomingBookingSummary, selectCurrentLeg } from "@/features/bookings/shared";
import { withReferenceTexts } from "@/i18n/withReferenceTexts";
import { useAppIsActive } from "@/services/platform/appState";
import { useAppSelector } from "@/state/hooks";
import { LateLoadingIndicator } from "@/ui/navigation/LateLoadingIndicator";
import { lazyScreen } from "@/ui/navigation/lazyScreen";
import { UpcomingFlightSummaryCard } from "./summary/UpcomingFlightSummaryCard";

const UpcomingFlightDetailCarousel = lazyScreen(
  "UpcomingFlightDetailCarousel",
  withReferenceTexts(() => import("./detail/UpcomingFlightDetailCarousel")),
);

/** React would show the cards 300 ms late if it had to wait for them itself. */
const useLoadedCarousel = () => {
  const [isLoaded, setIsLoaded] = useState(false);

  useEffect(() => {
    void UpcomingFlightDetailCarousel.load().then(() => setIsLoaded(true));
  }, []);

  return isLoaded ? UpcomingFlightDetailCarousel : LateLoadingIndicator;
};

/** The next journey by what matters of it now. */
export const UpcomingFlightPanel = () => {
  const DetailCarousel = useLoadedCarousel();
  const leg = useAppSelector(selectCurrentLeg);
  // A selector answers by the time of its first call; whoever comes back needs the present one.
  const [selectSummary, setSelectSummary] = useState(makeSelectUpcomingBookingSummary);
  useAppIsActive(() => setSelectSummary(makeSelectUpcomingBookingSummary));
  const summary = useAppSelector(selectSummary);

  if (!leg) return null;
  return summary?.withinFlightDetailsRange && !isLanded(leg) ? (
    <DetailCarousel />
  ) : (
    <UpcomingFlightSummaryCard leg={leg} />
  );
};
