import type { ComponentProps, PropsWithChildren } from "react";
import { DrawingBoundary } from "./DrawingBoundary";
import { DrawingFailure } from "./DrawingFailure";
import { RedrawOnNewData } from "./RedrawOnNewData";

const ScreenFailure = (props: ComponentProps<typeof DrawingFailure>) => (
  <>
    <RedrawOnNewData {...props} />
    <DrawingFailure {...props} />
  </>
);

/** A screen that can't be drawn says so, until somebody tries again or other data are stored. */
export const ScreenBoundary = ({ children }: PropsWithChildren) => (
  <DrawingBoundary Fallback={ScreenFailure}>{children}</DrawingBoundary>
);
