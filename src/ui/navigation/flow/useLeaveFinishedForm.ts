import { awaitStateUpdate } from "@/state/awaitStateUpdate";
import { useAppDispatch } from "@/state/hooks";
import { uiSlice } from "@/state/ui/uiSlice";
import { useAppNavigation } from "../useAppNavigation";

type FormFlag = Extract<keyof typeof uiSlice.actions, `setFinishedAdd${string}`>;

/** Closes a form that asks before it is left, once there is nothing to lose any more. */
export const useLeaveFinishedForm = (setFinished: FormFlag) => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();

  return async () => {
    dispatch(uiSlice.actions[setFinished](true));
    // The question is taken back with the next drawing.
    await awaitStateUpdate();
    navigation.goBack();
  };
};
