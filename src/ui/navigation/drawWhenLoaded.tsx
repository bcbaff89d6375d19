import { type ReactNode, Suspense } from "react";
import { LateLoadingIndicator } from "./LateLoadingIndicator";

/** The `screenLayout` of navigators with lazily loaded screens: their headers are there at once. */
export const drawWhenLoaded = ({ children }: { children: ReactNode }) => (
  <Suspense fallback={<LateLoadingIndicator />}>{children}</Suspense>
);
