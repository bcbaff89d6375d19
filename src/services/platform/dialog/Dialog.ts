export interface DialogButton {
  text: string;
  /** "cancel" is also what leaving the dialog without an answer means. */
  style?: "default" | "cancel" | "destructive";
  /** Stands out on iOS. */
  isPreferred?: boolean;
  onPress?: () => void;
}

export interface Dialog {
  title: string;
  message?: string;
  /** Left out, the dialog has the platform's single confirming button. */
  buttons?: DialogButton[];
  /** A press beside the dialog then leaves it without an answer. */
  isDismissible?: boolean;
}
