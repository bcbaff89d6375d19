import { useEffect } from "react";
import { loadBoardingPassesAhead } from "@/features/boarding-passes/screens";
import { DetailsScreen, TravelScreen } from "@/features/bookings/screens";
import { InboxMessageModal, InboxScreen } from "@/features/inbox/screens";
import { MoreScreen } from "@/features/more/screens";
import { useAppSelector } from "@/state/hooks";
import { loadPersistently } from "@/ui/navigation/loadPersistently";

const loadBookings = () => Promise.all([TravelScreen.load(), DetailsScreen.load()]);
const loadMessages = () => Promise.all([InboxScreen.load(), InboxMessageModal.load()]);
const loadPasses = () => Promise.all([MoreScreen.load(), loadBoardingPassesAhead()]);

/** What the passenger sees first shares the network with nothing else. */
const TIME_FOR_FIRST_SCREEN = 2_000;

const useAhead = (isNeeded: boolean, load: () => Promise<unknown>) => {
  useEffect(() => {
    if (!isNeeded) return;
    const start = setTimeout(
      () => void loadPersistently("useScreensAhead", load),
      TIME_FOR_FIRST_SCREEN,
    );
    return () => clearTimeout(start);
  }, [isNeeded, load]);
};

/** Fetches the screens of whatever is stored while there is a network; at the gate there may be none. */
export const useScreensAhead = (isStartupCompleted: boolean) => {
  const hasBookings = useAppSelector(({ bookings }) => bookings.data.length > 0);
  const hasMessages = useAppSelector(({ inbox }) => inbox.entries.length > 0);
  const hasPasses = useAppSelector(
    ({ boardingpasses }) => boardingpasses.boardingPasses.length > 0,
  );

  useAhead(isStartupCompleted && hasPasses, loadPasses);
  useAhead(isStartupCompleted && hasBookings, loadBookings);
  useAhead(isStartupCompleted && hasMessages, loadMessages);
};
