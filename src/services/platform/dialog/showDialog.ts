import { Alert } from "react-native";
import type { Dialog } from "./Dialog";

/** The system's own dialog. */
export const showDialog = ({ title, message, buttons, isDismissible }: Dialog): void =>
  isDismissible
    ? Alert.alert(title, message, buttons, { cancelable: true })
    : Alert.alert(title, message, buttons);
