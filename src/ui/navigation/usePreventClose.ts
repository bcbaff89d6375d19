import { useNavigation, usePreventRemove } from "@react-navigation/native";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { askToLeave, type LeaveQuestion } from "@/services/platform/dialog";
import { useIsStillOpen } from "./useIsStillOpen";

/**
 * While the guard is on, whatever would close the calling screen is held back and the passenger is
 * asked. The question's leaving button gets the given function, which closes the screen after all,
 * after `onLeave`.
 */
export const usePreventClose = (
  isGuardOn: boolean,
  createQuestion: (leave: () => void) => LeaveQuestion,
  onLeave?: () => void,
) => {
  const navigation = useNavigation();
  const isStillOpen = useIsStillOpen();
  // There may be more to clean up when the passenger answers than when they were asked.
  const newestOnLeave = useNewestRef(onLeave);

  usePreventRemove(isGuardOn, ({ data }) =>
    askToLeave(
      createQuestion(() => {
        // What was being saved may have closed it behind the question; the screen below isn't meant.
        if (!isStillOpen()) return;
        newestOnLeave.current?.();
        navigation.dispatch(data.action);
      }),
    ),
  );
};
