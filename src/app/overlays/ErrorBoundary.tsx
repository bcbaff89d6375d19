import type { PropsWithChildren } from "react";
import { hideSplashScreen } from "@/services/platform/splashScreen";
import { DrawingBoundary } from "@/ui/components/DrawingBoundary";
import { FallbackComponent } from "./FallbackComponent";

/** When drawing fails, the error page takes the place of the whole app until it is started again. */
export const ErrorBoundary = ({ children }: PropsWithChildren) => (
  <DrawingBoundary Fallback={FallbackComponent} onError={hideSplashScreen}>
    {children}
  </DrawingBoundary>
);
