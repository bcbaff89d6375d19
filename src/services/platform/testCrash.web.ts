import { useState } from "react";
import type * as phone from "./testCrash";

/** A page can't end itself: the calling component fails, as it would by a fault of its own. */
export const useTestCrash: typeof phone.useTestCrash = () => {
  const [isCrashed, setIsCrashed] = useState(false);
  if (isCrashed) throw new Error("Test crash");
  return () => setIsCrashed(true);
};
