import type { PropsWithChildren, RefObject } from "react";

export interface DragGuardProps {
  isOpen: RefObject<boolean>;
}

/** The phone takes the touch away from what lies in a row as soon as the row is dragged. */
export const DragGuard = ({ children }: PropsWithChildren<DragGuardProps>) => children;
