import { useEffect } from "react";
import { store } from "@/state/store";
import { asyncSystemActions } from "@/state/system/asyncSystemActions";
import { useTheme } from "@/ui/design-system/theme";
import { loadUserCentrics } from "./loadUserCentrics";

let hasStarted = false;

const evaluateTracking = async () => {
  await store.dispatch(asyncSystemActions.checkShouldTrackUser());
};

/** Draws nothing. Starts what has to run once, after the start-up process. */
export const Init = ({ isStartupCompleted = false }: { isStartupCompleted?: boolean }) => {
  const { theme } = useTheme();

  useEffect(() => {
    if (!isStartupCompleted || hasStarted) return;
    hasStarted = true;
    void loadUserCentrics(evaluateTracking, undefined, theme);
  }, [isStartupCompleted, theme]);

  return null;
};
