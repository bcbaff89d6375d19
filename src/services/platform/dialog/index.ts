export type { Dialog, DialogButton } from "./Dialog";
export { showDialog } from "./showDialog";
