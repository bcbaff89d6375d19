import { useNavigation, usePreventRemove } from "@react-navigation/native";
import { askToLeave, type LeaveQuestion } from "@/services/platform/dialog";

/**
 * While the guard is on, whatever would close the calling screen is held back and the passenger is
 * asked. The question's leaving button gets the given function, which closes the screen after all.
 */
export const usePreventClose = (
  isGuardOn: boolean,
  createQuestion: (leave: () => void) => LeaveQuestion,
) => {
  const navigation = useNavigation();
  usePreventRemove(isGuardOn, ({ data }) =>
    askToLeave(createQuestion(() => navigation.dispatch(data.action))),
  );
};
