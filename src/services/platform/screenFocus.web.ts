import { giveFocus, isTouchScreen } from "./giveFocus.web";
import type * as phone from "./screenFocus";

const HEADING = "h1, h2, h3, [role=heading]";
const WINDOW_ABOVE = "dialog, [aria-modal=true]";
const TEXT_FIELD = "input:not([readonly]), textarea:not([readonly])";
const NAMING_ATTRIBUTES = ["role", "aria-label", "data-testid"];

const isShown = (element: Element) => element.getClientRects().length > 0;

const listShown = (selector: string) =>
  [...document.querySelectorAll<HTMLElement>(selector)].filter(
    (element) => !element.closest(WINDOW_ABOVE) && isShown(element),
  );

/** The control, or the one that has taken its place since. */
const findAgain = (control: HTMLElement) => {
  if (control.isConnected && isShown(control)) return control;
  return listShown(control.tagName).find((candidate) =>
    NAMING_ATTRIBUTES.every((name) => candidate.getAttribute(name) === control.getAttribute(name)),
  );
};

const opensKeyboard = (element: Element) => element.matches(TEXT_FIELD) && isTouchScreen();

interface Focus {
  element: HTMLElement;
  place: string;
  /** The first heading of the screen. */
  title: string | null | undefined;
}

/** Dialogs and sheets keep the focus for themselves and give it back when they close. */
const createFocusFollower = (getPlace: () => string) => {
  const leavingControls = new Map<string, HTMLElement>();
  let shownPlace = getPlace();
  let lastFocus: Focus | undefined;
  let lastTitle: Focus["title"];
  let leavingControl: HTMLElement | undefined;
  /** Has the focus until something better is there. */
  let stopgap: HTMLElement | undefined;

  /** Nothing has the focus, or what had it on the last screen. */
  const isFree = () => {
    const { activeElement } = document;
    if (!activeElement || activeElement === document.body) return true;
    if (activeElement === stopgap) return true;
    return activeElement === lastFocus?.element && !getPlace().startsWith(lastFocus.place);
  };

  const takeFocus = () => {
    if (!isFree()) return;
    const headings = listShown(HEADING);
    // The steps of a flow share their first heading.
    const ownHeading = headings.find(({ textContent }) => textContent !== lastTitle);
    const control = leavingControl && findAgain(leavingControl);
    const target = control ?? ownHeading ?? headings[0];
    stopgap = control || (ownHeading && !leavingControl) ? undefined : target;
    if (target && target !== document.activeElement) giveFocus(target);
  };

  // Screens are loaded late, replace their first header and come while a sheet is still closing.
  const observer = new MutationObserver(takeFocus);

  const rememberControl = (place: string) => {
    if (lastFocus && place.startsWith(lastFocus.place)) {
      leavingControls.set(place, lastFocus.element);
    }
  };
  /** What was remembered later belongs to screens that are closed by now. */
  const recallControl = (place: string) => {
    const control = leavingControls.get(place);
    if (!control) return undefined;
    const places = [...leavingControls.keys()];
    for (const closed of places.slice(places.indexOf(place))) leavingControls.delete(closed);
    return opensKeyboard(control) ? undefined : control;
  };

  return {
    noteFocus: ({ target }: Pick<Event, "target">) => {
      if (!(target instanceof HTMLElement) || target.closest(WINDOW_ABOVE)) return;
      const title = listShown(HEADING)[0]?.textContent;
      lastFocus = { element: target, place: getPlace(), title };
    },
    update: () => {
      const lastPlace = shownPlace;
      shownPlace = getPlace();
      // The same place with more detail: the screen's own stack has begun.
      if (shownPlace.startsWith(lastPlace)) return;
      // The open tab's button leads on, too, but stays where it is.
      if (lastFocus?.element.matches("[role=tab]") && isShown(lastFocus.element)) return;

      leavingControl = recallControl(shownPlace);
      if (!leavingControl) rememberControl(lastPlace);
      lastTitle = lastFocus?.title;
      stopgap = undefined;
      takeFocus();
      observer.disconnect();
      observer.observe(document.body, {
        childList: true,
        subtree: true,
        attributeFilter: ["inert"],
      });
    },
    /** Whoever goes on by hand isn't led any more. */
    rest: () => observer.disconnect(),
  };
};

export const followScreens: typeof phone.followScreens = (getPlace) => {
  const follower = createFocusFollower(getPlace);
  document.addEventListener("focusin", follower.noteFocus);
  document.addEventListener("pointerdown", follower.rest, { capture: true });
  document.addEventListener("keydown", follower.rest, { capture: true });
  return follower.update;
};
