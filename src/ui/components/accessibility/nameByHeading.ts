const HEADING = "h1, h2, h3, h4, h5, h6, [role=heading]";

/**
 * Gives a dialog of the browser its first heading as name, also one that comes later. Returns the
 * function that ends it.
 */
export const nameByHeading = (dialog: HTMLElement, headingID: string) => {
  const update = () => {
    const heading = dialog.querySelector(HEADING);
    if (heading && !heading.id) heading.id = headingID;
    if (heading) dialog.setAttribute("aria-labelledby", heading.id);
  };
  update();
  const observer = new MutationObserver(update);
  observer.observe(dialog, { childList: true, subtree: true });
  return () => observer.disconnect();
};
