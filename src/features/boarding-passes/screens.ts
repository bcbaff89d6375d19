import { withReferenceTexts } from "@/i18n/withReferenceTexts";
import { ModalScreen } from "@/navigation/routeNames";
import { lazyScreen } from "@/ui/navigation/lazyScreen";
import type { RouteEntry } from "@/ui/navigation/RouteEntry";
import { drawCloseButton } from "./drawCloseButton";

declare module "@/ui/navigation/RouteParams" {
  interface DeclaredParams {
    /**
     * Those of one booking, by its reservation code, or all. They open on the flight with the given
     * key, else on the one that is needed next.
     */
    [ModalScreen.BoardingPasses]: { bookingRef?: string; flightKey?: string } | undefined;
  }
}

const BoardingPassModal = lazyScreen(
  "BoardingPassModal",
  withReferenceTexts(() => import("./modal/BoardingPassModal")),
);

/** For whoever has passes: the modal then opens without a network. */
export const loadBoardingPassesAhead = async () => {
  const loadPictures = async () => (await import("./card/cardPictures")).loadCardPictures();
  await Promise.all([BoardingPassModal.load(), loadPictures()]);
};

export const boardingPassesRoute: RouteEntry = {
  name: ModalScreen.BoardingPasses,
  component: BoardingPassModal,
  options: { headerLeft: () => null, headerBackVisible: false, headerRight: drawCloseButton },
};
