import { Alert } from "react-native";
import type { Dialog } from "./Dialog";

/** The system's own dialog. */
export const showDialog = ({ title, message, buttons, isDismissible = false }: Dialog): void =>
  Alert.alert(title, message, buttons, { cancelable: isDismissible });
