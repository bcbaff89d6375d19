import { type PropsWithChildren, useEffect, useState } from "react";
import { createSignal } from "@/common/createSignal";
import { restored } from "@/state/store";

/** Settles when the restored state has been drawn for the first time. */
export const storedDataShown = createSignal();

/** Draws nothing until the stored state is back. */
export const StoredDataGate = ({ children }: PropsWithChildren) => {
  const [isRestored, setIsRestored] = useState(false);

  useEffect(() => void restored.then(() => setIsRestored(true)), []);
  useEffect(() => {
    if (isRestored) storedDataShown.settle();
  }, [isRestored]);

  return isRestored && children;
};
