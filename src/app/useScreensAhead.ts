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

const useAhead = (isNeeded: boolean, load: () => Promise<unknown>) => {
  useEffect(() => {
    if (isNeeded) void loadPersistently("useScreensAhead", load);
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
