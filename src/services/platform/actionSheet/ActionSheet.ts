import type { DialogButton } from "../dialog";

export interface ActionSheet {
  /** Stands above the buttons. */
  title?: string;
  /** For screen readers, when nothing but the buttons is shown. */
  label?: string;
  buttons: DialogButton[];
  isDark?: boolean;
}
