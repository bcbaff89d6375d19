import { useEffect, useState } from "react";
import { appStartUpProcess } from "./appStartUpProcess";

/** Runs the start-up process once and tells when it has finished. */
export const useStartUp = () => {
  const [isStartupCompleted, setIsStartupCompleted] = useState(false);

  useEffect(() => {
    void appStartUpProcess().then(() => setIsStartupCompleted(true));
  }, []);

  return isStartupCompleted;
};
