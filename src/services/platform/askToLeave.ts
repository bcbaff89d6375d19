import { Alert } from "react-native";
import type { LeaveQuestion } from "./dialog";

/** Asks whether to give up what one is doing: a sheet on iOS, else a dialog. */
export const askToLeave = ({ title, message, buttons }: LeaveQuestion): void =>
  Alert.alert(title, message, buttons, { cancelable: true });
