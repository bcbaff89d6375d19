import { Alert } from "react-native";
import type { Dialog } from "./Dialog";

/** The system's own dialog. A press beside it doesn't close it. */
export const showDialog = ({ title, message, buttons }: Dialog): void =>
  Alert.alert(title, message, buttons);
