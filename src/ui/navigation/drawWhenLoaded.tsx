import { type ReactNode, Suspense } from "react";
import { ScreenBoundary } from "@/ui/components/DrawingBoundary";
import { LateLoadingIndicator } from "./LateLoadingIndicator";

/**
 * The `screenLayout` of navigators with lazily loaded screens: their headers are there at once. A
 * screen that can't be drawn leaves headers, tabs and all other screens as they are.
 */
export const drawWhenLoaded = ({ children }: { children: ReactNode }) => (
  <ScreenBoundary>
    <Suspense fallback={<LateLoadingIndicator />}>{children}</Suspense>
  </ScreenBoundary>
);
