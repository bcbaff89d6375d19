/*
 * Lets a developer pick the Optimizely environment. A choice is stored, the cached top
 * destinations are dropped and the app restarts.
 */
import { OptimizelyEnvironment } from "@/config/environments";
import { forgetTopDestinations } from "@/services/backend/queryClient";
import { restart } from "@/services/platform/restart";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { writeState } from "@/state/store";
import { systemSlice } from "@/state/system/systemSlice";
import { runAction } from "../runAction";
import { ChoiceList } from "./ChoiceList";

export const DeveloperOptimizelyEnvironmentScreen = () => {
  const dispatch = useAppDispatch();
  const chosen = useAppSelector(({ system }) => system.selectedOptimizelyEnvironment);

  const choose = (environment: OptimizelyEnvironment) =>
    void runAction("switchContentEnvironment", async () => {
      // The choice has to be in the store before the state is written, or the restarted app would
      // read the old one.
      dispatch(systemSlice.actions.setOptimizelyEnv(environment));
      // The restart waits for both; if either rejects, it does not happen.
      await Promise.all([forgetTopDestinations(), writeState()]);
      restart();
    });

  return (
    <ChoiceList values={Object.values(OptimizelyEnvironment)} chosen={chosen} onChoose={choose} />
  );
};
