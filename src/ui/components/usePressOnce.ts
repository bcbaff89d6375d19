import { createContext, useContext, useRef } from "react";

/** As long as the next screen needs to cover the pressed control. */
const REPEAT_IN_MILLISECONDS = 500;

const ReadinessContext = createContext<() => boolean>(() => true);

/**
 * Lets an area say whether it takes presses yet: until then its controls ignore them, without being
 * disabled, so that the focus stays and screen readers notice nothing.
 */
export const PressReadinessProvider = ReadinessContext.Provider;

/**
 * For controls that send a request or open a screen: takes a press once, and not again while the
 * promise that the action returned is pending. Counters, switches, tabs and cards take every press.
 */
export const usePressOnce = <Values extends unknown[]>(
  action: ((...values: Values) => unknown) | null | undefined,
) => {
  const lastPress = useRef(Number.NEGATIVE_INFINITY);
  const isPending = useRef(false);
  const isReady = useContext(ReadinessContext);
  if (!action) return undefined;

  return (...values: Values) => {
    if (!isReady()) return;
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
