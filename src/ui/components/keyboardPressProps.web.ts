import type { KeyboardEvent } from "react";
import type { GestureResponderEvent, TextProps } from "react-native";

/** Lets the keyboard reach and press a text; the browser does so for links with an address only. */
export const keyboardPressProps = ({ onPress, disabled }: TextProps): object => {
  if (!onPress || disabled) return {};
  return {
    tabIndex: 0,
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== "Enter" || event.repeat) return;
      event.stopPropagation();
      onPress(event as unknown as GestureResponderEvent);
    },
  };
};
