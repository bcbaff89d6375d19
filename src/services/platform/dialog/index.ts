export { askToLeave, type LeaveQuestion } from "./askToLeave";
export type { Dialog, DialogButton } from "./Dialog";
export { showDialog } from "./showDialog";
