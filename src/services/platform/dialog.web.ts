/*
 * Shows questions in the browser with a native dialog element. `showDialog` builds the title, the
 * message and an empty row, then `askWithButtons` fills the row, opens the dialog and hands back
 * the function that leaves it. A press beside the dialog calls that function only if the dialog is
 * dismissible, which `askToLeave` makes it in every case.
 */
import type * as phone from "./dialog";
import { askWithButtons } from "./dialogElement.web";
import { installStyles } from "./installStyles.web";

/**
 * The bold font comes from the page's `--bold-font`, and `pre-line` keeps the line breaks of a
 * message.
 */
const dialogStyles = `
  .app-dialog {
    box-sizing: border-box;
    width: min(320px, calc(100vw - 48px));
    max-height: calc(100dvh - 48px);
    padding: 24px 24px 12px;
    border: 0;
    border-radius: 16px;
    color: #111;
    background: #fff;
    font-size: 14px;
    line-height: 1.4;
    font-synthesis: none;
    overflow: auto;
  }
  .app-dialog::backdrop { background: rgb(0 0 0 / 50%); }
  .app-dialog h2 { margin: 0 0 12px; font: bold 20px/1.3 var(--bold-font); }
  .app-dialog p { margin: 0; white-space: pre-line; overflow-wrap: break-word; }
  .app-dialog div { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 8px; margin-top: 16px; }
  .app-dialog button {
    min-width: 48px;
    min-height: 48px;
    padding: 0 12px;
    border: 0;
    border-radius: 8px;
    color: #006bac;
    background: none;
    font: bold 14px/1.4 var(--bold-font);
    cursor: pointer;
  }
  .app-dialog button:active { background: #ebe9e3; }
  .app-dialog button.destructive { color: #e01d14; }
`;

const OK: phone.DialogButton = { text: "OK" };

/**
 * Numbers the dialogs, so that two open at once don't share the ids that the aria attributes refer
 * to.
 */
let shownDialogs = 0;

const createText = (tag: "h2" | "p", text: string, id: string) =>
  Object.assign(document.createElement(tag), { textContent: text, id });

/** The area around a dialog belongs to its element. */
const isBeside = (dialog: HTMLElement, { target, clientX, clientY }: MouseEvent) => {
  const { left, right, top, bottom } = dialog.getBoundingClientRect();
  const isInside = clientX >= left && clientX <= right && clientY >= top && clientY <= bottom;
  // The dialog is the target of a press on its backdrop, but also of one on its padding, so the
  // position decides. With the left edge at 20, x = 10 is beside it and x = 30 inside.
  return target === dialog && !isInside;
};

export const showDialog: typeof phone.showDialog = ({
  title,
  message,
  buttons = [OK],
  isDismissible,
}) => {
  installStyles(dialogStyles);
  shownDialogs += 1;
  const [titleId, messageId] = [`dialog-title-${shownDialogs}`, `dialog-message-${shownDialogs}`];

  const dialog = document.createElement("dialog");
  dialog.className = "app-dialog";
  dialog.setAttribute("role", "alertdialog");
  // Without a title the message is the dialog's name.
  dialog.setAttribute("aria-labelledby", title ? titleId : messageId);
  if (title) dialog.append(createText("h2", title, titleId));
  if (message) {
    // A message that is already the name isn't repeated as the description.
    if (title) dialog.setAttribute("aria-describedby", messageId);
    dialog.append(createText("p", message, messageId));
  }

  const row = document.createElement("div");
  dialog.append(row);
  const leave = askWithButtons(dialog, buttons, row);
  // Escape still leaves such a dialog, through `askWithButtons`.
  if (!isDismissible) return;
  dialog.addEventListener("click", (event) => {
    if (isBeside(dialog, event)) leave();
  });
};

export const askToLeave: typeof phone.askToLeave = (question) =>
  showDialog({ ...question, isDismissible: true });
