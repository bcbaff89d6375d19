import { useEffect } from "react";
import { loadBoardingPassesAhead } from "@/features/boarding-passes/screens";
import { DetailsScreen, TravelScreen } from "@/features/bookings/screens";
import { MoreScreen } from "@/features/more/screens";
import { useAppSelector } from "@/state/hooks";
import { loadPersistently } from "@/ui/navigation/loadPersistently";

/** The screens that lead to the passes, and the passes themselves. */
const loadWayToPasses = () =>
  Promise.all([
    ...[TravelScreen, DetailsScreen, MoreScreen].map((screen) => screen.load()),
    loadBoardingPassesAhead(),
  ]);

/** Fetches what shows the passes while there is a network; at the gate there may be none. */
export const useBoardingPassesAhead = (isStartupCompleted: boolean) => {
  const hasPasses = useAppSelector(
    ({ boardingpasses }) => boardingpasses.boardingPasses.length > 0,
  );

  useEffect(() => {
    if (isStartupCompleted && hasPasses) {
      void loadPersistently("useBoardingPassesAhead", loadWayToPasses);
    }
  }, [isStartupCompleted, hasPasses]);
};
