import { useEffect } from "react";
import { createSignal } from "@/common/createSignal";

/** Settles when the restored state has been drawn for the first time. */
export const storedDataShown = createSignal();

/** Stands inside the persistence gate and draws nothing. */
export const StoredDataShown = () => {
  useEffect(() => storedDataShown.settle(), []);
  return null;
};
