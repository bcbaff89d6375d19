/**
 * Also hears the key after the focus has come back from the browser's own bars to no element at all.
 * Returns the function that ends it.
 */
export const closeOnEscape = (layer: HTMLElement, close: () => void) => {
  const listen = (event: KeyboardEvent) => {
    const isForLayer = event.target === document.body || layer.contains(event.target as Node);
    const isDialogAbove = document.querySelector("dialog:modal") !== null;
    if (event.key !== "Escape" || event.defaultPrevented || !isForLayer || isDialogAbove) return;
    event.preventDefault();
    close();
  };
  // On the way down: text fields keep their keys from coming up again.
  document.addEventListener("keydown", listen, { capture: true });
  return () => document.removeEventListener("keydown", listen, { capture: true });
};
