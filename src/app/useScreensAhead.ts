/*
 * Prepares what later screens need once the start-up has completed. The loaders are made once,
 * outside the hook, and each hands its work to loadPersistently under the same name. The hook
 * reads from the store which kinds of data exist and passes each loader with its condition to
 * useAfterFirstScreen. A condition can turn true later, for example when the first booking is
 * stored.
 */
import { useAfterFirstScreen } from "@/common/hooks/useAfterFirstScreen";
import { loadBoardingPassesAhead } from "@/features/boarding-passes/screens";
import { DetailsScreen, TravelScreen } from "@/features/bookings/screens";
import { OnlineCheckInScreen } from "@/features/check-in/screens";
import { InboxMessageModal, InboxScreen } from "@/features/inbox/screens";
import { MoreScreen } from "@/features/more/screens";
import { keepAppFiles } from "@/services/platform/appFiles";
import { useAppSelector } from "@/state/hooks";
import { loadPersistently } from "@/ui/navigation/loadPersistently";

/**
 * Starts nothing by itself: the function it returns does, and that function stays the same one
 * from render to render.
 */
const loadAhead = (load: () => Promise<unknown>) => () => loadPersistently("useScreensAhead", load);

/**
 * The import sits inside the loader, so a failure to fetch the module rejects the same promise as
 * a failure to load the pictures.
 */
const loadHeaders = loadAhead(async () =>
  (await import("@/ui/navigation/loadHeaderPictures")).loadHeaderPictures(),
);
const loadBookings = loadAhead(() =>
  Promise.all([TravelScreen.load(), DetailsScreen.load(), OnlineCheckInScreen.load()]),
);
const loadMessages = loadAhead(() => Promise.all([InboxScreen.load(), InboxMessageModal.load()]));
const loadPasses = loadAhead(() => Promise.all([MoreScreen.load(), loadBoardingPassesAhead()]));

/** Fetches the screens of whatever is stored while there is a network; at the gate there may be none. */
export const useScreensAhead = (isStartupCompleted: boolean) => {
  const hasBookings = useAppSelector(({ bookings }) => bookings.data.length > 0);
  const hasMessages = useAppSelector(({ inbox }) => inbox.entries.length > 0);
  const hasPasses = useAppSelector(
    ({ boardingpasses }) => boardingpasses.boardingPasses.length > 0,
  );

  useAfterFirstScreen(keepAppFiles, isStartupCompleted);
  useAfterFirstScreen(loadHeaders, isStartupCompleted);
  useAfterFirstScreen(loadPasses, isStartupCompleted && hasPasses);
  useAfterFirstScreen(loadBookings, isStartupCompleted && hasBookings);
  useAfterFirstScreen(loadMessages, isStartupCompleted && hasMessages);
};
