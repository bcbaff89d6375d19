import { giveFocus } from "@/services/platform/giveFocus.web";

const listElementsBeside = (element: HTMLElement): HTMLElement[] => {
  const { parentElement } = element;
  // What lies directly in the page's body stands above the app: dialogs that ask, notices.
  if (!parentElement || parentElement === document.body) return [];
  const siblings = [...parentElement.children].filter((sibling) => sibling !== element);
  return [...(siblings as HTMLElement[]), ...listElementsBeside(parentElement)];
};

/** Shuts the rest of the app off for the keyboard and screen readers; returns the function that ends it. */
export const keepFocusInside = (element: HTMLElement, opener: Element | null) => {
  const shutOff = listElementsBeside(element).filter(({ inert }) => !inert);
  for (const other of shutOff) other.inert = true;
  if (!element.contains(document.activeElement)) giveFocus(element);

  return () => {
    for (const other of shutOff) other.inert = false;
    if (opener instanceof HTMLElement) giveFocus(opener);
  };
};
