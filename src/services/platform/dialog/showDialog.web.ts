import { catchBackButton } from "../backButton";
import type { DialogButton } from "./Dialog";
import { installDialogStyles } from "./dialogStyles.web";
import type { showDialog as Contract } from "./showDialog";

const OK: DialogButton = { text: "OK" };

let shownDialogs = 0;

const createText = (tag: "h2" | "p", text: string, id: string) =>
  Object.assign(document.createElement(tag), { textContent: text, id });

/** The browser keeps the focus inside, and gives it back when the dialog closes. */
export const showDialog: typeof Contract = ({ title, message, buttons = [OK] }) => {
  installDialogStyles();
  shownDialogs += 1;
  const [titleId, messageId] = [`dialog-title-${shownDialogs}`, `dialog-message-${shownDialogs}`];

  const dialog = document.createElement("dialog");
  dialog.className = "app-dialog";
  dialog.setAttribute("role", "alertdialog");
  dialog.setAttribute("aria-labelledby", titleId);
  dialog.append(createText("h2", title, titleId));
  if (message) {
    dialog.setAttribute("aria-describedby", messageId);
    dialog.append(createText("p", message, messageId));
  }

  const close = (answer?: DialogButton) => {
    if (!dialog.isConnected) return;
    releaseBackButton();
    dialog.close();
    dialog.remove();
    answer?.onPress?.();
  };
  const leave = () =>
    close(buttons.length === 1 ? buttons[0] : buttons.find(({ style }) => style === "cancel"));
  const releaseBackButton = catchBackButton(leave);

  const row = document.createElement("div");
  for (const button of buttons) {
    const element = document.createElement("button");
    element.type = "button";
    element.textContent = button.text;
    element.className = button.style ?? "default";
    element.addEventListener("click", () => close(button));
    row.append(element);
  }
  dialog.append(row);
  dialog.addEventListener("cancel", (event) => {
    event.preventDefault();
    leave();
  });
  document.body.append(dialog);
  dialog.showModal();
};
