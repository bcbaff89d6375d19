import type { PropsWithChildren } from "react";
import { useForceUpdate } from "./useForceUpdate";

/** Nothing of the app is left while its version is too old. */
export const ForceUpdateGate = ({ children }: PropsWithChildren) =>
  useForceUpdate().forceUpdateElement ?? children;
