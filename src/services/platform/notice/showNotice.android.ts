/*
 * Shows the message as Android's own toast; a missing duration counts as short, and the title
 * isn't used.
 */
import { ToastAndroid } from "react-native";
import { NoticeDuration } from "./Notice";
import type * as iOS from "./showNotice";

export const showNotice: typeof iOS.showNotice = ({ message, duration }) =>
  ToastAndroid.show(
    message,
    duration === NoticeDuration.long ? ToastAndroid.LONG : ToastAndroid.SHORT,
  );
