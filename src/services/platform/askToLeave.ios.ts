/*
 * Shows the question as an iOS action sheet. The options keep the order of the buttons, so the
 * tapped index leads back to the button whose onPress runs.
 */
import { ActionSheetIOS } from "react-native";
import type { askToLeave as Contract } from "./askToLeave";

export const askToLeave: typeof Contract = ({ title, message, buttons }) =>
  ActionSheetIOS.showActionSheetWithOptions(
    {
      title,
      message,
      options: buttons.map(({ text }) => text),
      destructiveButtonIndex: buttons.findIndex(({ style }) => style === "destructive"),
      cancelButtonIndex: buttons.findIndex(({ style }) => style === "cancel"),
    },
    (index) => buttons[index]?.onPress?.(),
  );
