import { catchBackButton } from "../backButton";
import type { DialogButton } from "../dialog";
import type { ActionSheet } from "./ActionSheet";
import { installActionSheetStyles } from "./actionSheetStyles.web";

/** The browser keeps the focus inside, and gives it back when the sheet closes. */
export const showActionSheet = ({ label, buttons, isDark }: ActionSheet): void => {
  installActionSheetStyles();
  const sheet = document.createElement("dialog");
  sheet.className = "app-action-sheet";
  sheet.classList.toggle("dark", Boolean(isDark));
  sheet.setAttribute("aria-label", label);

  const close = (chosen?: DialogButton) => {
    if (!sheet.isConnected) return;
    releaseBackButton();
    sheet.close();
    sheet.remove();
    chosen?.onPress?.();
  };
  const leave = () => close(buttons.find(({ style }) => style === "cancel"));
  const releaseBackButton = catchBackButton(leave);

  for (const button of buttons) {
    const element = document.createElement("button");
    element.type = "button";
    element.textContent = button.text;
    element.className = button.style ?? "default";
    element.addEventListener("click", () => close(button));
    sheet.append(element);
  }
  sheet.addEventListener("cancel", (event) => {
    event.preventDefault();
    leave();
  });
  sheet.addEventListener("click", ({ target }) => {
    const isBesideTheButtons = target === sheet;
    if (isBesideTheButtons) leave();
  });
  document.body.append(sheet);
  sheet.showModal();
};
