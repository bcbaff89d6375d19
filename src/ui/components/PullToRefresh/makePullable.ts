/** Below it a movement still counts as a press. */
const SLOP = 8;
/** The content follows the finger only by this part. */
const RESISTANCE = 0.5;
const LONGEST_PULL = 96;

/** How far the indicator has to come down for the pull to count. */
export const PULL_DISTANCE = 64;

interface Listeners {
  onPull: (distance: number) => void;
  onRelease: (distance: number) => void;
}

interface Point {
  clientX: number;
  clientY: number;
}

/**
 * Reports how far a finger or the mouse pulls down what is scrolled to its top. Returns the function
 * that ends it.
 */
export const makePullable = (frame: HTMLElement, { onPull, onRelease }: Listeners) => {
  let start: Point | undefined;
  let distance: number | undefined;

  const take = ({ clientX, clientY }: Point) => {
    const isAtTop = (frame.firstElementChild?.scrollTop ?? 0) <= 0;
    start = isAtTop ? { clientX, clientY } : undefined;
  };

  const drag = (event: Event, { clientX, clientY }: Point) => {
    if (!start) return;
    const [across, down] = [clientX - start.clientX, clientY - start.clientY];
    if (distance === undefined) {
      if (Math.max(Math.abs(across), Math.abs(down)) < SLOP) return;
      if (down < Math.abs(across)) {
        start = undefined;
        return;
      }
    }
    // Otherwise the browser would take the movement for scrolling, and for its own way to reload.
    if (event.cancelable) event.preventDefault();
    getSelection()?.removeAllRanges();
    distance = Math.min(LONGEST_PULL, Math.max(0, (down - SLOP) * RESISTANCE));
    onPull(distance);
  };

  /**
   * The mouse's click comes at once; a later one is a press of its own, perhaps of a key. This outlives
   * the other listeners, which the refresh ends before the click.
   */
  const swallowClick = () => {
    const swallowing = new AbortController();
    const swallow = (event: Event) => {
      event.preventDefault();
      event.stopPropagation();
    };
    frame.addEventListener("click", swallow, { capture: true, signal: swallowing.signal });
    setTimeout(() => swallowing.abort());
  };

  const release = (isCounted: boolean) => {
    const pulled = distance;
    start = undefined;
    distance = undefined;
    if (pulled === undefined) return;
    swallowClick();
    onRelease(isCounted ? pulled : 0);
  };

  const listening = new AbortController();
  const { signal } = listening;
  const listen = <Name extends keyof HTMLElementEventMap>(
    target: HTMLElement | Window,
    name: Name,
    listener: (event: HTMLElementEventMap[Name]) => void,
    options?: AddEventListenerOptions,
  ) => target.addEventListener(name, listener as EventListener, { signal, ...options });

  listen(frame, "touchstart", ({ touches }) => {
    const [touch] = touches;
    if (touch && touches.length === 1) take(touch);
    else release(false);
  });
  listen(
    frame,
    "touchmove",
    (event) => {
      const [touch] = event.touches;
      if (touch) drag(event, touch);
    },
    { passive: false },
  );
  listen(frame, "touchend", () => release(true));
  listen(frame, "touchcancel", () => release(false));
  listen(frame, "mousedown", (event) => {
    if (event.button === 0) take(event);
  });
  listen(window, "mousemove", (event) => drag(event, event));
  listen(window, "mouseup", () => release(true));
  // The browser would drag a picture away instead.
  listen(frame, "dragstart", (event) => event.preventDefault());
  return () => listening.abort();
};
