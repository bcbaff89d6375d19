/** Below it a movement still counts as a press. */
const DRAG_DISTANCE = 5;

/** How far a page has to be dragged to go on to the next one. */
const PART_OF_PAGE = 0.2;

/** Lets a mouse drag a row of pages as a finger does; returns the function that ends it. */
export const makeDraggable = (scroller: HTMLElement, interval: number) => {
  let start: { x: number; offset: number } | undefined;
  let isDragged = false;

  const take = ({ pointerType, button, clientX }: PointerEvent) => {
    isDragged = false;
    if (pointerType === "mouse" && button === 0) {
      start = { x: clientX, offset: scroller.scrollLeft };
    }
  };

  const drag = ({ clientX }: PointerEvent) => {
    if (!start) return;
    const distance = clientX - start.x;
    if (!isDragged && Math.abs(distance) < DRAG_DISTANCE) return;
    isDragged = true;
    scroller.style.scrollSnapType = "none";
    scroller.scrollLeft = start.offset - distance;
  };

  const snapAgain = () => {
    if (!start) scroller.style.scrollSnapType = "";
  };

  const release = () => {
    const released = start;
    start = undefined;
    if (!released || !isDragged) return;
    const moved = (scroller.scrollLeft - released.offset) / interval;
    const pages = Math.sign(moved) * Math.floor(Math.abs(moved) + 1 - PART_OF_PAGE);
    const left = Math.round(released.offset / interval + pages) * interval;
    scroller.addEventListener("scrollend", snapAgain, { once: true });
    // Its `scrollTo` is the phone's.
    scroller.scroll({ left, behavior: "smooth" });
    if (scroller.scrollLeft === left) snapAgain();
  };

  const press = (event: MouseEvent) => {
    if (!isDragged) return;
    event.preventDefault();
    event.stopPropagation();
  };
  const keepPictures = (event: Event) => event.preventDefault();

  const listening = new AbortController();
  const { signal } = listening;
  scroller.addEventListener("pointerdown", take, { signal });
  window.addEventListener("pointermove", drag, { signal });
  window.addEventListener("pointerup", release, { signal });
  scroller.addEventListener("click", press, { signal, capture: true });
  scroller.addEventListener("dragstart", keepPictures, { signal });
  return () => listening.abort();
};
