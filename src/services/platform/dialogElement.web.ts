import { catchBackButton } from "./backButton";
import type { DialogButton } from "./dialog";

/**
 * Shows a dialog element until one of its buttons is pressed. The browser keeps the focus inside, and
 * gives it back when the dialog closes. The returned function leaves it without an answer.
 */
export const askWithButtons = (
  dialog: HTMLDialogElement,
  buttons: readonly DialogButton[],
  buttonArea: HTMLElement = dialog,
): (() => void) => {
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

  for (const button of buttons) {
    const element = document.createElement("button");
    element.type = "button";
    element.textContent = button.text;
    element.className = button.style ?? "default";
    element.addEventListener("click", () => close(button));
    buttonArea.append(element);
  }
  dialog.addEventListener("cancel", (event) => {
    event.preventDefault();
    leave();
  });
  document.body.append(dialog);
  dialog.showModal();
  return leave;
};

/** The longest time that systems leave between the two presses. */
const DOUBLE_TAP_IN_MILLISECONDS = 500;

/**
 * To be called when a dialog opens. Tells whether a press in the dialog was still meant for the control
 * that opened it. What counts is when the finger pressed: a busy phone hears of it later.
 */
export const createDoubleTapGuard = () => {
  const openedAt = performance.now();
  const control = document.activeElement?.getBoundingClientRect();

  return ({ clientX, clientY, timeStamp }: Pick<MouseEvent, "clientX" | "clientY" | "timeStamp">) =>
    control !== undefined &&
    timeStamp - openedAt < DOUBLE_TAP_IN_MILLISECONDS &&
    clientX >= control.left &&
    clientX <= control.right &&
    clientY >= control.top &&
    clientY <= control.bottom;
};
