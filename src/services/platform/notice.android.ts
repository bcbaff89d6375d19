/*
 * Shows the message as a system toast, short unless "long" is asked for; the title is dropped.
 */
import { ToastAndroid } from "react-native";
import type * as iOS from "./notice";

export const showNotice: typeof iOS.showNotice = ({ message, duration }) =>
  ToastAndroid.show(message, duration === "long" ? ToastAndroid.LONG : ToastAndroid.SHORT);
