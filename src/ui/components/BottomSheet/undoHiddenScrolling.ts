/**
 * A field that takes the focus while its sheet is still below the screen makes the browser scroll
 * there, even boxes that users can't scroll back. Returns the function that ends it.
 */
export const undoHiddenScrolling = (element: HTMLElement) => {
  const undo = ({ target }: Event) => {
    if (target instanceof HTMLElement && getComputedStyle(target).overflowY === "hidden") {
      target.scrollTop = 0;
    }
  };
  element.addEventListener("scroll", undo, true);
  return () => element.removeEventListener("scroll", undo, true);
};
