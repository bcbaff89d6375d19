import { Alert } from "react-native";

export { askToLeave } from "./askToLeave";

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

export interface LeaveQuestion extends Dialog {
  buttons: DialogButton[];
}

/** The system's own dialog. */
export const showDialog = ({ title, message, buttons, isDismissible }: Dialog): void =>
  isDismissible
    ? Alert.alert(title, message, buttons, { cancelable: true })
    : Alert.alert(title, message, buttons);
