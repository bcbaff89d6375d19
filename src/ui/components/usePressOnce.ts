import { useRef } from "react";

/** As long as the next screen needs to cover the pressed control. */
const REPEAT_IN_MILLISECONDS = 500;

/**
 * For controls that send a request or open a screen: takes a press once, and not again while the
 * promise that the action returned is pending. Counters, switches, tabs and cards take every press.
 */
export const usePressOnce = <Values extends unknown[]>(
  action: ((...values: Values) => unknown) | null | undefined,
) => {
  const lastPress = useRef(Number.NEGATIVE_INFINITY);
  const isPending = useRef(false);
  if (!action) return undefined;

  return (...values: Values) => {
    const now = performance.now();
    if (isPending.current || now - lastPress.current < REPEAT_IN_MILLISECONDS) return;
    lastPress.current = now;

    const result = action(...values);
    if (!(result instanceof Promise)) return;
    isPending.current = true;
    void result.finally(() => {
      isPending.current = false;
    });
  };
};
