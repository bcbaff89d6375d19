import type { Dialog, DialogButton } from "./Dialog";
import { showDialog } from "./showDialog";

export interface LeaveQuestion extends Dialog {
  buttons: DialogButton[];
}

/** Asks whether to give up what one is doing: a sheet on iOS, else a dialog. */
export const askToLeave = (question: LeaveQuestion): void =>
  showDialog({ ...question, isDismissible: true });
