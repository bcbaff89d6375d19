import type { KeyboardEvent } from "react";
import type { AccessibilityRole } from "react-native";

const switchableRoles: (AccessibilityRole | undefined)[] = ["checkbox", "radio", "switch", "tab"];

/** The browser's pressable takes the space bar for buttons only, but it is the key that ticks a box. */
export const pressOnSpace = (role: AccessibilityRole | undefined): object => {
  if (!switchableRoles.includes(role)) return {};
  return {
    onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
      if (event.key !== " ") return;
      event.preventDefault();
      if (!event.repeat) event.currentTarget.click();
    },
  };
};
