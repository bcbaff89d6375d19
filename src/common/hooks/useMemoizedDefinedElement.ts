import { type ReactNode, useRef } from "react";

import { isTruthy } from "../truthiness";

/** Keeps the last element that was there, so that a container can still show it while it closes. */
export function useMemoizedDefinedElement(element: ReactNode): ReactNode {
  const lastDefined = useRef(element);
  if (isTruthy(element)) {
    lastDefined.current = element;
  }
  return lastDefined.current;
}
