/*
 * Builds an alert dialog from a title, a message and a row of buttons, with a single OK button
 * when none are given. `askWithButtons` gets the element and the empty row, and returns the
 * function with which a press beside a dismissible dialog leaves it.
 */
import { installStyles } from "../installStyles.web";
import { askWithButtons } from "./askWithButtons.web";
import type { DialogButton } from "./Dialog";
import { dialogStyles } from "./dialogStyles.web";
import type { showDialog as Contract } from "./showDialog";

const OK: DialogButton = { text: "OK" };

let shownDialogs = 0;

const createText = (tag: "h2" | "p", text: string, id: string) =>
  Object.assign(document.createElement(tag), { textContent: text, id });

/** The area around a dialog belongs to its element. */
const isBeside = (dialog: HTMLElement, { target, clientX, clientY }: MouseEvent) => {
  const { left, right, top, bottom } = dialog.getBoundingClientRect();
  const isInside = clientX >= left && clientX <= right && clientY >= top && clientY <= bottom;
  // Padding has the dialog as its target too, so the edges decide: with the left one at 20, a
  // press at x = 10 is beside it.
  return target === dialog && !isInside;
};

export const showDialog: typeof Contract = ({ title, message, buttons = [OK], isDismissible }) => {
  installStyles(dialogStyles);
  // Gives title and message ids of their own, even while another dialog is open.
  shownDialogs += 1;
  const [titleId, messageId] = [`dialog-title-${shownDialogs}`, `dialog-message-${shownDialogs}`];

  const dialog = document.createElement("dialog");
  dialog.className = "app-dialog";
  dialog.setAttribute("role", "alertdialog");
  // Without a title the message is the dialog's name.
  dialog.setAttribute("aria-labelledby", title ? titleId : messageId);
  if (title) dialog.append(createText("h2", title, titleId));
  if (message) {
    if (title) dialog.setAttribute("aria-describedby", messageId);
    dialog.append(createText("p", message, messageId));
  }

  const row = document.createElement("div");
  dialog.append(row);
  const leave = askWithButtons(dialog, buttons, row);
  if (!isDismissible) return;
  dialog.addEventListener("click", (event) => {
    if (isBeside(dialog, event)) leave();
  });
};
