/*
 * Asks the wallet once per mount whether it takes passes; a failed call is logged and counts as
 * no.
 */
import { useEffect, useState } from "react";
import { logError } from "@/services/platform/logging";
import { canAddPasses } from "@/services/platform/wallet";

/** True until the wallet has answered. */
export const useCanAddPasses = (): boolean => {
  const [canAdd, setCanAdd] = useState(true);

  useEffect(() => {
    canAddPasses().then(setCanAdd, (error: unknown) => {
      logError({ functionName: "useCanAddPasses", error });
      setCanAdd(false);
    });
  }, []);

  return canAdd;
};
