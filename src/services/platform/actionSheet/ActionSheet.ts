import type { DialogButton } from "../dialog";

export interface ActionSheet {
  /** For screen readers, as the sheet shows nothing but its buttons. */
  label: string;
  buttons: DialogButton[];
  isDark?: boolean;
}
