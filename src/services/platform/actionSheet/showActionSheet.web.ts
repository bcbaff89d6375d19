/*
 * Builds a `dialog` element with an optional heading, passes it to `askWithButtons` and filters
 * the clicks on it. The filter listens in the capture phase, so a second tap is stopped before it
 * reaches a button.
 */
import { askWithButtons } from "../dialog/askWithButtons.web";
import { createDoubleTapGuard } from "../dialog/createDoubleTapGuard";
import { installStyles } from "../installStyles.web";
import type { ActionSheet } from "./ActionSheet";
import { actionSheetStyles } from "./actionSheetStyles.web";

export const showActionSheet = ({ title, label = title, buttons, isDark }: ActionSheet): void => {
  installStyles(actionSheetStyles);
  const sheet = document.createElement("dialog");
  sheet.className = "app-action-sheet";
  // Without `Boolean`, an undefined `isDark` would switch the class on.
  sheet.classList.toggle("dark", Boolean(isDark));
  if (label) sheet.setAttribute("aria-label", label);
  if (title) {
    const heading = document.createElement("h2");
    heading.textContent = title;
    sheet.append(heading);
  }

  const isDoubleTap = createDoubleTapGuard();
  // Returns the function that the filter calls for a click on the backdrop.
  const leave = askWithButtons(sheet, buttons);
  const filterPress = (event: MouseEvent) => {
    const isBesideTheButtons = event.target === sheet;
    if (isDoubleTap(event)) event.stopPropagation();
    else if (isBesideTheButtons) leave();
  };
  // Before the buttons hear of it.
  sheet.addEventListener("click", filterPress, { capture: true });
};
