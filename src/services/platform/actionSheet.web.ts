/*
 * Shows a choice of actions in the browser as a `dialog` element at the lower edge of the page.
 * `useActionSheet` returns one function, which installs the styles, builds the element and leaves
 * the buttons to `askWithButtons`. The phone's module is imported for its types alone, so both
 * platforms keep the same signatures without loading native code here.
 */
import type * as phone from "./actionSheet";
import { askWithButtons, createDoubleTapGuard } from "./dialogElement.web";
import { installStyles } from "./installStyles.web";

const actionSheetStyles = `
  .app-action-sheet {
    box-sizing: border-box;
    width: 100%;
    max-width: 480px;
    max-height: 80dvh;
    margin: auto auto 0;
    padding: 8px 0 calc(8px + env(safe-area-inset-bottom));
    border: 0;
    border-radius: 16px 16px 0 0;
    color: #111;
    background: #fff;
    font-size: 16px;
    line-height: 1.4;
    font-synthesis: none;
    overflow: auto;
    animation: app-action-sheet-in 0.2s ease-out;
  }
  .app-action-sheet::backdrop { background: rgb(0 0 0 / 50%); }
  .app-action-sheet h2 { margin: 0; padding: 16px 24px 8px; font: bold 16px/1.4 var(--bold-font); }
  .app-action-sheet button {
    display: block;
    box-sizing: border-box;
    width: 100%;
    min-height: 56px;
    padding: 8px 24px;
    border: 0;
    color: inherit;
    background: none;
    font: inherit;
    text-align: start;
    cursor: pointer;
  }
  .app-action-sheet button:focus-visible { outline: 2px solid currentcolor; outline-offset: -4px; }
  .app-action-sheet button:active { background: #ebe9e3; }
  .app-action-sheet button.destructive { color: #e01d14; }
  .app-action-sheet.dark { color: #fff; background: #2b2b2b; }
  .app-action-sheet.dark button:active { background: #504d48; }
  .app-action-sheet.dark button.destructive { color: #ff7679; }
  @keyframes app-action-sheet-in { from { transform: translateY(100%); } }
  @media (prefers-reduced-motion: reduce) { .app-action-sheet { animation: none; } }
`;

/**
 * The title also serves as the label unless a label is given; with neither, the attribute is left
 * out.
 */
const showActionSheet = ({ title, label = title, buttons, isDark }: phone.ActionSheet): void => {
  installStyles(actionSheetStyles);
  const sheet = document.createElement("dialog");
  sheet.className = "app-action-sheet";
  // `toggle` takes undefined as no second argument and would add the class, so a missing `isDark`
  // has to become false.
  sheet.classList.toggle("dark", Boolean(isDark));
  if (label) sheet.setAttribute("aria-label", label);
  if (title) {
    const heading = document.createElement("h2");
    heading.textContent = title;
    sheet.append(heading);
  }

  // Each sheet has a guard of its own, so no clicks are carried over from an earlier one.
  const isDoubleTap = createDoubleTapGuard();
  const leave = askWithButtons(sheet, buttons);
  const filterPress = (event: MouseEvent) => {
    // A click on the backdrop has the dialog itself as its target, one on a button has the button
    // or something in it.
    const isBesideTheButtons = event.target === sheet;
    if (isDoubleTap(event)) event.stopPropagation();
    else if (isBesideTheButtons) leave();
  };
  // Before the buttons hear of it.
  sheet.addEventListener("click", filterPress, { capture: true });
};

/** The browser's sheet lies above the page and needs no place in it. */
export const ActionSheetHost: typeof phone.ActionSheetHost = () => null;

/**
 * Calls no React hook, and the function stays the same from render to render.
 */
export const useActionSheet: typeof phone.useActionSheet = () => showActionSheet;
