import type { PropsWithChildren } from "react";
import { DrawingBoundary } from "./DrawingBoundary";
import { RedrawOnNewData } from "./RedrawOnNewData";

/** For what works beside the screens: where it fails, it goes missing until other data are stored. */
export const BackgroundBoundary = ({ children }: PropsWithChildren) => (
  <DrawingBoundary Fallback={RedrawOnNewData}>{children}</DrawingBoundary>
);
